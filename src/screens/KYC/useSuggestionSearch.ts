import { getOrganizationInfo } from '@/api/organizations';
import type { OrganizationInfoSuggestion } from '@/api/organizations';
import { LEGACY_ENTITY_REQUEST_TYPE } from '@/base/accounts';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useLocale } from '@packages/localisation';

import { validateBik, validateInn } from './requisitesValidators';
import type { Typed } from './useTyped';
import { useTyped } from './useTyped';

/** What differs between the two searches. A number shorter than `minLength` fits too many. */
const kinds = {
  company: {
    type: LEGACY_ENTITY_REQUEST_TYPE.ORGANIZATION,
    field: 'inn',
    minLength: 5,
    validate: validateInn,
    notFound: 'company_not_found', // its data can be typed in
  },
  bank: {
    type: LEGACY_ENTITY_REQUEST_TYPE.BANK,
    field: 'bic',
    minLength: 4,
    validate: validateBik,
    notFound: 'suggestions_not_found',
  },
} as const;

type Search = {
  name: string;
  number: string;
  /** What is wrong with the number. */
  error?: string;
  picked?: OrganizationInfoSuggestion;
  /** The field whose text is looked up. */
  source?: 'name' | 'number';
  /** Several have this number: the customer has to pick one. */
  needsChoice?: boolean;
};

/** Finds a company by its name or INN, or a bank by its name or BIK, while the customer types. */
export function useSuggestionSearch(kind: keyof typeof kinds, typed?: Typed) {
  const { getLocale } = useLocale();
  const { type, field, minLength, validate, notFound } = kinds[kind];
  const [search, change] = useTyped<Search>(typed, kind, () => ({ name: '', number: '' }));
  const { number, source, needsChoice } = search;

  const text = source ? search[source].trim() : '';
  const query = source === 'number' && text.length < minLength ? '' : text;
  const { answer, problem, reload } = useAnswer(
    async () => (query ? getOrganizationInfo(type, query) : []),
    [type, query],
  );
  // The last suggestions stay in sight until the next ones come.
  const found = useKept(answer);

  const getNumber = ({ data }: OrganizationInfoSuggestion) => data[field];

  function getComment() {
    const isNumberWrong = source === 'number' && search.error; // which is said there already
    if (!query || isNumberWrong) return undefined;
    if (problem) return problem === 'offline' ? 'no_internet' : 'something_went_wrong';
    return answer?.length === 0 ? notFound : undefined;
  }

  return {
    ...search,
    error: search.error ?? (needsChoice ? getLocale('suggestions_choose') : undefined),
    suggestions: query && found?.length ? found : undefined,
    /** The key of why there are none, or only those of before. */
    comment: getComment(),
    getLines(suggestion: OrganizationInfoSuggestion) {
      const lines = [suggestion.value, getNumber(suggestion)];
      return source === 'number' ? lines.reverse() : lines;
    },
    changeName: (text: string) =>
      change({ name: text, picked: undefined, needsChoice: false, source: 'name' }),
    changeNumber: (text: string) =>
      change({ number: text, picked: undefined, error: undefined, needsChoice: false, source: 'number' }),
    pick: (picked: OrganizationInfoSuggestion) =>
      change({
        picked,
        name: picked.value,
        number: getNumber(picked) ?? '',
        error: undefined,
        needsChoice: false,
        source: undefined,
      }),
    /** Tells whether the number is right, and says so under it when it is not. */
    checkNumber() {
      const { message } = validate(number, getLocale).error;
      if (message) change({ error: message });
      return !message;
    },
    /** Shows what fits the number, and asks to choose. */
    askToChoose() {
      change({ source: 'number', needsChoice: true });
      reload(); // the question for the list may have failed
    },
  };
}
