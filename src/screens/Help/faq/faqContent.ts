/*
 * Turns the raw texts of both languages into numbered groups once, when the module loads, and
 * answers lookups from them. A language code picks one of the two sets; from there the callers get
 * the titled categories, one group by its category, or the groups that match a search. The ids
 * come from a question's position, so the same question has the same id in both languages only
 * while both texts keep the same order. Lookups hand out the shared objects themselves, so callers
 * must not change them.
 */
import type { LucideIcon } from 'lucide-react-native';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import CalendarRange from 'lucide-react-native/icons/calendar-range';
import CarFront from 'lucide-react-native/icons/car-front';
import Headset from 'lucide-react-native/icons/headset';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sun from 'lucide-react-native/icons/sun';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';

import { faqEn } from './faqEn';
import { faqRu } from './faqRu';
import type { FaqTexts } from './FaqTexts';

/**
 * What a list of categories needs; unlike in FaqGroup, the title is always there.
 */
export type FaqCategory = { id: number; title: string; img: LucideIcon };

/**
 * The id is unique within one language across its groups, not just within a category.
 */
export type FaqEntry = { id: number; question: string; answer: string };

/** A group without a title belongs to no category: only the search finds it. */
export type FaqGroup = { categoryId: number; title: string | null; questions: FaqEntry[] };

/**
 * Keyed by category id. Categories 2 and 7 need no icon because they have no title and so never
 * get listed. A category that gains a title needs an entry here as well; the Record type doesn't
 * demand one.
 */
const icons: Record<number, LucideIcon> = {
  1: TriangleAlert,
  3: CarFront,
  4: CalendarRange,
  5: CalendarDays,
  6: Sun,
  8: Headset,
  9: Smartphone,
};

function readGroups(texts: FaqTexts): FaqGroup[] {
  // Declared outside the loops so that the count runs on through the groups. With 13, 24 and 8
  // questions, the first three groups get 1 to 13, 14 to 37 and 38 to 45. A question inserted in
  // the middle therefore shifts the ids of those after it.
  let id = 0;
  // An absent title becomes null here, so later code has one value to check for.
  return texts.map(({ title = null, questions, ...group }) => ({
    ...group,
    title,
    questions: questions.map((entry) => ({ id: ++id, ...entry })),
  }));
}

/**
 * Each language is counted from 1 by its own call, which is what makes the ids of the two agree.
 */
const groups = { ru: readGroups(faqRu), en: readGroups(faqEn) };

/**
 * Only the exact code 'ru' gives Russian; another code, known or not, falls back to English.
 */
const getGroups = (lang: string) => (lang === 'ru' ? groups.ru : groups.en);

/**
 * An empty array makes flatMap drop the entry, so filtering and mapping happen in one pass and the
 * title is known to be a string.
 */
export const getFAQCategories = (lang: string): FaqCategory[] =>
  getGroups(lang).flatMap(({ categoryId, title }) =>
    title ? { id: categoryId, title, img: icons[categoryId] } : [],
  );

/**
 * Finds groups without a title too, for example 2 and 7, and gives undefined for an unknown
 * category.
 */
export const getQuestionsByCategoryId = (lang: string, categoryId: number) =>
  getGroups(lang).find((group) => group.categoryId === categoryId);

/** The groups with what holds the text, in the question or in the answer. */
export function searchQuestions(lang: string, text: string): FaqGroup[] {
  // The typed text and the stored ones go through the same simplification, or they couldn't match.
  // Lower case comes first there, so that a capital "Ё" is caught as well: "ПЕРЕРАСЧЁТ" becomes
  // "перерасчёт" and then "перерасчет".
  const wanted = simplify(text);
  // Each group is copied with a filtered list, which leaves the shared ones whole for the next
  // search. The comparison is a plain substring test, so signs like "*" have no special meaning,
  // and an empty text is contained in everything and returns all groups. Groups left with no
  // questions are dropped, as their length of 0 counts as false.
  return getGroups(lang)
    .map((group) => ({
      ...group,
      questions: group.questions.filter(({ question, answer }) =>
        [question, answer].some((part) => simplify(part).includes(wanted)),
      ),
    }))
    .filter(({ questions }) => questions.length);
}

/** Hardly anybody types "ё", and nobody a no-break space. */
const simplify = (text: string) => text.toLowerCase().replaceAll('ё', 'е').replaceAll('\u00a0', ' ');
