/*
 * Collects four star ratings and a comment about a rent and sends them in one request. The ratings
 * start at zero, and the button stays disabled until each of them has been set. Success opens a
 * thank-you dialog, and from there, as from skipping, the way leads home.
 */
import { useState } from 'react';

import { submitReview } from '@/api/rentEnd';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { ReviewFields } from '@/shared/fields/ReviewFields';
import { Page } from '@/shared/pages/Page';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';

/** What is rated, and the key of its name. */
const kinds = [
  ['price', 'price'],
  ['service', 'car_satisfaction'],
  ['help_and_support', 'help_and_support'],
  ['dealership_service', 'dealership_service_quality'],
] as const;

/**
 * Zero means not rated yet. The keys must match those in `kinds`: one without stars on the page
 * would stay at zero and keep the button disabled for good.
 */
const unrated = { price: 0, service: 0, help_and_support: 0, dealership_service: 0 };

/** Rates the rent that has just ended. */
export function RatingOfService({ route }: ScreenProps<'RatingOfService'>) {
  // The route may carry no parameters. The review then goes out with null for both identifiers.
  const { vehicleID, sessionID } = route.params ?? {};
  const { getLocale } = useLocale();
  const [ratings, setRatings] = useState(unrated);
  const [review, setReview] = useState('');
  // Nothing sets it back, so after a success the button stays disabled behind the dialog and the
  // same review isn't sent twice. After a failure it is still false, and the customer can try
  // again with the stars and the comment kept.
  const [isSent, setIsSent] = useState(false);
  const { run: submitRate, isRunning } = useAction(
    () =>
      submitReview({
        ...ratings,
        review,
        sessionID: sessionID || null,
        vehicleID: vehicleID || null,
      }),
    { onDone: () => setIsSent(true) },
  );

  return (
    <>
      <Page
        why="consider_your_ride"
        bottom={
          <>
            <StepButton
              disabled={Object.values(ratings).includes(0) || isSent}
              pending={isRunning}
              onPress={submitRate}
            >
              {getLocale('rate_us').toUpperCase()}
            </StepButton>
            <StepButton kind="out" locale="skip" onPress={navigationResetToHome} />
          </>
        }
      >
        <ReviewFields
          kinds={kinds}
          comment={review}
          onRated={(kind, starCount) => setRatings((before) => ({ ...before, [kind]: starCount }))}
          onCommented={setReview}
        />
      </Page>
      <ModalWindow
        modalVisible={isSent}
        modalClose={navigationResetToHome}
        title={getLocale('_thank_you')}
        text={getLocale('team_will_try_to_improve_service')}
        buttonText={getLocale('ok_exactly')}
        onButtonPress={navigationResetToHome}
      />
    </>
  );
}
