import { View } from 'react-native';

import { CARVESTA_WEB_SITE_BONUSES } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { ContactLink } from '@/shared/texts/ContactLink';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

import { getBenefitPlaces } from '../getBenefitPlaces';
import { WelcomePage } from '../WelcomePage';

/** What a new rent brings a faithful customer. */
export function NewRentBonusWelcome({ route }: ScreenProps<'NewRentBonusWelcome'>) {
  const { title, yearPromotion } = route.params;
  const { getLocale } = useLocale();
  const benefits = getBenefitPlaces(yearPromotion, getLocale);
  return (
    <WelcomePage picture={require('../../../../assets/images/screens/rent-with-bonus.webp')}>
      {title && <TextVelmora look="pageTitle">{title}</TextVelmora>}
      {benefits && (
        <TextVelmora look="text">
          {stringTemplateParser(getLocale('loyalty_benefits_for_new_rent'), benefits)}
        </TextVelmora>
      )}
      <View>
        <TextVelmora look="text" locale="loyalty_details_at" />
        <ContactLink address={CARVESTA_WEB_SITE_BONUSES}>{CARVESTA_WEB_SITE_BONUSES}</ContactLink>
      </View>
    </WelcomePage>
  );
}
