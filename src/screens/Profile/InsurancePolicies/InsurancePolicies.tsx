/*
 * Shows a block with title, number and end date for each current policy, kasko before osago. The
 * data comes ready in the route params, and nothing is fetched here. If the answer is not a good
 * one or holds no current policy, NoPolicies takes the page with a text that runs callSupport.
 */
import { StyleSheet, View } from 'react-native';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { CARVESTA_PHONE_NUMBER } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { formatMomentDate } from '@/base/phoneTime';
import type { ScreenProps } from '@/base/ScreenProps';
import { Touchable } from '@/shared/buttons/Touchable';
import { callSupport } from '@/shared/callSupport';
import { Page } from '@/shared/pages/Page';
import { Fact } from '@/shared/rows/Fact';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** The car's insurance policies. The screen before has loaded them. */
export function InsurancePolicies({ route }: ScreenProps<'InsurancePolicy'>) {
  const { insuranceInfo } = route.params;
  // An answer that is not good becomes an empty object, so both policies are undefined and the
  // page ends at NoPolicies without a branch of its own.
  const { kasko, osago } = isGoodAnswer(insuranceInfo) ? insuranceInfo : {};
  // Each may lack its current policy: { osago, kasko: {} } gives [undefined, osago.current], and
  // the filter leaves one.
  const policies = [kasko?.current, osago?.current].filter((policy) => !!policy);

  if (policies.length === 0) return <NoPolicies />;
  // A policy's type is both the React key and the locale of its title, so the two have to differ
  // in type.
  return (
    <Page>
      {policies.map(({ type, docNum, endDate }) => (
        <View key={type} style={styles.policy}>
          <TextVelmora look="blockTitle" locale={type} />
          <Fact label="policy_number">{docNum}</Fact>
          <Fact label="policy_end_date">{formatMomentDate(endDate)}</Fact>
        </View>
      ))}
    </Page>
  );
}

/**
 * The sentence and the number are one press target. The number is nested in the outer text so that
 * it wraps as part of the sentence, with the full stop right behind it.
 */
function NoPolicies() {
  const { getLocale } = useLocale();
  return (
    <Page contentContainerStyle={styles.empty}>
      <Touchable onPress={callSupport}>
        <TextVelmora size={17} lineHeight={24} position="center">
          {getLocale('empty_insurance_policies')}
          <TextVelmora
            font="VelmoraSansTextBold"
            size={17}
            lineHeight={24}
            color={APP_COLORS.VELMORA_BLUE}
            decoration
          >
            {CARVESTA_PHONE_NUMBER}
          </TextVelmora>
          .
        </TextVelmora>
      </Touchable>
    </Page>
  );
}

const styles = StyleSheet.create({
  policy: {
    gap: scaleHorizontal(12),
    paddingBottom: scaleHorizontal(24),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  empty: { justifyContent: 'center' },
});
