/*
 * Draws the tile that leads to tire fitting and keeps its data in step with the rent in hand. An
 * effect names the rent in the store and then loads for it; the tile is drawn from what the store
 * holds afterwards. A press goes to the existing appointment if there is one, otherwise to the
 * welcome page.
 */
import type { NavigationProp } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';
import { setTireCar, setTireRent } from '@/store/tireFitting/tireFittingSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { AppRowTag } from './AppRowTag';

type WidgetProps = {
  carInfo: Driving;
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>;
};

/** The way into tire fitting, on the screen of a running rent. Asks what it shows afresh with every new record of it. */
export function Widget({ carInfo, navigation }: WidgetProps) {
  const dispatch = useAppDispatch();
  const { getLocale, lang } = useLocale();
  const { rentId, widget, appointment, loaded } = useAppSelector((state) => state.tireFittingReducer);
  // The rent is named before the load begins, so the store already knows whose answer is awaited.
  // The effect depends on the whole record and not on its id: a new object with the same _id loads
  // again.
  useEffect(() => {
    dispatch(setTireRent(carInfo._id));
    void dispatch(loadTireFitting(carInfo._id));
  }, [carInfo, dispatch]);
  // The first render comes before the effect, when the store may still hold the widget of another
  // rent. Comparing the ids keeps that one off the screen.
  if (rentId !== carInfo._id || !widget?.isEnabled || !loaded) return null;

  function open() {
    // Stored before either navigation, so the car is in place when the next page renders.
    dispatch(setTireCar(carInfo));
    if (appointment) {
      navigation.navigate('TireFittingMain');
    } else {
      // Counts only presses made without an appointment.
      APP_ANALYTIC_EVENTS.tire_service_pressed();
      navigation.navigate('TireFittingWelcome');
    }
  }

  // Both are undefined without an appointment, and the status row is then left out. A ticket with
  // status 'CREATED' and no statusName shows the raw CREATED; a statusName is put into the current
  // language first.
  const { status, statusName } = appointment?.ticket ?? {};
  const color = appointment ? APP_COLORS.MAIN_DARK : APP_COLORS.WHITE;
  return (
    <Touchable style={[styles.tile, appointment && styles.quiet]} onPress={open}>
      <View style={styles.title}>
        <TextVelmora look="button" color={color} style={styles.text}>
          {getLocale(widget.title)}
        </TextVelmora>
        <Icon of={ChevronRight} color={color} />
      </View>
      {status && (
        <View style={styles.status}>
          <TextVelmora look="secondLine">{`${getLocale('application_status')}:`}</TextVelmora>
          <AppRowTag type="status" value={(statusName && pickText(statusName, lang)) || status} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // As high with an appointment as without one: nothing moves when it has been made.
  tile: {
    justifyContent: 'center',
    gap: scaleHorizontal(8),
    minHeight: scaleHorizontal(92),
    padding: scaleHorizontal(16),
    borderRadius: scaleHorizontal(6),
    backgroundColor: APP_COLORS.BLUE_SKY,
  },
  quiet: { backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  text: { flex: 1 },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaleHorizontal(8) },
});
