/*
 * Shows one colour of a car as a card: the name of the body colour, its picture, the interior
 * beside it, the price and a `Badge`. Colour names are turned into locale keys by `toSneakCase`
 * and translated before use. The card has two separate presses, one on the card to choose the
 * colour and one on `PhotoLink` to see photos; both are left to the caller. `Interior` appears
 * only when an interior name is given, and the picture of the body then gets less room.
 */
import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, View } from 'react-native';

import type { CatalogColor } from '@/api/catalog';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { toSneakCase } from '@/base/toSneakCase';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { IMAGE_WIDTH_MODEL, scaleHorizontal } from '@packages/scaling';

import { Badge } from './Badge';
import { LINK_WIDTH, OfferCard } from './OfferCard';
import { SaleMark } from './SaleMark';

type ModelColorCardProps = {
  /**
   * `sale` isn't part of `CatalogColor`; when set, it adds `SaleMark`.
   */
  modelColor: CatalogColor & { sale?: boolean };
  /** Its price is the lowest of several. */
  isFrom?: boolean;
  onCardPress: () => void;
  onCarPhotoButtonPress: () => void;
  /**
   * Marks the photo link as busy while its page is being fetched.
   */
  isPhotoPending?: boolean;
};

/** A car in one of its colours, and whether it can be had. */
export function ModelColorCard({
  modelColor,
  isFrom = false,
  onCardPress,
  onCarPhotoButtonPress,
  isPhotoPending,
}: ModelColorCardProps) {
  const { getLocale } = useLocale();
  const { color, image, interiorName, min_price, availability, availability_preorder } = modelColor;
  // An empty colour name is passed over, so `getLocale` isn't asked for an empty key.
  const bodyColor = color && getLocale(toSneakCase(color));
  const interiorColor = interiorName && getLocale(toSneakCase(interiorName));
  // The body picture is positioned absolutely and gives its parent no height, so `minHeight` has
  // to: 80 beside an interior, 120 alone, both scaled. `Interior` takes its `name` after the
  // spread, already translated. The badge offers a pre-order unless `availability_preorder` is
  // exactly 0.
  return (
    <OfferCard
      link={
        <PhotoLink
          subject={[bodyColor, interiorColor].filter(Boolean).join(', ')}
          isPending={isPhotoPending}
          onPress={onCarPhotoButtonPress}
        />
      }
      style={styles.card}
      onPress={onCardPress}
    >
      <View style={styles.title}>
        <TextVelmora look="label" locale="body" color={CAPTION} />
        <TextVelmora look="secondLine" font="VelmoraSansTextMedium">
          {bodyColor}
        </TextVelmora>
      </View>
      <View style={styles.pictures}>
        <View style={[styles.body, { minHeight: scaleHorizontal(interiorName ? 80 : 120) }]}>
          {image && (
            <CustomFastImage
              source={{ uri: getSizedImageUrl(image, IMAGE_WIDTH_MODEL) }}
              style={styles.bodyPicture}
            />
          )}
        </View>
        {interiorColor && <Interior {...modelColor} name={interiorColor} />}
      </View>
      {modelColor.sale && <SaleMark style={styles.sale} />}
      <View style={styles.footer}>
        <TextVelmora font="VelmoraSansHeadMedium" size={21} lineHeight={26} style={styles.price}>
          {isFrom && (
            <TextVelmora font="VelmoraSansHeadRegular" size={14}>{`${getLocale('from')}${NBSP}`}</TextVelmora>
          )}
          {printPrice(min_price)}
          <TextVelmora font="VelmoraSansHeadRegular" size={isFrom ? 14 : 21}>
            {` /${NBSP}${getLocale('a_month')}`}
          </TextVelmora>
        </TextVelmora>
        <Badge count={availability} preorder={availability_preorder !== 0} innerStyle={styles.badge} />
      </View>
    </OfferCard>
  );
}

type PhotoLinkProps = { subject: string; isPending?: boolean; onPress: () => void };

/**
 * The spoken label adds the colours to the word for photo, since the visible text is the same on
 * each card and wouldn't tell the links apart.
 */
function PhotoLink({ subject, isPending, onPress }: PhotoLinkProps) {
  const { getLocale } = useLocale();
  return (
    <Touchable
      accessibilityRole="link"
      aria-busy={isPending}
      accessibilityLabel={`${getLocale('photo')}: ${subject}`}
      style={styles.link}
      onPress={onPress}
    >
      <Icon of={Camera} size={15} color={APP_COLORS.VELMORA_BLUE} isPending={isPending} />
      <TextVelmora look="text" locale="photo" color={APP_COLORS.VELMORA_BLUE} decoration />
    </Touchable>
  );
}

type InteriorProps = Pick<CatalogColor, 'interiorColorHex' | 'interiorSquareImage'> & { name: string };

/**
 * A hex colour wins over the square picture; with neither, the caption stands without a swatch.
 * Upper-casing lets '#ffffff' match as well, so a white swatch gets its thin border and can be
 * seen on a light card.
 */
function Interior({ name, interiorColorHex, interiorSquareImage }: InteriorProps) {
  return (
    <View style={styles.interior}>
      <View style={styles.swatchRow}>
        {interiorColorHex ? (
          <View
            style={[
              styles.swatch,
              { backgroundColor: interiorColorHex },
              interiorColorHex.toUpperCase() === '#FFFFFF' && styles.whiteSwatch,
            ]}
          />
        ) : (
          interiorSquareImage && (
            <CustomFastImage
              source={{ uri: getSizedImageUrl(interiorSquareImage, 40) }}
              style={styles.swatch}
            />
          )
        )}
        <TextVelmora look="label" locale="interior" color={CAPTION} />
      </View>
      <TextVelmora look="secondLine" numberOfLines={3}>
        {name}
      </TextVelmora>
    </View>
  );
}

const CAPTION = '#ADADAD';
/**
 * Has to stand above `styles`, which reads it as soon as the module loads. `CAPTION` is read only
 * when a card renders.
 */
const LINE = '#E5ECEF';

/**
 * `body` and `interior` share the row 3 to 1.5, so the car gets two thirds of it. `title` keeps
 * clear of the link by `LINK_WIDTH`. `badge` reaches `Badge` as `innerStyle` and overrides its
 * padding: with a fixed width, the pills line up from card to card whatever they say.
 */
const styles = StyleSheet.create({
  card: { boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)' },
  title: { gap: scaleHorizontal(4), marginRight: LINK_WIDTH },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(4),
    padding: scaleHorizontal(16),
  },
  pictures: { flexDirection: 'row', marginVertical: scaleHorizontal(8) },
  body: { flex: 3 },
  // Its frame has empty margins.
  bodyPicture: {
    position: 'absolute',
    top: 0,
    right: scaleHorizontal(-12),
    bottom: 0,
    left: scaleHorizontal(-20),
  },
  interior: {
    flex: 1.5,
    justifyContent: 'center',
    gap: scaleHorizontal(4),
    paddingLeft: scaleHorizontal(12),
    borderLeftWidth: 1,
    borderLeftColor: LINE,
  },
  swatchRow: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  swatch: { width: scaleHorizontal(18), height: scaleHorizontal(18), borderRadius: scaleHorizontal(3) },
  whiteSwatch: { borderWidth: StyleSheet.hairlineWidth, borderColor: LINE },
  sale: { top: scaleHorizontal(52), right: scaleHorizontal(16) }, // under the link
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { flexShrink: 1 },
  badge: { width: scaleHorizontal(111), paddingHorizontal: 0 },
});
