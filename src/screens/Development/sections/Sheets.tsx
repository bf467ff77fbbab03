/*
 * Opens two kinds of bottom sheet from a column of buttons, with the same content in both. The
 * first sheet is shared by several handle types: the chosen type is both what it shows and the
 * sign that it is open. The second has a plain open flag. Each sheet gets a close callback that
 * resets its own state, and the content's button calls the same reset.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { AppBottomSheetModal } from '@/shared/dialogs/AppBottomSheetModal';
import { FittingSheet } from '@/shared/dialogs/FittingSheet';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_PADDING, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

/**
 * The const assertion keeps the literal names, from which the state type below is derived; a name
 * added here also gets its own button.
 */
const handleTypes = ['default', 'custom', 'custom_with_discard_button'] as const;

export function Sheets() {
  // Undefined means closed. Pressing 'custom' stores that name, which makes modalVisible true and
  // picks the handle in one step, so the two can't disagree.
  const [handleType, setHandleType] = useState<(typeof handleTypes)[number]>();
  const [isFittingOpen, setIsFittingOpen] = useState(false);
  const close = () => setHandleType(undefined);
  return (
    <Section title="Sheets">
      {handleTypes.map((type) => (
        <StepButton key={type} kind="side" onPress={() => setHandleType(type)}>
          {type}
        </StepButton>
      ))}
      <StepButton kind="side" onPress={() => setIsFittingOpen(true)}>
        FittingSheet
      </StepButton>
      <AppBottomSheetModal
        modalVisible={Boolean(handleType)}
        handleType={handleType}
        snapPoints={['50%', '90%']}
        isScrollable
        closeModal={close}
      >
        <Content close={close} />
      </AppBottomSheetModal>
      <FittingSheet modalVisible={isFittingOpen} closeModal={() => setIsFittingOpen(false)}>
        <Content close={() => setIsFittingOpen(false)} />
      </FittingSheet>
    </Section>
  );
}

/**
 * Declared after its user, which works because it is read at render time, when the module has
 * finished loading.
 */
const Content = ({ close }: { close: () => void }) => (
  <View style={styles.content}>
    <TextVelmora look="pageTitle" locale="feedback" />
    <TextVelmora look="text" locale="share_your_impressions" />
    <StepButton locale="well" isGestureHandlerNeeded onPress={close} />
  </View>
);

const styles = StyleSheet.create({ content: { gap: scaleVertical(16), padding: SCREEN_PADDING } });
