import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { submitReview } from '@/api/rentEnd';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { BlockFullOfStars } from '@/shared/fields/BlockFullOfStars';
import { TextField } from '@/shared/fields/TextField';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

const MAX_LENGTH = 500;

/** What is rated, and the key of its name. */
const kinds = [
  ['price', 'price'],
  ['service', 'car_satisfaction'],
  ['help_and_support', 'help_and_support'],
  ['dealership_service', 'dealership_service_quality'],
] as const;

const unrated = { price: 0, service: 0, help_and_support: 0, dealership_service: 0 };

/** Rates the rent that has just ended. */
export function RatingOfService({ route }: ScreenProps<'RatingOfService'>) {
  const { vehicleID, sessionID } = route.params ?? {};
  const { getLocale } = useLocale();
  const [ratings, setRatings] = useState(unrated);
  const [review, setReview] = useState('');
  const [isSent, setIsSent] = useState(false);
  const { run: submitRate, isRunning } = useAction(
    () =>
      submitReview({
        ...ratings,
        review,
        sessionID: sessionID || null,
        vehicleID: Number(vehicleID) || null,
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
        <View style={styles.kinds}>
          {kinds.map(([kind, title]) => (
            <BlockFullOfStars
              key={kind}
              title={getLocale(title)}
              index={kind}
              onSetRate={(index, starCount) => setRatings((before) => ({ ...before, [index]: starCount }))}
            />
          ))}
        </View>
        <View>
          <TextField
            multiline
            autoCorrect
            autoCapitalize="none"
            accessibilityLabel={getLocale('write_the_feedback')}
            placeholder={getLocale('write_the_feedback')}
            value={review}
            maxLength={MAX_LENGTH}
            style={styles.review}
            onChangeText={setReview}
          />
          <TextVelmora look="caption" color={APP_COLORS.GREY} position="right" style={styles.counter}>
            {`${review.length}/${MAX_LENGTH}`}
          </TextVelmora>
        </View>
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

const styles = StyleSheet.create({
  kinds: { gap: scaleHorizontal(16) },
  review: {
    height: 'auto',
    minHeight: scaleHorizontal(94),
    paddingVertical: scaleHorizontal(12),
    lineHeight: scaleFontSize(22),
    textAlignVertical: 'top',
  },
  counter: { marginTop: scaleHorizontal(4) },
});
