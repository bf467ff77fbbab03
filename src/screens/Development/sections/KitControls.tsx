/*
 * Shows the period, form, map and bottom sheet components of the UI kit in their variants. The
 * exported component only stacks four private ones, and these share nothing but styles. Where a
 * component reports a value, the value is kept in local state and printed beside it, so what its
 * callback delivers can be read on the screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { HARDCODED_CAR_POSITION, HARDCODED_USER_POSITION } from '@packages/ui-kit';
import type { IPeriod } from '@packages/ui-kit';
import { AppBottomSheetModal } from '@packages/ui-kit/AppBottomSheetModal';
import { CheckBox } from '@packages/ui-kit/controls/CheckBox';
import { PhoneInputField } from '@packages/ui-kit/controls/PhoneInputField';
import { RadioButton } from '@packages/ui-kit/controls/RadioButton';
import { ToggleSwitch } from '@packages/ui-kit/controls/ToggleSwitch';
import { DefaultButton } from '@packages/ui-kit/DefaultButton';
import { CustomMarker } from '@packages/ui-kit/map/CustomMarker';
import { Maps } from '@packages/ui-kit/map/Maps';
import { OutlineButton } from '@packages/ui-kit/OutlineButton';
import { CalendarPicker } from '@packages/ui-kit/period/CalendarPicker';
import { PeriodTag } from '@packages/ui-kit/period/PeriodTag';
import { RegularText } from '@packages/ui-kit/RegularText';
import type { MapHandle } from '@platform/MapView.types';

import { Section } from '../Section';

/**
 * State sits in the four parts, not here, so typing a phone number does not render the maps again.
 */
export const KitControls = () => (
  <>
    <Periods />
    <FormControls />
    <CarMaps />
    <KitSheet />
  </>
);

function Periods() {
  const { getLocale } = useLocale();
  // Undefined until the picker reports a period, and until then the text below it stays empty.
  const [period, setPeriod] = useState<IPeriod>();
  // Takes seconds, while Date wants milliseconds, hence the factor of 1000. The first 16
  // characters of the ISO string end at the minutes: 1767225600 becomes '2026-01-01T00:00:00.000Z'
  // and then '2026-01-01 00:00'. ISO output is in UTC, which is why the text below carries that
  // label. A value that is not a valid time would make `toISOString` throw.
  const toText = (time: number) => new Date(time * 1000).toISOString().slice(0, 16).replace('T', ' ');
  return (
    <Section title="CalendarPicker">
      <CalendarPicker onPeriodSelect={setPeriod} />
      <RegularText>{period && `${toText(period.dateStart)} – ${toText(period.dateEnd)} UTC`}</RegularText>
      <View style={styles.row}>
        <PeriodTag value="active" text={getLocale('today')} removable />
        <PeriodTag value="other" text={getLocale('yesterday')} active={false} />
        <PeriodTag value="disabled" text={getLocale('yesterday')} active={false} disabled />
      </View>
    </Section>
  );
}

function FormControls() {
  // The first two fields write here, but just the first is given the value back, so typing in the
  // second changes the first and the text below. The third has its own number and is not editable.
  const [phone, setPhone] = useState('+7 900 000 00 01');
  // Drives the word beside the switch and is not passed back to it. The handler receives the state
  // before the press, so a call with true stores false and shows 'off'.
  const [isOn, setIsOn] = useState(true);
  return (
    <Section title="Form controls">
      <View style={styles.row}>
        <CheckBox accessibilityLabel="CheckBox" active />
        <CheckBox accessibilityLabel="CheckBox" />
        <RadioButton accessibilityLabel="RadioButton" value handleOnPress={() => undefined} />
        <RadioButton accessibilityLabel="RadioButton" value={false} handleOnPress={() => undefined} />
        <ToggleSwitch accessibilityLabel="ToggleSwitch" value handleOnPress={(wasOn) => setIsOn(!wasOn)} />
        <RegularText>{isOn ? 'on' : 'off'}</RegularText>
        <ToggleSwitch accessibilityLabel="ToggleSwitch" value={false} handleOnPress={() => undefined} />
      </View>
      <View>
        <PhoneInputField phoneNumber={phone} onChangeText={setPhone} />
        <PhoneInputField onChangeText={setPhone} />
        <PhoneInputField phoneNumber="+7 900 000 00 02" editable={false} onChangeText={setPhone} />
        <RegularText textAlign="center">{phone}</RegularText>
      </View>
    </Section>
  );
}

function CarMaps() {
  // The two maps need separate refs: with a shared one, the handle set last would replace the
  // other.
  const map = useRef<MapHandle>(null);
  const smallMap = useRef<MapHandle>(null);
  return (
    <Section title="Maps">
      <Maps
        mapRef={map}
        initialRegion={HARDCODED_CAR_POSITION}
        carCoordinates={HARDCODED_CAR_POSITION}
        userCoordinates={HARDCODED_USER_POSITION}
      >
        <CustomMarker coordinates={HARDCODED_CAR_POSITION} />
        <CustomMarker coordinates={HARDCODED_USER_POSITION} tanker />
      </Maps>
      <Maps mapRef={smallMap} initialRegion={HARDCODED_CAR_POSITION} height={120}>
        <CustomMarker coordinates={HARDCODED_CAR_POSITION} />
      </Maps>
    </Section>
  );
}

function KitSheet() {
  const { getLocale } = useLocale();
  // One sheet serves both variants. Any value makes it visible, and the value itself decides
  // whether it can be dismissed, so the two props cannot disagree. The button inside calls `close`
  // directly, which gives the second variant a way out.
  const [opened, setOpened] = useState<'dismissible' | 'not dismissible'>();
  const close = () => setOpened(undefined);
  return (
    <Section title="AppBottomSheetModal">
      <OutlineButton title="dismissible" action={() => setOpened('dismissible')} />
      <OutlineButton title="not dismissible" action={() => setOpened('not dismissible')} />
      <AppBottomSheetModal
        isVisible={Boolean(opened)}
        isNotDismissible={opened === 'not dismissible'}
        snapPoints={['40%', '80%']}
        onClose={close}
      >
        <View style={styles.sheet}>
          <DefaultButton isGestureHandlerNeeded title={getLocale('close')} action={close} />
        </View>
      </AppBottomSheetModal>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  sheet: { paddingHorizontal: scaleHorizontal(16), paddingVertical: scaleVertical(16) },
});
