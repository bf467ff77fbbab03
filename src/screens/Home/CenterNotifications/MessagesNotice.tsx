import { StyleSheet, View } from 'react-native';

import { StepButton } from '@/shared/StepButton';
import { TextVelmora } from '@/shared/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Envelope } from './Envelope';

type MessagesNoticeProps = {
  /** Given when the messages could not be loaded. Without it there are none. */
  onRetry?: () => void;
};

export const MessagesNotice = ({ onRetry }: MessagesNoticeProps) => (
  <View style={styles.page}>
    <View style={styles.picture}>
      <Envelope />
    </View>
    {onRetry && (
      <>
        <TextVelmora
          locale="something_went_wrong"
          font="VelmoraSansHeadMedium"
          size={22}
          lineHeight={28}
          position="center"
        />
        <StepButton locale="retry" style={styles.button} onPress={onRetry} />
      </>
    )}
  </View>
);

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
  button: { marginTop: scaleVertical(24) },
});
