/*
 * Draws one rent as a card: picture, tariff, car, dates and, where there are any, its documents.
 * It keeps no choice of its own: the caller says which rent is active or opening, and gets the
 * press on the upper part. The documents lie outside that pressed area, so touching them doesn't
 * turn to the rent. Each can go two ways from the same address: shown in OpenLink, or handed to
 * sharePdfBase64.
 */
import { useNavigation } from '@react-navigation/native';
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';

import { getRentDocumentUrl } from '@/api/documents';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { showTariffTitle } from '@/base/tariffs';
import { Touchable } from '@/shared/buttons/Touchable';
import { Card } from '@/shared/cards/Card';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { CollapseBox } from '@/shared/rents/CollapseBox';
import { usePrintDay } from '@/shared/rents/usePrintDay';
import { Badge } from '@/shared/texts/Badge';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getWaitingRentText } from './getWaitingRentText';
import type { DrivingRow } from './loadDrivings';
import { sharePdfBase64 } from './sharePdfBase64';

type DrivingCardProps = {
  /**
   * Picture, model and documents may be missing, and each is then left out. The picture's box
   * stays even when empty, so the texts begin at the same place on every card.
   */
  driving: DrivingRow;
  /** The rent in hand. */
  isActive: boolean;
  /** Its screen is being looked for. */
  isOpening: boolean;
  /**
   * The card never disables the press, neither for the active rent nor while one is opening. The
   * caller has to cope with repeated presses.
   */
  onPress: () => void;
};

/** A rent to turn to, with its documents. */
export function DrivingCard({ driving, isActive, isOpening, onPress }: DrivingCardProps) {
  const navigation = useNavigation();
  const locale = useLocale();
  // Prints the start and the end. A day that comes out empty is filtered away before joining, so
  // the other stands alone without a dangling dash.
  const printDay = usePrintDay();
  // The document's type serves twice: as the file's name here, and as the key of the title when
  // the document is shown instead.
  const { run: save } = useAction((typeDoc: string, url: string) =>
    sharePdfBase64({ path: getRentDocumentUrl(url), fileName: typeDoc }),
  );
  // Shared by tariff, model and dates, so that they change together. The waiting text keeps its
  // own colour.
  const color = isActive ? APP_COLORS.VELMORA_BLUE : APP_COLORS.MAIN_DARK;
  // When this comes out empty, the line below the picture and texts is left out altogether.
  const waitingText = getWaitingRentText(driving, locale);
  // The spinner takes the place of the check mark: an active rent that is opening shows only the
  // spinner. aria-selected carries the same choice to screen readers, for whom the colours say
  // nothing.
  return (
    <Card style={isActive && styles.activeCard}>
      <Touchable aria-selected={isActive} style={styles.rent} onPress={onPress}>
        <View style={styles.row}>
          <View style={styles.picture}>
            {driving.image && (
              <CustomFastImage source={{ uri: getSizedImageUrl(driving.image) }} style={styles.fill} />
            )}
          </View>
          <View style={[styles.fill, styles.texts]}>
            <View style={styles.title}>
              <TextVelmora look="cardTitle" color={color} numberOfLines={1}>
                {showTariffTitle(driving.type_order)}
              </TextVelmora>
              {driving.isAdditionalDriver && (
                <Badge kind="current" locale="additional_driver" style={styles.badge} />
              )}
              <View style={styles.sign}>
                {isOpening && <AppActivityIndicator size="small" color={APP_COLORS.VELMORA_BLUE} />}
                {isActive && !isOpening && <Icon of={Check} size={20} color={APP_COLORS.VELMORA_BLUE} />}
              </View>
            </View>
            <View style={styles.car}>
              {driving.model && (
                <TextVelmora look="secondLine" color={color}>
                  {driving.model}
                </TextVelmora>
              )}
              <VehicleLicense license={driving.license} size={12} />
            </View>
            <TextVelmora look="secondLine" color={color}>
              {[driving.date_start, driving.date_end].map(printDay).filter(Boolean).join(' - ')}
            </TextVelmora>
          </View>
        </View>
        {waitingText && (
          <TextVelmora look="secondLine" font="VelmoraSansTextMedium" color={APP_COLORS.BLUE_SKY}>
            {waitingText}
          </TextVelmora>
        )}
      </Touchable>
      {driving.documents && (
        <View style={[styles.documents, isActive && styles.activeDocuments]}>
          <CollapseBox
            docs={driving.documents}
            onPress={(typeDoc, url) =>
              navigation.navigate('OpenLink', {
                url: getRentDocumentUrl(url),
                title: locale.getLocale(typeDoc),
              })
            }
            onSavePress={(typeDoc, url) => void save(typeDoc, url)}
          />
        </View>
      )}
    </Card>
  );
}

/**
 * The line above the documents has the very pink that fills an active card and would vanish on it,
 * which is why activeDocuments turns it gray. In the title row, the automatic left margin of
 * `sign` takes up the free width and pushes the sign to the right edge, with or without a badge
 * before it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  activeCard: { backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  rent: { gap: scaleHorizontal(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  // The picture has empty margins: the car itself begins at the card's edge.
  picture: { width: scaleHorizontal(108), height: scaleHorizontal(56), marginLeft: scaleHorizontal(-8) },
  texts: { gap: scaleHorizontal(4) },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scaleHorizontal(8) },
  badge: { height: scaleHorizontal(20), paddingHorizontal: scaleHorizontal(8) },
  sign: { marginLeft: 'auto' },
  car: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaleHorizontal(8) },
  // The last row's own height is the card's lower margin.
  documents: {
    marginTop: scaleHorizontal(12),
    marginBottom: scaleHorizontal(-12),
    borderTopWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  activeDocuments: { borderColor: APP_COLORS.VERY_LIGHT_GRAY },
});
