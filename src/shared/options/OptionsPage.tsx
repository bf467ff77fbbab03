import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Page } from '@/shared/pages/Page';
import { RoadCone } from '@/shared/pictures/RoadCone';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { CarTaken } from './CarTaken';
import { OfferedCar } from './OfferedCar';
import type { Offer } from './offers';

type OptionsPageProps = {
  /** What `orTaken` has let through; absent while it is on its way. */
  answer?: Offer | 'taken';
  loading: LoadingProps;
  /** The address of the car's picture. */
  picture?: string;
  /** `<OfferFact …>`, one under the other. */
  facts: ReactNode;
  /** The `OptionList`. */
  children: ReactNode;
  /** What it comes to. */
  total: ReactNode;
  isPale?: boolean;
  /** The order is on its way. */
  isSending?: boolean;
  onContinue: () => void;
  onChooseAnother: () => void;
};

/** The car that would be booked, its terms, and what can be added to it. */
export function OptionsPage({
  answer,
  loading,
  picture,
  facts,
  children,
  total,
  isPale,
  isSending,
  onContinue,
  onChooseAnother,
}: OptionsPageProps) {
  const navigation = useNavigation();
  /** The second one of two quick presses may come when the next screen is on its way already. */
  const goOn = () => navigation.isFocused() && onContinue();

  if (loading.problem) return <Loading {...loading} />;

  if (answer === 'taken')
    return (
      <MessagePage
        picture={<RoadCone />}
        title="car_just_booked"
        why="car_just_booked_text"
        bottom={<CarTaken locale="already_booked" onChooseAnother={onChooseAnother} />}
      />
    );
  return (
    <Page
      contentContainerStyle={styles.page}
      bottom={
        <>
          {total}
          <StepButton locale="continue" pending={!answer || isSending} onPress={goOn} />
        </>
      }
    >
      <OfferedCar vehicleID={answer?.vehicle.last_id} picture={picture} isPale={isPale} />
      <View style={styles.facts}>{facts}</View>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleVertical(20), paddingTop: scaleVertical(8) },
  facts: { gap: scaleHorizontal(12) },
});
