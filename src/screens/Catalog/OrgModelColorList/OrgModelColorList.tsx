import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getFreedomModelColors } from '@/api/orgCatalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAnswer } from '@/shared/useAnswer';

import { ColorPage } from '../ColorPage';
import { getPriced } from '../getPriced';
import { ORG_PRODUCT, ORG_USER_TYPE } from '../orgOffers';
import { RentGoingDisclaimer } from '../RentGoingDisclaimer';
import { useOrgRent } from '../useOrgRent';

/** The colours of a trim for companies. A running rent is shown, and keeps nobody from going on. */
export function OrgModelColorList({ navigation, route }: ScreenProps<'OrgModelColorList'>) {
  const { model, engine } = route.params;
  const { answer: colors, ...loading } = useAnswer(async () => {
    const all = getPriced(await getFreedomModelColors(model, engine, ORG_PRODUCT, ORG_USER_TYPE));
    return isGoodAnswer(all) ? [...all].sort((one, other) => other.availability - one.availability) : all;
  }, [model, engine]);
  const returnToRent = useOrgRent();

  return (
    <ColorPage
      model={model}
      engine={engine}
      colors={colors}
      loading={loading}
      nameField="hex"
      onChosen={(color) => {
        if (color.availability === 0) return false;
        navigation.navigate('OrgModelTariffList', { model, engine, color });
        return true;
      }}
    >
      {returnToRent && <RentGoingDisclaimer rentModelTariff onPress={returnToRent} />}
    </ColorPage>
  );
}
