/*
 * Presents one trim of a model as a card: its name, a line of main facts, a grid of parameters
 * with icons, the price and a `Badge`. Nearly each value may be missing, and then its part is left
 * out. A trim with no `availability` is still to come: the card is pale and disabled, and the same
 * missing number makes the badge say so. The press on the card and the one on the link are both
 * handled by the caller.
 */
import type { LucideIcon } from 'lucide-react-native';
import Armchair from 'lucide-react-native/icons/armchair';
import Cog from 'lucide-react-native/icons/cog';
import Fuel from 'lucide-react-native/icons/fuel';
import Joystick from 'lucide-react-native/icons/joystick';
import Spool from 'lucide-react-native/icons/spool';
import SwatchBook from 'lucide-react-native/icons/swatch-book';
import { StyleSheet, View } from 'react-native';

import type { CatalogEngine } from '@/api/catalog';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { modifyNumberWithDelimiters } from '@/base/numbers';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { AboutLink } from './AboutLink';
import { Badge } from './Badge';
import { LINK_WIDTH, OfferCard } from './OfferCard';

/**
 * The two fields are loosened from `CatalogEngine`: `availability` may be absent, which carries a
 * meaning here, and `fuel_type` may be any string. That string goes to `getLocale` as it is, so it
 * must already be a locale key; `CarInfo` goes through `getFuelName` instead.
 */
type ModelConfigurationCardProps = {
  /** Without a number of free cars, it is still to come and can't be chosen. */
  configuration: Omit<CatalogEngine, 'availability' | 'fuel_type'> & {
    availability?: number;
    fuel_type?: string;
  };
  onCardPress: () => void;
  /**
   * The link needs both this handler and an `additionalInfoLink` in the trim.
   */
  onMoreInfoButtonPress?: () => void;
};

/** A trim of a model, and whether it can be had. */
export function ModelConfigurationCard({
  configuration,
  onCardPress,
  onMoreInfoButtonPress,
}: ModelConfigurationCardProps) {
  const { getLocale } = useLocale();
  const { engVol, power, transmission, fuel_type, seat, drivetrain, interiorTrim } = configuration;
  const { min_price, availability, availability_preorder, additionalInfoLink } = configuration;
  // Compared with `undefined`, as 0 means something else: no car is free, yet the card can still
  // be pressed.
  const isToCome = availability === undefined;
  const horsepower = power && `${power}${NBSP}${getLocale('horsepower_abbreviation')}`;
  // Missing values go before the join, so `engVol` '2.0' without power or transmission gives '2.0'
  // with no comma. If nothing is left, the line isn't drawn.
  const facts = [engVol, horsepower, transmission].filter(Boolean);
  // The widths make rows of 41 + 29 + 29 and 41 + 58 per cent, 99 each, so that they wrap after
  // the third parameter. A missing one takes no place, and those after it move up. Spaces in the
  // price become `NBSP`, which keeps a long sum from breaking between its digits.
  return (
    <OfferCard
      link={
        additionalInfoLink &&
        onMoreInfoButtonPress && (
          <AboutLink subject={configuration.engine} style={styles.link} onPress={onMoreInfoButtonPress} />
        )
      }
      disabled={isToCome}
      style={isToCome && styles.toCome}
      onPress={onCardPress}
    >
      <View style={styles.header}>
        <TextVelmora
          font="VelmoraSansHeadMedium"
          size={18}
          lineHeight={24}
          style={additionalInfoLink && styles.besideLink}
        >
          {configuration.engine}
        </TextVelmora>
      </View>
      {facts.length > 0 && (
        <TextVelmora font="VelmoraSansTextBold" size={14} lineHeight={20} style={styles.description}>
          {facts.join(', ')}
        </TextVelmora>
      )}
      <View style={styles.parameters}>
        <Parameter icon={Fuel} width="41%" text={fuel_type && getLocale(fuel_type)} />
        <Parameter
          icon={Armchair}
          width="29%"
          text={seat && `${seat}${NBSP}${getLocale('places').toLowerCase()}`}
        />
        <Parameter icon={Joystick} width="29%" text={transmission} />
        <Parameter icon={Cog} width="41%" text={drivetrain} />
        <Parameter
          icon={interiorTrim === 'Leather' ? SwatchBook : Spool}
          width="58%"
          text={interiorTrim && `${getLocale('interior')} - ${getLocale(interiorTrim.toLowerCase())}`}
        />
      </View>
      <View style={styles.footer}>
        <TextVelmora font="VelmoraSansHeadMedium" size={18} lineHeight={24} style={styles.price}>
          {modifyNumberWithDelimiters(min_price).replaceAll(' ', NBSP)}
          <TextVelmora font="VelmoraSansHeadMedium" size={14}>{`${NBSP}₽`}</TextVelmora>
          <TextVelmora
            font="VelmoraSansTextRegular"
            size={14}
          >{` /${NBSP}${getLocale('a_month')}`}</TextVelmora>
        </TextVelmora>
        <Badge count={availability} preorder={availability_preorder !== 0} innerStyle={styles.badge} />
      </View>
    </OfferCard>
  );
}

type ParameterProps = { icon: LucideIcon; width: `${number}%`; text?: string | number };

/**
 * `Boolean` matters: a bare `text &&` would pass on a 0 or an empty string, and React Native can't
 * render those outside a text component.
 */
const Parameter = ({ icon, width, text }: ParameterProps) =>
  Boolean(text) && (
    <View style={[styles.parameter, { width }]}>
      <Icon of={icon} size={14} />
      <TextVelmora look="secondLine" style={styles.parameterText}>
        {text}
      </TextVelmora>
    </View>
  );

/**
 * `parameterText` fills what the icon leaves of its cell, so long text wraps there instead of
 * spilling into the next parameter. `badge` sets a fixed width and drops the side padding of
 * `Badge`.
 */
const styles = StyleSheet.create({
  toCome: { opacity: 0.5 },
  header: { paddingBottom: scaleHorizontal(12), borderBottomWidth: 1, borderBottomColor: APP_COLORS.BEIGE },
  besideLink: { marginRight: LINK_WIDTH },
  link: { paddingVertical: scaleHorizontal(20) }, // beside the name
  description: { marginTop: scaleHorizontal(12) },
  parameters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scaleHorizontal(4),
    marginTop: scaleHorizontal(8),
  },
  parameter: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(4) },
  parameterText: { flex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleHorizontal(16),
  },
  price: { flexShrink: 1 },
  badge: { width: scaleHorizontal(109), paddingHorizontal: 0 },
});
