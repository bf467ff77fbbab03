/*
 * Lays out the name and picture of a model above its trims, each of which the caller draws through
 * renderTrim. The trims decide the lower half: undefined shows the loading part, an empty array a
 * notice with a car, and anything else the cards. The name and picture do not wait for them, but a
 * problem with the loading replaces the whole page.
 */
import Car from 'lucide-react-native/icons/car';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CatalogModel } from '@/api/catalog';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { Page } from '@/shared/pages/Page';
import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { TextLine } from '@/shared/texts/TextLine';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { getModelName } from './getModelName';

/**
 * Generic, so that screens whose trims differ in type can share the page; trims and renderTrim
 * have to agree on one type.
 */
type TrimPageProps<Trim> = {
  /**
   * Without a model string neither the name nor the picture is drawn, even if there is an image.
   */
  model?: Partial<CatalogModel> | null;
  /** Absent until they have come. */
  trims?: Trim[];
  /**
   * A problem in it is checked first, so it hides trims that have already come.
   */
  loading: LoadingProps;
  /** Stands above the trims. */
  children?: ReactNode;
  /** Its card, with a key. */
  renderTrim: (trim: Trim) => ReactNode;
};

/** A model and its trims. */
export function TrimPage<Trim>({ model, trims, loading, children, renderTrim }: TrimPageProps<Trim>) {
  const { getLocale } = useLocale();
  if (loading.problem) return <Loading {...loading} />;
  // The picture fades to half only for an empty array, not while the trims are undefined, or each
  // loading would look like a model without trims. The children wait for the trims as well, and
  // then stand above the notice too. As renderTrim goes straight to map, it also receives the
  // index and the array at run time, though its type names only the trim.
  return (
    <Page contentContainerStyle={styles.page}>
      {model?.model && (
        <View style={styles.model}>
          <TextVelmora look="pageTitle">{getModelName(model.model, getLocale)}</TextVelmora>
          {model.image && (
            <ServerPicture
              path={model.image}
              width={scaleHorizontal(311)}
              style={trims?.length === 0 && styles.missing}
            />
          )}
        </View>
      )}
      {trims ? (
        <>
          <TextLine text={getLocale(trims.length ? 'available_equipments' : 'no_available_equipments')} />
          {children}
          {!trims.length && <NoTrims />}
          <View style={styles.trims}>{trims.map(renderTrim)}</View>
        </>
      ) : (
        <LoadingPart {...loading} />
      )}
    </Page>
  );
}

const NoTrims = () => (
  <View style={styles.empty}>
    <Icon of={Car} size={50} color={APP_COLORS.VERY_LIGHT_GRAY} />
    <TextVelmora
      font="VelmoraSansHeadRegular"
      size={18}
      lineHeight={24}
      locale="no_available_equipment_now"
      color="#AAAAAA"
      position="center"
    />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 0 },
  model: {
    gap: scaleHorizontal(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingBottom: scaleVertical(16),
  },
  missing: { opacity: 0.5 },
  trims: { gap: scaleHorizontal(10) },
  empty: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: scaleHorizontal(8),
    width: scaleHorizontal(200),
    marginVertical: scaleVertical(35),
  },
});
