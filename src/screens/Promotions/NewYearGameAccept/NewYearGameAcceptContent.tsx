/*
 * Lays out the static text of the entry page as a column of groups, mixing plain paragraphs, links
 * and sample blocks of the game. The texts come from locale keys, so the order here is the order
 * of reading and the wording lives elsewhere. Paragraphs with a single style go through Text,
 * while sentences with bold words are built from several Part pieces inside one Text, which keeps
 * them flowing as one paragraph. The page holds no state and takes no props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewYearGameInfoBlock } from '@/shared/newYearGame/NewYearGameInfoBlock';
import { NewYearGamePoints } from '@/shared/newYearGame/NewYearGamePoints';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { NewYearGameBanner } from '../NewYearGameBanner';
import { LinkAboutInfo } from './LinkAboutInfo';
import { RateDescription } from './RateDescription';

/** The rules of the game, with examples of what a player will see. */
export const NewYearGameAcceptContent = () => (
  <>
    <View style={styles.group}>
      <Text locale="promotion_about_text_1" />
      <LinkAboutInfo link="promotion_about_text_2" />
    </View>
    <NewYearGameBanner />
    <View style={styles.group}>
      <Title locale="new_year_2021_condition_2" />
      <Text locale="promotion_about_text_3" />
    </View>
    <View style={styles.group}>
      <Title locale="promotion_about_nuances" />
      <Text locale="promotion_about_nuances_text_1" />
      <Text locale="promotion_about_nuances_text_2" />
      <Text locale="promotion_about_nuances_text_3" />
      <LinkAboutInfo link="promotion_about_rules" isAboutNewYearGame />
    </View>
    <View style={styles.group}>
      <NewYearGameInfoBlock selectedCount={7} showInformation />
      <Text>
        <Part locale="promotion_about_rules_text_1" />
        <Part isBold locale="promotion_about_rules_text_2" />
        <Part locale="promotion_about_rules_text_3" />
        <Part isBold locale="promotion_about_rules_text_4" />.
      </Text>
      <RateDescription />
    </View>
    <View style={styles.group}>
      <Text locale="promotion_about_assessment" />
      <View>
        <Text locale="promotion_about_assessment_text_1" />
        <Text locale="promotion_about_assessment_text_2" />
        <Text locale="promotion_about_assessment_text_3" />
        <Text locale="promotion_about_assessment_text_4" />
      </View>
      <Text>
        <Part locale="promotion_about_assessment_text_5" />
        <Part isBold locale="promotion_about_assessment_text_6" />
        <Part locale="promotion_about_assessment_text_7" />
      </Text>
      <NewYearGameInfoBlock selectedCount={4} crossOut />
      <Text locale="promotion_about_repeat_text_1" />
    </View>
    <View style={styles.group}>
      <Text locale="promotion_about_repeat_text_2" />
      <NewYearGamePoints />
      <Text locale="promotion_about_repeat_text_3" />
    </View>
  </>
);

/**
 * Shared by both helpers, with both fields optional: a paragraph gets either a locale key or
 * nested pieces.
 */
type TextProps = { locale?: LocaleKey; children?: ReactNode };

/**
 * Takes the key only; children given to a title would compile but not be shown.
 */
const Title = ({ locale }: TextProps) => <TextVelmora look="blockTitle" locale={locale} />;
/**
 * With a key it is a whole paragraph; without one it is the frame around pieces, as in the
 * sentence about the rules, where two of four pieces are bold and a full stop follows the last.
 */
const Text = ({ locale, children }: TextProps) => (
  <TextVelmora look="text" locale={locale}>
    {children}
  </TextVelmora>
);

/** A piece of a sentence: blanks at its ends count. */
function Part({ locale, isBold }: { locale: LocaleKey; isBold?: boolean }) {
  // The string is fetched here and handed over as a child instead of passing the key on.
  // Neighbouring pieces have no separator of their own, so the blanks between words must come from
  // the translations.
  const { getLocale } = useLocale();
  return (
    <TextVelmora look="text" font={isBold ? 'VelmoraSansTextBold' : undefined}>
      {getLocale(locale)}
    </TextVelmora>
  );
}

/**
 * Spaces the blocks inside a group only.
 */
const styles = StyleSheet.create({ group: { gap: scaleHorizontal(12) } });
