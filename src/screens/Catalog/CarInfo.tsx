/*
 * Sums up a car under choice: the names of model and engine in one row, a line of facts, then the
 * picture of the colour. Both props are `Partial`, so each part has to cope with a missing value.
 * The facts are gathered in a fixed order, and the absent ones are dropped before they are joined.
 */
import { StyleSheet, View } from 'react-native';

import type { CatalogColor, CatalogEngine } from '@/api/catalog';
import { NBSP } from '@/base/NBSP';
import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { getFuelName } from './getFuelName';
import { getModelName } from './getModelName';

type CarInfoProps = { engineInfo: Partial<CatalogEngine>; color: Partial<CatalogColor> };

/** The car that has been chosen so far. */
export function CarInfo({ engineInfo, color }: CarInfoProps) {
  const { getLocale } = useLocale();
  const { model, engine, fuel_type, engVol, power, transmission } = engineInfo;
  // The order here is the order on the screen. `filter(Boolean)` below drops what is undefined,
  // empty or 0, so no stray commas appear: `engVol` '1.6' and `power` 123 alone give two facts
  // with one comma. `NBSP` keeps the power and its unit on one line.
  const facts = [
    fuel_type && getLocale(getFuelName(fuel_type)),
    engVol,
    power && `${power}${NBSP}${getLocale('horsepower_abbreviation')}`,
    transmission,
  ];
  return (
    <View style={styles.block}>
      <View style={styles.names}>
        <TextVelmora look="dialogTitle" font="VelmoraSansHeadBold" style={styles.name}>
          {model && getModelName(model, getLocale)}
        </TextVelmora>
        <TextVelmora look="dialogTitle" font="VelmoraSansHeadRegular" position="right" style={styles.name}>
          {engine}
        </TextVelmora>
      </View>
      <TextVelmora font="VelmoraSansHeadRegular" size={14} lineHeight={20} style={styles.facts}>
        {facts.filter(Boolean).join(', ')}
      </TextVelmora>
      {color.image && (
        <ServerPicture path={color.image} width={scaleHorizontal(205)} style={styles.picture} />
      )}
    </View>
  );
}

/**
 * `name` may shrink, so that a long model name and a long engine name share the row instead of
 * running out of it.
 */
const styles = StyleSheet.create({
  block: { paddingTop: scaleVertical(16), paddingBottom: scaleVertical(24) },
  names: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: scaleHorizontal(16),
  },
  name: { flexShrink: 1 },
  facts: { marginTop: scaleHorizontal(5) },
  picture: { alignSelf: 'center', marginTop: scaleVertical(16) },
});
