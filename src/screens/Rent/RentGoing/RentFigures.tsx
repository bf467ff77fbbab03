/*
 * Turns a driving record into four tiles, or three when nothing is known of the fuel. Each figure
 * is worked out here together with its warning limit, and FuncBlock only draws the result. Missing
 * mileage counts as 0, so the tiles can be drawn from an incomplete record.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { FUEL_TYPES } from '@/base/cars';
import { modifyNumberWithDelimiters } from '@/base/numbers';
import { useLocale } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { FuncBlock } from './FuncBlock';

/** The car's figures: kilometres, area, fuel and service. */
export function RentFigures({ driving }: { driving: Driving }) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const { mileage, fuel, device } = driving;
  // With 1200 driven and 1500 paid this is -300, so the available distance is shown. With 1500
  // driven and 1200 paid it is 300, and the tile turns into a warning about extra kilometres.
  const extra = toTenths((mileage?.real ?? 0) - (mileage?.payed ?? 0));
  // Tested after rounding: an excess of 0.04 km becomes 0 and raises no warning.
  const isOverLimit = extra > 0;
  // At 31200.4 km the next service is due at 45000, which leaves 13799.6. At exactly 30000 the
  // result is 0, which warns. A missing or zero odometer gives the full 15000.
  const serviceDistance = getServiceDistance(device?.mileage);
  return (
    <View style={styles.tiles}>
      <FuncBlock
        titleText={getLocale(isOverLimit ? 'mileage_extra' : 'available_mileage')}
        dataText={modifyNumberWithDelimiters(isOverLimit ? extra : mileage?.available)}
        dataTextExt={getLocale('km')}
        additionalText={isOverLimit ? getLocale('pay_price_per_km') : undefined}
        danger={isOverLimit}
      />
      <FuncBlock
        titleText={getLocale('area_of_operation')}
        dataText={getLocale('mob_location_rf')}
        size={21}
        onTouchPress={() => navigation.navigate('ZoneExtendCountryList')}
      />
      {fuel && (
        <FuncBlock
          titleText={getLocale('fuel')}
          dataText={fuel.pct}
          dataTextExt=" %"
          additionalText={describeTank(fuel, getLocale)}
          danger={fuel.pct < FUEL_IS_LOW}
          fuel={fuel}
        />
      )}
      <FuncBlock
        titleText={getLocale('before_vehicle_inspection')}
        dataText={modifyNumberWithDelimiters(serviceDistance)}
        dataTextExt={getLocale('km')}
        danger={serviceDistance < SERVICE_IS_NEAR}
      />
    </View>
  );
}

/** "A 95, tank on the left" */
function describeTank({ type, tank_side }: NonNullable<Driving['fuel']>, getLocale: GetLocale): string {
  // Turns "gas_95" into "A 95"; a type without that prefix stays as it is.
  const kind = type === FUEL_TYPES.DIESEL ? getLocale('gas_diesel') : type?.replace('gas_', 'A ');
  const sides = { left: 'the_tank_on_the_left', right: 'the_tank_on_the_right' } as const;
  const side = tank_side && sides[tank_side];
  // Missing parts are dropped along with their comma. If both are missing the text is empty, and
  // the tile leaves the line out.
  return [kind, side && getLocale(side)].filter(Boolean).join(', ');
}

/** 1500.6 less 1300.2 comes to 200.39999999999986. */
const toTenths = (kilometres: number) => Math.round(kilometres * 10) / 10;

/**
 * In per cent, and the limit itself is still fine: 10 gives no warning, 9 does.
 */
const FUEL_IS_LOW = 10;

/** Kilometres from one service to the next. */
const SERVICE_INTERVAL = 15_000;
/** From here on the customer should think of it. */
const SERVICE_IS_NEAR = 1000;

/** Kilometres to the next service; a car that has just come to it has none left. */
const getServiceDistance = (odometer = 0): number =>
  odometer
    ? toTenths(Math.ceil(odometer / SERVICE_INTERVAL) * SERVICE_INTERVAL - odometer)
    : SERVICE_INTERVAL;

const styles = StyleSheet.create({ tiles: { gap: scaleHorizontal(15) } });
