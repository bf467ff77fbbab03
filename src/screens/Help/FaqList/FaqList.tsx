/*
 * Shows a search field over one list that has two faces: found questions while there is a search,
 * categories and the question form while there is none. What is typed and what is searched are
 * separate states, and a timer copies the first to the second once typing pauses.
 */
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { FlatList } from 'react-native';

import { TextField } from '@/shared/fields/TextField';
import { layoutAnimationConfigDefault } from '@/shared/layoutAnimations';
import { EmptyList } from '@/shared/pages/EmptyList';
import { ListPage } from '@/shared/pages/ListPage';
import { useLocale } from '@packages/localisation';
import { animateNextLayout } from '@platform/animateNextLayout';

import { searchQuestions } from '../faq/faqContent';
import type { FaqEntry } from '../faq/faqContent';
import { FaqQuestionForm } from '../faq/FaqQuestionForm';
import { FaqQuestionsItem } from '../faq/FaqQuestionsItem';
import { scrollToForm } from '../faq/scrollToForm';
import { FaqCategories } from './FaqCategories';

const PAUSE_IN_TYPING = 200;

/** The categories of questions, or what a search finds in all of them. */
export function FaqList() {
  const { getLocale, lang } = useLocale();
  const list = useRef<FlatList<FaqEntry>>(null);
  const [text, setText] = useState('');
  const [searchValue, setSearchValue] = useState('');

  // Each key press clears the previous timer. Typed at 0 and 100 ms, two letters cause one search,
  // at 300 ms. Going back to the searched text within the pause causes none, because the old timer
  // is cleared and the texts are equal.
  useEffect(() => {
    if (text === searchValue) return;
    const timer = setTimeout(() => {
      // Scrolling and preparing the animation come before the state changes: the new results start
      // at the top, and the animation applies to the layout that this change brings.
      list.current?.scrollToOffset({ offset: 0, animated: false });
      animateNextLayout(layoutAnimationConfigDefault);
      setSearchValue(text);
    }, PAUSE_IN_TYPING);
    return () => clearTimeout(timer);
  }, [text, searchValue]);

  // Without a search the data is empty on purpose, so the list falls back to its empty component,
  // which holds the categories and the form. With a search the groups found are flattened into one
  // list, so question ids have to be unique across categories.
  return (
    <ListPage
      ref={list}
      top={
        <TextField
          icon={Search}
          accessibilityLabel={getLocale('faq_input_default')}
          placeholder={getLocale('faq_input_default')}
          value={text}
          autoCorrect={false}
          returnKeyType="search"
          onChangeText={setText}
        />
      }
      data={searchValue ? searchQuestions(lang, searchValue).flatMap(({ questions }) => questions) : []}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <FaqQuestionsItem item={item} />}
      ListEmptyComponent={
        searchValue ? (
          <EmptyList locale="faq_nothing_found" />
        ) : (
          <View>
            <FaqCategories />
            <FaqQuestionForm onFocus={() => scrollToForm(list.current)} />
          </View>
        )
      }
      contentContainerStyle={{ gap: 0, paddingTop: 0 }}
    />
  );
}
