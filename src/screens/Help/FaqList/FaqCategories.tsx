/*
 * Draws a row for each category of questions in the current language. A press opens FaqQuestions
 * with the category's id, by which that screen finds its questions, and with the title.
 */
import { useNavigation } from '@react-navigation/native';

import { Row } from '@/shared/rows/Row';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

import { getFAQCategories } from '../faq/faqContent';

export function FaqCategories() {
  const { lang } = useLocale();
  const navigation = useNavigation();
  return getFAQCategories(lang).map(({ id, title, img }) => (
    <Row key={id} icon={img} onPress={() => navigation.navigate('FaqQuestions', { title, categoryId: id })}>
      <TextVelmora look="textStrong">{title}</TextVelmora>
    </Row>
  ));
}
