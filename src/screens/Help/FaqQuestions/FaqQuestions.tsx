/*
 * Lists the questions of the category in the route, with the question form as the footer. The form
 * and the items share one way to scroll to it, through the list's ref.
 */
import { useRef } from 'react';
import type { FlatList } from 'react-native';

import type { ScreenProps } from '@/base/ScreenProps';
import { ListPage } from '@/shared/pages/ListPage';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { getQuestionsByCategoryId } from '../faq/faqContent';
import type { FaqEntry } from '../faq/faqContent';
import { FaqQuestionForm } from '../faq/FaqQuestionForm';
import { FaqQuestionsItem } from '../faq/FaqQuestionsItem';
import { scrollToForm } from '../faq/scrollToForm';

/** The questions of one category. */
export function FaqQuestions({ route }: ScreenProps<'FaqQuestions'>) {
  const { lang } = useLocale();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const list = useRef<FlatList<FaqEntry>>(null);
  // An unknown category gives an empty list, and the form still follows it.
  const questions = getQuestionsByCategoryId(lang, route.params.categoryId)?.questions ?? [];
  // Reads the ref when called, not while rendering, because the list isn't attached yet during the
  // first render.
  const showForm = () => scrollToForm(list.current);

  // The first item is told that it is first. The items get the way to the form only for a
  // signed-in customer; others receive undefined.
  return (
    <ListPage
      ref={list}
      data={questions}
      initialNumToRender={questions.length} // the way to the form is known only once all of them are drawn
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <FaqQuestionsItem
          item={item}
          isFirst={index === 0}
          onScrollQuestionForm={isAuthorized ? showForm : undefined}
        />
      )}
      ListFooterComponent={<FaqQuestionForm onFocus={showForm} />}
      contentContainerStyle={{ gap: 0 }}
    />
  );
}
