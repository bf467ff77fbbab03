/*
 * Shows the lease contract of an order that already exists and leads from it to payment. The order
 * arrives in the route parameters, from which the address of the document is requested and the
 * strip with start and total is filled. Agreeing checks the start once more before it accepts the
 * contract; declining resets the navigation to the home screen.
 */
import { getCountryLeaseContractUrl } from '@/api/documents';
import { acceptLeaseContract } from '@/api/orders';
import { DOCUMENTS } from '@/base/documents';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { tellPassedStart } from '@/shared/calendar/tellPassedStart';
import { AgreementText, ContractPage } from '@/shared/pages/ContractPage';
import { OrderStrip } from '@/shared/rents/OrderStrip';
import { Fact } from '@/shared/rows/Fact';
import { Price } from '@/shared/texts/Price';
import { useAnswer } from '@/shared/useAnswer';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import { printStart } from '../printStart';

/**
 * Gives both the title and the address of the example contract that the statement links to.
 */
const EXAMPLE = DOCUMENTS.TYPICAL_RENT_CONTRACT_COUNTRY;

/** The lease contract of a rent by the day, whose order waits for its payment. */
export function RentContractCountry({ navigation, route }: ScreenProps<'RentContractCountry'>) {
  const { vehicle_id, start_date, period, orderId, price = 0 } = route.params;
  const { getLocale } = useLocale();
  const timezone = useAppSelector(selectUserTimezone);
  // `start_date` is in seconds, hence the factor of 1000. Both dates are cut from UTC text: a
  // start at 10:00 in Moscow is sent as "2026-03-05T07:00", whatever the zone of the phone.
  const { answer: address, ...loading } = useAnswer(
    () =>
      getCountryLeaseContractUrl({
        vehicle_id,
        start_date: new Date(start_date * 1000).toISOString().slice(0, 16),
        create_date: new Date().toISOString().slice(0, 10),
        period,
      }),
    [vehicle_id, start_date, period],
  );

  const title = getLocale(EXAMPLE.titleLocale);

  function agree() {
    // This has to come first: once the start has passed, neither the event nor the acceptance may
    // be sent, and the way leads back to the days.
    if (tellPassedStart(start_date, 'daily', getLocale)) return navigation.navigate('RentCalendarCountry');
    APP_ANALYTIC_EVENTS.agreement_accepted();
    // Not awaited: the payment opens at once, and the answer has no influence on it.
    void acceptLeaseContract(orderId);
    navigation.navigate('Payment', {
      typeOrder: TARIFFS_IDS.COUNTRY,
      price,
      orderId,
      vehicleID: vehicle_id,
    });
  }

  return (
    <ContractPage
      address={address}
      loading={loading}
      top={
        <OrderStrip>
          <Fact isInLine label="beginning">
            {printStart(start_date, timezone)}
          </Fact>
          <Fact isInLine label="total">
            <Price sum={price} />
          </Fact>
        </OrderStrip>
      }
      statement={
        <AgreementText
          example={title}
          onExamplePress={() => navigation.navigate('OpenLink', { title, url: EXAMPLE.url })}
        />
      }
      asksBeforeDecline
      onShown={() => APP_ANALYTIC_EVENTS.agreement_shown()}
      onAgree={agree}
      onDecline={navigationResetToHome}
    />
  );
}
