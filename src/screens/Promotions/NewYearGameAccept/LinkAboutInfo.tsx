import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { DOCUMENTS_PROMOTIONS } from '@/base/documents';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type LinkAboutInfoProps = {
  link: LocaleKey;
  /** Opens the game's rules, otherwise the page of the partner who gives the prizes. */
  isAboutNewYearGame?: boolean;
};

export function LinkAboutInfo({ link, isAboutNewYearGame = false }: LinkAboutInfoProps) {
  const { getLocale } = useLocale();
  const navigation = useNavigation();
  const { titleLocale, url } = isAboutNewYearGame
    ? DOCUMENTS_PROMOTIONS.NEW_YEAR_GAME
    : DOCUMENTS_PROMOTIONS.NEW_YEAR_GAME_PARTNER;
  return (
    <Touchable
      accessibilityRole="link"
      style={styles.link}
      onPress={() => navigation.navigate('OpenLink', { title: getLocale(titleLocale), url })}
    >
      <TextVelmora look="text" font="VelmoraSansTextBold" locale={link} color={APP_COLORS.BLUE_SKY} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: scaleHorizontal(32) } });
