/*
 * Asks the server to notify the customer about one car and tells the result in a dialog. The car
 * comes from the route params or, without them, from the order in the store, and is settled at the
 * first render. The button sends the request through useAction, whose callbacks set the outcome,
 * and the outcome opens the dialog. Being offline sets no outcome, so no dialog opens then.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import { setNotificationForUser } from '@/api/client';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import type { RootState } from '@/store/RootState';
import { useLocale } from '@packages/localisation';
import { IMAGE_WIDTH_MODEL, scaleHorizontal, scaleVertical } from '@packages/scaling';

/** The customer asks to be told when a car is there again. */
export function NotifyAboutCar({ route }: ScreenProps<'NotifyAboutCar'>) {
  const { getLocale } = useLocale();
  const store = useStore<RootState>();
  // What was chosen on the way here; companies don't keep it in the store.
  const [{ model, color }] = useState(() => {
    // Read once inside the state initializer, without subscribing: later changes to the order
    // don't swap the car on the open page.
    const { order } = store.getState();
    const { car, color: wanted } = route.params ?? {};
    // Model and colour come from the same source. A car from the params without a colour stays
    // without one, since the colour in the order may belong to another model.
    return car ? { model: car, color: wanted } : { model: order.model, color: order.color };
  });
  // Also the locale key: 'fail_notify_set' gives the title and 'fail_notify_set_text' the text.
  // Undefined keeps the dialog closed.
  const [outcome, setOutcome] = useState<'succesfull_notify_set' | 'fail_notify_set'>();
  // The two assertions hold because the button is disabled while model_last_id is undefined. The
  // order type is read only when the request starts.
  const { run: subscribe, isRunning } = useAction(
    () => setNotificationForUser(model!.model_last_id!, store.getState().order.typeOrder, null, null),
    {
      onDone: () => setOutcome('succesfull_notify_set'),
      onFailed: (problem, _refusal, tell) => {
        // Nothing was asked yet, so the customer stays here.
        if (problem === 'offline') tell();
        else setOutcome('fail_notify_set');
      },
    },
  );
  // The picture of the chosen colour goes first, that of the model stands in, and with neither no
  // picture is drawn.
  const image = color?.image ?? model?.image;

  return (
    <>
      <Page
        contentContainerStyle={styles.page}
        bottom={
          <StepButton
            locale="notify"
            disabled={model?.model_last_id === undefined}
            pending={isRunning}
            onPress={subscribe}
          />
        }
      >
        <TextVelmora font="VelmoraSansHeadMedium" size={18} lineHeight={24} position="center" upperCase>
          {model?.model}
        </TextVelmora>
        {image && (
          <CustomFastImage
            source={{ uri: getSizedImageUrl(image, IMAGE_WIDTH_MODEL) }}
            style={styles.picture}
          />
        )}
        <TextVelmora look="text" locale="set_notifications_header_text" position="center" />
      </Page>
      <ModalWindow
        modalVisible={outcome !== undefined}
        modalClose={() => setOutcome(undefined)}
        title={outcome && getLocale(outcome)}
        text={outcome && getLocale(`${outcome}_text`)}
        buttonText={getLocale('well')}
        onButtonPress={() => {
          // Leads home after a failure as well. Closing the dialog through modalClose only clears
          // the outcome, so the customer stays and can press again.
          setOutcome(undefined);
          navigationResetToHome();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: scaleHorizontal(25), gap: scaleVertical(16) },
  picture: { alignSelf: 'center', width: scaleHorizontal(183), height: scaleHorizontal(89) },
});
