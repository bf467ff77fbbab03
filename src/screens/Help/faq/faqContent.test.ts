/*
 * Checks the real questions and answers through the functions that the screens use, not through
 * made-up samples. It guards the number and order of the questions in both languages, the fallback
 * to English, and how forgiving and how literal the search is. Since the real texts are under
 * test, adding, removing or moving a question can mean that the numbers here have to change with
 * it.
 */
import { getFAQCategories, getQuestionsByCategoryId, searchQuestions } from './faqContent';

/**
 * Returns bare ids in list order, so two searches can be compared without their texts. The
 * language is Russian unless given.
 */
const find = (text: string, lang = 'ru') =>
  searchQuestions(lang, text).flatMap(({ questions }) => questions.map(({ id }) => id));

// The sizes by category add up to the total: 13 + 24 + 8 + 21 + 18 + 20 + 20 + 4 + 20 = 148. The
// ids must run from 1 to 148 without a gap, which also proves that the numbering goes on from
// group to group. Categories 2 and 7 have questions but are missing from the last list, because
// they have no title.
test.each(['ru', 'en'])('all questions are there in the language "%s"', (lang) => {
  const sizes = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((id) => getQuestionsByCategoryId(lang, id)?.questions.length);
  expect(sizes).toEqual([13, 24, 8, 21, 18, 20, 20, 4, 20]);
  expect(find('', lang)).toEqual(Array.from({ length: 148 }, (_, index) => index + 1));
  expect(getFAQCategories(lang).map(({ id }) => id)).toEqual([1, 3, 4, 5, 6, 8, 9]);
});

// Compares the whole categories, titles and icons included.
test('a phone in a third language reads English', () => {
  expect(getFAQCategories('de')).toEqual(getFAQCategories('en'));
});

// The check for stray letters goes one way, Cyrillic in the English texts, since Russian ones may
// well contain Latin names. Duplicates are looked for within each language.
test('no text is left in the other language, and none twice', () => {
  const read = (lang: string) =>
    searchQuestions(lang, '').flatMap(({ questions }) => questions.map((entry) => entry.question));
  const english = searchQuestions('en', '').flatMap(({ questions }) => questions);
  // "ё" is named separately because it lies outside the range а-я in Unicode.
  expect(english.filter(({ question, answer }) => /[а-яё]/i.test(question + answer))).toEqual([]);
  // A Set drops repeated texts, so a single duplicate would bring its size down to 147.
  for (const questions of [read('ru'), read('en')]) expect(new Set(questions).size).toBe(148);
});

test.each([
  ['letters of any case', 'ОДОМЕТР', 'одометр'],
  ['"е" for "ё"', 'перерасчет', 'перерасчёт'],
  ['an ordinary space for a no-break one', '2 500 км', '2\u00a0500\u00a0км'],
])('%s will do', (_case, typed, written) => {
  expect(find(typed)).toEqual(find(written));
  // Without this, two searches that both find nothing would count as equal and the test would pass
  // for the wrong reason.
  expect(find(typed)).not.toEqual([]);
});

// Searched as a pattern, ".*" would match everything and "(" would throw. It also means that none
// of these texts may occur in the Russian questions or answers: a bracket added there makes this
// test fail.
test.each(['(', '*', '[', '\\', 'одометр?', '.*', '^', '(а+)+$'])('"%s" is a text, not a pattern', (text) => {
  expect(find(text)).toEqual([]);
});

// toMatchObject ignores fields that aren't listed, such as the id and the answer, but arrays must
// have the same length, so exactly one group with one question has to be found.
test('a word that stands only in an answer finds its question, in unlisted groups too', () => {
  expect(searchQuestions('en', 'OGRNIP')).toMatchObject([
    { categoryId: 7, title: null, questions: [{ question: 'Is Vizezad Business open to sole traders?' }] },
  ]);
});
