/*
 * Shows a page with one way out, the same for the button and the back key: the error is cleared
 * and the navigator goes home. In this module `Error` means the component, so the built-in class
 * is hidden by it.
 */
import { StyleSheet, View } from 'react-native';

import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { clearError } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { scaleHorizontal } from '@packages/scaling';
import { useCoverBackKey } from '@packages/ui-kit/layers/useCoverBackKey';

/** Covers the whole application when the way to the first screen could not be found. */
export function Error() {
  const dispatch = useAppDispatch();

  const onButtonPress = () => {
    dispatch(clearError());
    navigationResetToHome();
  };
  // The page lies over the navigator, so the back key has to serve it and not the screen beneath.
  useCoverBackKey(onButtonPress);

  return (
    <View style={StyleSheet.absoluteFill}>
      <Page
        contentContainerStyle={styles.middle}
        bottom={<StepButton kind="side" locale="backago" onPress={onButtonPress} />}
      >
        <TextVelmora
          look="pageTitle"
          font="VelmoraSansHeadRegular"
          locale="could_not_complete_your_request"
          position="center"
          style={styles.title}
        />
      </Page>
    </View>
  );
}

/**
 * The width is worked out once, when the module loads, and doesn't follow a later change of the
 * window.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: scaleHorizontal(250) },
});
