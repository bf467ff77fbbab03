/*
 * Loads the colours of one trim for companies and hands them to ColorPage, the most available
 * first. Model and engine arrive in the route params and travel on with the chosen colour to the
 * plans.
 */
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
  const { answer: colors, ...loading } = useAnswer(
    () => getFreedomModelColors(model, engine, ORG_PRODUCT, ORG_USER_TYPE).then(getPriced),
    [model, engine],
  );
  // Serves as flag and handler in one: when it is set, the disclaimer appears and calls it on a
  // press.
  const returnToRent = useOrgRent();

  return (
    <ColorPage
      model={model}
      engine={engine}
      colors={colors && [...colors].sort((one, other) => other.availability - one.availability)}
      loading={loading}
      nameField="hex"
      onChosen={(color) => {
        // The result tells ColorPage whether the choice was taken. A colour with availability 0
        // gives false and opens nothing.
        if (color.availability === 0) return false;
        navigation.navigate('OrgModelTariffList', { model, engine, color });
        return true;
      }}
    >
      {returnToRent && <RentGoingDisclaimer rentModelTariff onPress={returnToRent} />}
    </ColorPage>
  );
}
