/*
 * Shows the contract page for the order that is about to be placed, with a summary on top and the
 * agreement below. The hook owns the data and actions, and this component only decides which facts
 * appear. When the car turns out to be taken, a choice between retrying and another car appears at
 * the bottom, and retrying is simply agreeing again.
 */
import { formatDateWithoutTime } from '@/base/days';
import { DOCUMENTS } from '@/base/documents';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { CarTaken } from '@/shared/options/CarTaken';
import { AgreementText, ContractPage } from '@/shared/pages/ContractPage';
import { OrderStrip } from '@/shared/rents/OrderStrip';
import { Fact } from '@/shared/rows/Fact';
import { Price } from '@/shared/texts/Price';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { links } from '@platform/links';

import { chooseAnotherCar } from '../chooseAnotherCar';
import { useRentContract } from './useRentContract';

/** The lease contract of a monthly subscription. Who agrees to it orders the car. */
export function RentContract({ navigation }: ScreenProps<'RentContract'>) {
  const { getLocale } = useLocale();
  const { order, optionsCost, address, loading, isTaken, isAgreeing, agree, decline } =
    useRentContract(navigation);
  // These come from the order as it was when the page opened, so the summary matches the contract
  // even if the store changes.
  const { model, engine, color, selectedFrom, price } = order;
  // A tariff that is not in EXAMPLES gives undefined, and the agreement text then gets no example
  // title.
  const example = EXAMPLES[order.typeOrder ?? ''];
  // The monthly total leaves out the extras, which are paid once: 46 600 a month with 300 of
  // options shows 46 900 as the first payment. That fact appears only when there are extras to
  // add, and an unknown price hides both sums.
  return (
    <ContractPage
      address={address}
      loading={loading}
      top={
        <>
          <TextVelmora look="pageTitle" numberOfLines={1}>
            {[model?.model, engine?.engine].filter(Boolean).join(' ')}
          </TextVelmora>
          <OrderStrip picture={color?.image}>
            <Fact isInLine label="beginning">
              {selectedFrom && formatDateWithoutTime(selectedFrom)}
            </Fact>
            {optionsCost > 0 && (
              <Fact isInLine label="options">
                {printPrice(optionsCost)}
              </Fact>
            )}
            {price !== null && (
              <Fact isInLine label="total">
                <Price sum={price} per="a_month" />
              </Fact>
            )}
            {price !== null && optionsCost > 0 && (
              <Fact isInLine label="first_payment">
                <Price sum={price + optionsCost} />
              </Fact>
            )}
          </OrderStrip>
        </>
      }
      statement={
        <AgreementText
          example={example && getLocale(example.titleLocale)}
          onExamplePress={() => links.open(example.url)}
        />
      }
      bottom={
        isTaken && <CarTaken locale="car_not_available" onRetry={agree} onChooseAnother={chooseAnotherCar} />
      }
      isAgreeing={isAgreeing}
      asksBeforeDecline
      onShown={() => APP_ANALYTIC_EVENTS.agreement_shown()}
      onAgree={agree}
      onDecline={decline}
    />
  );
}

/**
 * The cast lets any text be used as a key, but it also hides that the result can be undefined, so
 * a reader has to check it. A new monthly tariff needs an entry here to show its example.
 */
const EXAMPLES = {
  [TARIFFS_IDS.FREEDOM]: DOCUMENTS.TYPICAL_RENT_CONTRACT_FREEDOM,
  [TARIFFS_IDS.VAVOVA]: DOCUMENTS.TYPICAL_RENT_CONTRACT_VAVOVA,
  [TARIFFS_IDS.VOZODERED]: DOCUMENTS.TYPICAL_RENT_CONTRACT_VOZODERED,
} as Record<string, (typeof DOCUMENTS)[keyof typeof DOCUMENTS]>;
