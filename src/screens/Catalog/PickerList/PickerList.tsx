import { StyleSheet } from 'react-native';

import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import type { ScreenProps } from '@/base/ScreenProps';
import { toSneakCase } from '@/base/toSneakCase';
import { ListPage } from '@/shared/pages/ListPage';
import { useLocale } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import type { PickerRecord } from '../routeParams';
import { PickerRow } from './PickerRow';

/** Hands one of the records back to the screen that has opened it. */
export function PickerList({ navigation, route }: ScreenProps<'PickerList'>) {
  const { getLocale } = useLocale();
  const { data, selectedData, type = 'dealership', onPress } = route.params;
  const idOf = (record?: PickerRecord) => record?.[idFields[type]];

  function choose(record: PickerRecord) {
    if (!navigation.isFocused()) return; // pressed already: the list is on its way out
    navigation.goBack();
    setTimeout(() => onPress(record), UNTIL_CLOSED);
  }

  return (
    <ListPage
      data={data}
      keyExtractor={(record, index) => `${idOf(record)}_${index}`}
      renderItem={({ item, index }) => (
        <PickerRow
          index={index}
          text={getText(item, type, getLocale)}
          image={type === 'color' && item.image ? getSizedImageUrl(item.image) : undefined}
          selected={idOf(selectedData) === idOf(item)}
          onPress={() => choose(item)}
        />
      )}
      contentContainerStyle={styles.list}
    />
  );
}

/** The opener gets the record when it lies on top again. */
const UNTIL_CLOSED = 250;

/** By what two records are the same. */
const idFields = { color: 'color', engine: 'engine_id', dealership: 'enum' } as const;

function getText(
  { color, engine, address, name }: PickerRecord,
  type: keyof typeof idFields,
  getLocale: GetLocale,
) {
  if (type === 'color') return color && getLocale(toSneakCase(color));
  return type === 'engine' ? engine : address || name;
}

const styles = StyleSheet.create({ list: { gap: 0, paddingHorizontal: scaleHorizontal(20) } });
