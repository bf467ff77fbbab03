/*
 * Lists five fixed steps, two of which carry a call button, over a button that goes back. The
 * wording comes from locale keys, and sentences with bold words in them are cut into pieces that
 * AccidentStep puts together again.
 */
import { CARVESTA_PHONE_NUMBER_CLEANED, INSURER_APP_WEB_SITE } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { AccidentStep } from './AccidentStep';
import { CallButton } from './CallButton';

/** What to do after an accident, step by step. */
export function CarAccidentActions({ navigation }: ScreenProps<'CarAccidentActions'>) {
  const { getLocale } = useLocale();
  // The gap between the steps is also counted in AccidentStep's line style, so both have to change
  // together or the lines no longer meet the numbers. Brackets and quotation marks around bold
  // words belong to the regular pieces: in step 4 the sign's name is bold, while "(" and ")" are
  // not. In step 5 a space follows the insurer's address, which lets LinkedText find where it ends
  // and show the phrase in its place.
  return (
    <Page
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      contentContainerStyle={{ gap: scaleVertical(32) }}
      bottom={<StepButton kind="out" locale="close" onPress={() => navigation.goBack()} />}
    >
      <AccidentStep number={1}>
        <TextVelmora look="pageTitle" locale="sos_keep_calm" />
      </AccidentStep>
      <AccidentStep
        number={2}
        regularText={[
          getLocale('sos_call_government_services_pt1'),
          getLocale('sos_call_government_services_pt2'),
          getLocale('sos_call_government_services_pt3'),
        ]}
        boldedText={[getLocale('sos_traffic_police'), `— ${getLocale('sos_ambulance')}`]}
      >
        <CallButton number="112" look="price">
          112
        </CallButton>
      </AccidentStep>
      <AccidentStep
        number={3}
        regularText={[`${getLocale('sos_fire_instruction')}(`, ')']}
        boldedText={[getLocale('sos_fire_extinguisher')]}
      />
      <AccidentStep
        number={4}
        regularText={[`${getLocale('sos_car_accident_sign')} (`, ')']}
        boldedText={[getLocale('car_accident_sign_in_trunk')]}
      />
      <AccidentStep
        number={5}
        isLast
        regularText={[
          `${INSURER_APP_WEB_SITE} ${getLocale('sos_call_operator_pt1')}"`,
          `"${getLocale('sos_call_operator_pt2')}`,
        ]}
        boldedText={[getLocale('operator_help')]}
      >
        <CallButton number={CARVESTA_PHONE_NUMBER_CLEANED}>{getLocale('operator_help')}</CallButton>
      </AccidentStep>
    </Page>
  );
}
