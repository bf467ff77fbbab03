/*
 * Shows the envelope in the middle of the page, either as the sign that there are no messages or
 * above a retry after a failed load.
 */
import { StyleSheet, View } from 'react-native';

import { LoadingFailure } from '@/shared/loading/LoadingFailure';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Envelope } from './Envelope';

type MessagesNoticeProps = {
  /** Given when the messages could not be loaded. Without it there are none. */
  onRetry?: () => void;
};

/**
 * The label ending in ": 0" is set only without onRetry. After a failure the number is unknown, so
 * the picture stays unlabelled and LoadingFailure does the telling.
 */
export function MessagesNotice({ onRetry }: MessagesNoticeProps) {
  const { text } = useLocale('messages');
  return (
    <View style={styles.page}>
      <View style={styles.picture} {...(!onRetry && { role: 'img', 'aria-label': `${text}: 0` })}>
        <Envelope />
      </View>
      {onRetry && <LoadingFailure onRetry={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scaleHorizontal(16),
    paddingBottom: scaleVertical(64),
  },
  picture: {
    alignSelf: 'center',
    width: scaleHorizontal(96),
    height: scaleHorizontal(96),
    marginBottom: scaleVertical(16),
  },
});
