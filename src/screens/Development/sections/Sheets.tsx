import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheetModal } from '@/shared/dialogs/AppBottomSheetModal';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_PADDING, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

const handleTypes = ['default', 'custom', 'custom_with_discard_button'] as const;

export function Sheets() {
  const [handleType, setHandleType] = useState<(typeof handleTypes)[number]>();
  const close = () => setHandleType(undefined);
  return (
    <Section title="AppBottomSheetModal">
      {handleTypes.map((type) => (
        <StepButton key={type} kind="side" onPress={() => setHandleType(type)}>
          {type}
        </StepButton>
      ))}
      <AppBottomSheetModal
        modalVisible={Boolean(handleType)}
        handleType={handleType}
        snapPoints={['50%', '90%']}
        isScrollable
        closeModal={close}
      >
        <View style={styles.content}>
          <TextVelmora locale="feedback" font="VelmoraSansHeadBold" size={24} lineHeight={30} />
          <TextVelmora locale="share_your_impressions" size={16} lineHeight={22} />
          <StepButton locale="well" isGestureHandlerNeeded onPress={close} />
        </View>
      </AppBottomSheetModal>
    </Section>
  );
}

const styles = StyleSheet.create({ content: { gap: scaleVertical(16), padding: SCREEN_PADDING } });
