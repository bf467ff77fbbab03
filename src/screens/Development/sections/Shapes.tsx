/*
 * Lays out samples of the shared cards, rows, prices, notices and loading placeholders, one titled
 * section per group, with variants of a part side by side. The data is fixed in the markup, and
 * the one piece of state is the switch in the pin code row. Most texts go in as locale keys that
 * the parts take themselves; the component looks up a key on its own just where it needs a
 * finished string. Presses and retries all end in one handler that does nothing, so samples can
 * show their pressable form without leading anywhere.
 */
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Lock from 'lucide-react-native/icons/lock';
import Road from 'lucide-react-native/icons/road';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/shared/cards/Card';
import { Notice } from '@/shared/cards/Notice';
import { Quiet } from '@/shared/cards/Quiet';
import { SideBySide } from '@/shared/cards/SideBySide';
import { Total } from '@/shared/cards/Total';
import { Switch } from '@/shared/fields/Switch';
import { LoadingBars } from '@/shared/loading/LoadingBars';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { Fact } from '@/shared/rows/Fact';
import { Row } from '@/shared/rows/Row';
import { Badge } from '@/shared/texts/Badge';
import { Price } from '@/shared/texts/Price';
import { printPlate } from '@/shared/texts/printPlate';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { Section } from '../Section';

/**
 * Stands in wherever a sample takes a press or retry handler. It lives outside the component, so
 * its identity stays the same when the switch causes a new render.
 */
const press = () => undefined;

/** What the pages are made of. */
export function Shapes() {
  // Needed for two strings that are put together here: the accessibility label of the switch, and
  // the period, where a literal 1 is joined to the looked-up word. The other keys are handed over
  // as they are.
  const { getLocale } = useLocale();
  // Holds the switch of the pin code row, which starts switched on. The switch is controlled: it
  // shows this value and hands the next one straight to the setter, so without that round trip it
  // would not move. A change renders the whole component again, yet no other sample reads the
  // value.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Section title="Row">
        <View>
          <Row icon={CreditCard} locale="binded_cards" onPress={press} />
          <Row icon={CalendarClock} locale="payment_graph" value={printPrice(45900)} onPress={press} />
          <Row icon={Road} locale="toll_road_payment" isExternal onPress={press} />
          <Row
            icon={CalendarClock}
            locale="renew_your_subscription"
            info="extend_subscribe_available"
            isUnderlined
            onPress={press}
          />
          <Row
            icon={Lock}
            locale="use_pin_code"
            value={<Switch isOn={isOn} accessibilityLabel={getLocale('use_pin_code')} onChange={setIsOn} />}
          />
          <Row picture={<TextVelmora look="pageTitle">1</TextVelmora>} locale="update_description" isLast />
        </View>
      </Section>
      <Section title="Fact">
        <View style={styles.pair}>
          <Fact label="model">Marisol</Fact>
          <Fact label="vehicle_number">
            <VehicleLicense license="Т037ТК799" />
          </Fact>
        </View>
        <View style={styles.lines}>
          <Fact isInLine label="period">{`1 ${getLocale('a_month')}`}</Fact>
          <Fact isInLine label="total">
            <Price sum={46600} per="a_month" />
          </Fact>
        </View>
      </Section>
      <Section title="Card, Badge">
        <Card onPress={press}>
          <View style={styles.title}>
            <TextVelmora look="blockTitle">Vizezad</TextVelmora>
            <Badge kind="current" locale="active_rent_session" />
          </View>
          <TextVelmora look="text">14.05.2026 — 14.11.2026</TextVelmora>
          <TextVelmora look="secondLine">{`Marisol, ${printPlate('н333вх799')}`}</TextVelmora>
        </Card>
        <View style={styles.badges}>
          <Badge kind="upcoming" locale="upcoming_rent_session" />
          <Badge kind="over" locale="canceled_rent_session" />
          <Badge locale="additional_driver" />
        </View>
      </Section>
      <Section title="Price">
        <Price sum={32900} isFrom per="a_month" />
        <Price sum="27400" isFrom per="month_short_with_dot" look="cardTitle" />
        <Price sum={7300} isCancelled color="#E42E0D" />
        <Price sum={19560} look="bannerTitle" />
      </Section>
      <Section title="Total">
        <Total sum={46600} per="a_month" />
        <Total sum={21900}>{'5 × 4 380 ='}</Total>
        <Total sum={19560} isPaidNow />
      </Section>
      <Section title="Notice, Quiet">
        <Notice locale="card_1rur_withdraw" />
        <Notice kind="soon" locale="card_1rur_withdraw" onPress={press} />
        <SideBySide>
          <Notice kind="overdue" locale="card_1rur_withdraw" />
          <Notice kind="soon" locale="card_1rur_withdraw" />
        </SideBySide>
        <Quiet locale="card_1rur_withdraw" />
      </Section>
      <Section title="LoadingBars">
        <LoadingBars look="pageTitle" />
        <LoadingBars widths={['100%', '90%', '40%']} />
      </Section>
      <Section title="LoadingPart">
        <LoadingPart onRetry={press} />
        <LoadingPart problem="offline" onRetry={press} />
      </Section>
    </>
  );
}

/**
 * The gaps are scaled once, when the module loads, and stay at those numbers from then on. In the
 * title style, space-between pushes the name and its badge to opposite edges of the card, while
 * the pair and badges styles keep their items together at the left with a fixed gap.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: scaleHorizontal(32) },
  lines: { gap: scaleHorizontal(4) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badges: { flexDirection: 'row', gap: scaleHorizontal(8) },
});
