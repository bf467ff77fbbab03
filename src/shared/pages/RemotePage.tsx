import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Loading } from '@/shared/Loading';
import { useRemoteView } from '@/shared/useRemoteView';
import type { LocaleKey } from '@packages/localisation';
import { PdfView } from '@platform/PdfView';
import { WebPage } from '@platform/WebPage';
import type { WebPageProps } from '@platform/WebPage.types';

type RemotePageProps = Omit<WebPageProps, 'onShow' | 'onError' | 'style'> & {
  /** A PDF document. It takes only `address`. */
  isDocument?: boolean;
  /** The server has no such page, or no longer. Takes the place of what the customer is told then. */
  onGone?: () => void;
  /** The customer was on a page already, and the next one did not come. */
  onLost?: () => void;
  /** What the customer should know when there is no page. */
  whyMissing?: LocaleKey;
};

/** A page or document of a server. Until it shows, and when it doesn't come, the customer is told. */
export function RemotePage({ isDocument = false, onGone, onLost, whyMissing, ...page }: RemotePageProps) {
  const { attempt, isShown, loading, onShow, onError } = useRemoteView(page.address);

  function fail(status?: number) {
    if (status && isShown) return; // banks send usable pages with any status
    if (onGone && (status === 404 || status === 410)) return onGone();
    if (isShown) onLost?.();
    void onError();
  }

  return (
    <View style={styles.page}>
      {!loading.problem &&
        (isDocument ? (
          <PdfView key={attempt} address={page.address} onShow={onShow} onError={onError} />
        ) : (
          <WebPage {...page} key={attempt} onShow={onShow} onError={fail} />
        ))}
      {(!isShown || loading.problem) && (
        <View style={styles.cover}>
          <Loading {...loading} why={whyMissing} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: APP_COLORS.WHITE },
});
