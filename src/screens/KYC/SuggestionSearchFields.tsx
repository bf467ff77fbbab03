import { View } from 'react-native';

import { ErrorComment } from '@/shared/fields/ErrorComment';
import { SuggestionList } from '@/shared/fields/SuggestionList';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

import { RequisiteField } from './RequisiteField';
import type { useSuggestionSearch } from './useSuggestionSearch';

type SuggestionSearchFieldsProps = {
  search: ReturnType<typeof useSuggestionSearch>;
  numberTitle: LocaleKey;
  numberLength: number;
};

/** The name and the number of a company or a bank. What fits stands under the field that is being typed in. */
export function SuggestionSearchFields({ search, numberTitle, numberLength }: SuggestionSearchFieldsProps) {
  const { getLocale } = useLocale();
  const { source, suggestions, comment, getLines } = search;

  const result = (
    <>
      {comment && <ErrorComment comment={getLocale(comment)} />}
      {suggestions && <SuggestionList suggestions={suggestions} getLines={getLines} onPicked={search.pick} />}
    </>
  );

  return (
    <View>
      <RequisiteField title="name_2" text={search.name} onChangeText={search.changeName} />
      {source === 'name' && result}
      <RequisiteField
        title={numberTitle}
        text={search.number}
        error={search.error}
        keyboardType="number-pad"
        maxLength={numberLength}
        onChangeText={search.changeNumber}
        // Who has suggestions before them leaves the field for one of these.
        onEndEditing={() => !suggestions && !search.picked && search.checkNumber()}
      />
      {source === 'number' && result}
    </View>
  );
}
