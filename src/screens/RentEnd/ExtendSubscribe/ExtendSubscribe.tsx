/*
 * Loads the terms of a subscription and lets the customer pick the month it should last to. The
 * only state of its own is the number of that month: each render passes it with the terms to
 * getMonths, and looks, prices and totals follow from the result. MonthCell draws the months and
 * reports presses, which set the number or clear it. If there is no month to add, NoExtension
 * takes the place of the page; otherwise the button goes on to the terms with the period and the
 * price.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getTerms } from '@/api/prolongation';
import { chunkArray } from '@/base/chunkArray';
import { formatDateWithoutTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS, showTariffTitle } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { Quiet } from '@/shared/cards/Quiet';
import { Total } from '@/shared/cards/Total';
import { Loading } from '@/shared/Loading';
import { Page } from '@/shared/pages/Page';
import { Fact } from '@/shared/rows/Fact';
import { RowSeparator } from '@/shared/RowSeparator';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { NoExtension } from '../NoExtension';
import { countMonths, findBand, getMonths, getTotal } from './getMonths';
import { MONTHS_IN_ROW, MonthCell } from './MonthCell';

/** Lets the customer choose a later last month for a subscription. The terms come next. */
export function ExtendSubscribe({ navigation, route }: ScreenProps<'ExtendSubscribe'>) {
  // Used only for the title beside the plan. The next screen is given the freedom tariff whatever
  // this is.
  const tariff = showTariffTitle(route.params?.typeOrder ?? TARIFFS.FREEDOM.ID);
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const { getLocale } = useLocale();
  const { answer, reload, ...loading } = useAnswer(() => getTerms(vehicleID), [vehicleID]);
  // The months may have changed while another screen was open, for instance by an extension agreed
  // to there.
  useOnReturn(reload);
  // A number and not a month, so that it can be matched with the months of a later load.
  const [chosen, setChosen] = useState<number>();

  // The hooks stand above this return because React needs the same ones called at every render.
  if (!answer) return <Loading {...loading} />;
  const { terms, refusal } = answer;
  const months = terms ? getMonths(terms, chosen) : [];
  const current = terms ? countMonths(terms) : 0;
  // Past this point there is at least one current month, which months[0] and months[current - 1]
  // below rely on.
  if (!terms || current === 0 || !months.some(({ canBeLast }) => canBeLast))
    return <NoExtension refusal={refusal} />;

  // What has been loaded again may have other months than those of the choice.
  const newLast = months.find(({ look }) => look === 'chosen');
  // Only what comes after the current months: with 1 month at 300 and 2 added at 250 this is 500,
  // while the total of all months is 800. Cutting by a count works as long as the months still to
  // be had stand at the end of the list.
  const price = getTotal(months.slice(current));
  // The plan is that of the present length, so it does not change with the choice.
  const plan = findBand(terms, current)?.description;
  // The period sent on is one less than the number of the new last month: the third month goes out
  // as 2. The success dialog adds the one again.
  return (
    <Page
      why="change_period_intro"
      bottom={
        <>
          <Quiet>
            <Fact isInLine label="period_price">
              {printPrice(getTotal(months))}
            </Fact>
            <Total label="extension_price" sum={price} />
          </Quiet>
          <StepButton
            locale="extend"
            disabled={!newLast}
            onPress={() =>
              newLast &&
              navigation.navigate('ExtendSubscribeWebview', {
                tariff: TARIFFS.FREEDOM.ID,
                period: newLast.number - 1,
                price,
              })
            }
          />
        </>
      }
    >
      <RowSeparator locale="select_the_subscription_period" />
      <View style={styles.present}>
        <TextVelmora look="textStrong" position="center">
          {`${formatDateWithoutTime(months[0].start)} - ${formatDateWithoutTime(months[current - 1].end)}`}
        </TextVelmora>
        {plan && (
          <TextVelmora look="textStrong" color={APP_COLORS.VELMORA_BLUE} position="center">
            {`${tariff} ${plan}`}
          </TextVelmora>
        )}
      </View>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={getLocale('select_the_subscription_period')}
        style={styles.grid}
      >
        {chunkArray(months, MONTHS_IN_ROW).map((row) => (
          <View key={row[0].number} style={styles.row}>
            {row.map((month) => (
              <MonthCell
                key={month.number}
                month={month}
                onPress={() => setChosen(month.number === chosen ? undefined : month.number)}
              />
            ))}
            {Array.from({ length: MONTHS_IN_ROW - row.length }, (_, place) => (
              <View key={place} style={styles.gap} />
            ))}
          </View>
        ))}
      </View>
    </Page>
  );
}

/**
 * Empty views with the flex of a cell fill up a short last row, so that its months are no wider
 * than those above: 8 months leave one such gap.
 */
const styles = StyleSheet.create({
  present: { gap: scaleHorizontal(4) },
  grid: { gap: scaleHorizontal(12) },
  row: { flexDirection: 'row', gap: scaleHorizontal(12) },
  gap: { flex: 1 },
});
