import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { EDGES_ALL } from '@/shared/edges';
import { OutcomePage } from '@/shared/pages/OutcomePage';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

import { DocumentPicture } from '../DocumentPicture';

/** The customer may rent cars from now on. */
export function KYCSuccess({ route }: ScreenProps<'KYCSuccess'>) {
  const { getLocale } = useLocale();
  const [pending, setPending] = useState(false);

  async function onButtonPress() {
    const onSuccess = route.params?.onSuccess;
    if (!onSuccess) return NavigationService.resetRoot('HomeDrawer');
    setPending(true);
    try {
      const furtherStep = await onSuccess();
      if (typeof furtherStep === 'function') await furtherStep();
    } finally {
      setPending(false);
    }
  }

  return (
    <OutcomePage
      isOnBlue
      edges={EDGES_ALL}
      picture={<DocumentPicture mark="passed" />}
      title="congratulations!"
      buttons={
        <StepButton
          kind="side"
          locale="continue"
          pending={pending}
          style={styles.button}
          onPress={onButtonPress}
        />
      }
    >
      <Paragraph color={APP_COLORS.WHITE}>
        {getLocale('you_have_successfully_registered_nice_trips')}
        <TextVelmora locale="velmora_carvesta" font="VelmoraSansTextBold" color={APP_COLORS.WHITE} />
      </Paragraph>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({ button: { backgroundColor: APP_COLORS.WHITE } });
