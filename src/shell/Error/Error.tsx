import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { Button } from '@/shared/buttons/Button';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { clearError } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/** Covers the whole application when the way to the first screen could not be found. */
export function Error() {
  const dispatch = useAppDispatch();

  const onButtonPress = () => {
    dispatch(clearError());
    navigationResetToHome();
  };

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.middle}>
        <TextVelmora
          locale="could_not_complete_your_request"
          font="VelmoraSansHeadRegular"
          size={24}
          position="center"
          style={styles.title}
        />
      </View>
      <Button style={styles.button} onPress={onButtonPress}>
        <TextVelmora locale="backago" font="VelmoraSansTextBold" size={16} color={APP_COLORS.VELMORA_BLUE} />
      </Button>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: scaleHorizontal(16),
    backgroundColor: APP_COLORS.WHITE,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: scaleHorizontal(250) },
  button: { marginBottom: scaleVertical(16) },
});
