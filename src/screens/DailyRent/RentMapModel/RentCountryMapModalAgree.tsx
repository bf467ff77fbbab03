/*
 * Shows the terms of a daily rent for one model and asks for consent. The model both opens the
 * dialog and supplies the daily mileage; the other terms are fixed lists of locale keys. Agreeing
 * calls onAgree, after which the parent sets isPassing: the button then shows the wait and the
 * dialog can't be closed until that ends.
 */
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { CountryModel } from '@/api/dealerships';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useKept } from '@/shared/useKept';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type RentCountryMapModalAgreeProps = {
  /** What the terms are about; absent while they are closed. */
  model?: CountryModel;
  /** The customer has agreed, and is being led on. */
  isPassing: boolean;
  /** Promotional kilometres. */
  dailyBonusMileage?: number;
  onAgree: () => void;
  onClose: () => void;
};

/** Kilometres a day where the offer names none. */
const DAILY_MILEAGE = 500;

/** What a rent by the day includes, and what it forbids. */
export function RentCountryMapModalAgree({
  model,
  isPassing,
  dailyBonusMileage = 0,
  onAgree,
  onClose,
}: RentCountryMapModalAgreeProps) {
  const { getLocale } = useLocale();
  // Without a handler the cross is disabled and the frame gets nothing to call, so the customer
  // can't close the terms halfway through.
  const close = isPassing ? undefined : onClose;
  // Before any model has come the defaults give 0 / 1, so the text below can be built even while
  // the dialog is closed.
  const { result_mileage = 0, duration = 1 } = useKept(model) ?? {}; // the dialog fades out with its text
  // Total kilometres are spread over the days: 2000 for 3 days gives 667. A result of 0 falls back
  // to the usual allowance plus the bonus, so a bonus of 100 gives 600. The bonus is not added to
  // a mileage that the offer names.
  const mileage =
    getLocale('country_agreement_mileage_description_pt_1') +
    (Math.round(result_mileage / duration) || DAILY_MILEAGE + dailyBonusMileage) +
    getLocale('country_agreement_mileage_description_pt_2');

  // The button stands outside the scrolled part, and the terms alone give way when the card has to
  // shrink.
  const card = (
    <View style={styles.card}>
      <View style={styles.header}>
        <TextVelmora look="dialogTitle" locale="terms_of_subscription" style={styles.text} />
        <Touchable accessibilityLabel={getLocale('close')} hitSlop={16} disabled={!close} onPress={close}>
          <Icon of={X} size={20} color={APP_COLORS.VELMORA_BLUE} />
        </Touchable>
      </View>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.parts}
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
      >
        <Part title="service" terms={INCLUDED.map((term) => getLocale(term))} />
        <Part title="mileage_title" terms={[mileage]} />
        <Part title="banned" terms={FORBIDDEN.map((term) => getLocale(term))} />
        <TextVelmora look="text" locale="issuance_and_return_of_the_vehicle_from_8:00_to_22:00" />
      </ScrollView>
      <StepButton locale="well" pending={isPassing} onPress={onAgree} />
    </View>
  );
  // Visibility follows the model itself and not the kept one, otherwise the dialog would stay open
  // after the parent has cleared it.
  return <ModalWindowFrame visibleState={Boolean(model)} modalClose={close} modalWindow={card} />;
}

/**
 * The title is a locale key, but the terms are finished texts, since the mileage is put together
 * from pieces. Each text is also the React key of its row, so no two terms of one part may read
 * the same.
 */
const Part = ({ title, terms }: { title: LocaleKey; terms: string[] }) => (
  <View style={styles.part}>
    <TextVelmora look="textStrong" size={18} lineHeight={24} locale={title} />
    {terms.map((term) => (
      <View key={term} style={styles.term}>
        <TextVelmora look="text">•</TextVelmora>
        <TextVelmora look="text" style={styles.text}>
          {term}
        </TextVelmora>
      </View>
    ))}
  </View>
);

/**
 * The literal types let getLocale check each key.
 */
const INCLUDED = [
  'full_comprehensive_insurance_without_excess',
  'technical_support_24/7',
  'baby_seat_if_available',
] as const;
const FORBIDDEN = [
  'transfer_3_persons',
  'off_road_driving',
  'driving_under_alcoholic_or_narcotic_intoxication',
  'smoking_in_the_car',
] as const;

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: scaleVertical(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  text: { flex: 1 },
  // Long content scrolls, so that the button stays in sight.
  scroll: { flexGrow: 0 },
  parts: { gap: scaleVertical(16) },
  part: { gap: scaleHorizontal(4) },
  term: { flexDirection: 'row', gap: scaleHorizontal(8) },
});
