import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { getClientRescoringStatus } from '@/api/banners';
import { getDriving } from '@/api/driving';
import type { Driving } from '@/api/driving';
import { getVehicleDetails } from '@/api/vehicles';
import type { RouteParams, ScreenProps } from '@/base/ScreenProps';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { showTariffTitle } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { Loading } from '@/shared/Loading';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { Page } from '@/shared/pages/Page';
import { CarDetails } from '@/shared/rents/CarDetails';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useCarPage } from '@/shared/useCarPage';
import { useOnReturn } from '@/shared/useOnReturn';
import { useCustomer } from '@packages/customer-profile';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getBenefitsText } from './getBenefitsText';
import { Readiness } from './Readiness';

/** Thanks a faithful customer, and offers to go on with the rent of the same car. */
export function LoyaltyExtendSubscribe({ route }: ScreenProps<'LoyaltyExtendSubscribe'>) {
  const { vehicleId } = route.params;
  const { answer: driving, ...loading } = useAnswer(() => getDriving(vehicleId), [vehicleId]);
  if (!driving) return <Loading {...loading} />;
  return <Offer {...route.params} driving={driving} />;
}

type OfferProps = RouteParams['LoyaltyExtendSubscribe'] & { driving: Driving };

function Offer({ promo = {}, vehicleId, driving }: OfferProps) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const { firstName } = useCustomer();
  const { answer: status, ...loading } = useAnswer(() => getClientRescoringStatus('prolongation'), []);
  useOnReturn(loading.reload); // whoever has sent the documents is not asked for them again
  const { openCarPage, awaited } = useCarPage(() => getVehicleDetails(vehicleId));

  const { vehicle, dealer, type_order: typeOrder, isAdditionalDriver } = driving;
  const thanks = stringTemplateParser(getLocale('priority_rent_welcome_1'), {
    name: firstName || getLocale('dear_client'),
  });
  const benefits = getBenefitsText(promo, getLocale);
  return (
    <Page contentContainerStyle={styles.page}>
      <CarDetails
        vehicle={vehicle}
        dealer={dealer}
        typeOrder={showTariffTitle(typeOrder) ?? undefined}
        isAdditionalDriver={isAdditionalDriver}
        showCarInfo={() => openCarPage()}
        isInfoPending={Boolean(awaited)}
      />
      <TextVelmora font="VelmoraSansHeadMedium" size={16} lineHeight={22}>
        {thanks}
      </TextVelmora>
      <TextVelmora look="text" locale="priority_rent_welcome_2" />
      <TextVelmora look="text" locale="priority_rent_welcome_3" />
      {benefits && <TextVelmora look="text">{benefits}</TextVelmora>}
      {status ? (
        <Readiness status={status} vehicleId={vehicleId} typeOrder={typeOrder} />
      ) : loading.problem ? (
        <LoadingPart {...loading} />
      ) : (
        <AppActivityIndicator size="small" />
      )}
      <StepButton kind="side" locale="i_shall_think" onPress={navigation.goBack} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: scaleHorizontal(16) } });
