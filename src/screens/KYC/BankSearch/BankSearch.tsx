/*
 * Lets the customer look a bank up and passes the picked one on, together with the company and
 * what was typed so far. The search hook holds the number and the pick; the fields and the button
 * both work from it.
 */
import { BANK_DOC_LENGTH } from '@/base/requisites';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';

import { SuggestionSearchFields } from '../SuggestionSearchFields';
import { useSuggestionSearch } from '../useSuggestionSearch';

/** Finds the bank that keeps the company's account. */
export function BankSearch({ navigation, route }: ScreenProps<'BankSearch'>) {
  const { company, typed } = route.params;
  const search = useSuggestionSearch('bank', typed);
  const { picked, number } = search;

  // Going on takes both a number of full length and a picked bank. The second test of `picked` in
  // the handler also assures the types that there is one.
  return (
    <Page
      why="input_bik_text"
      bottom={
        <StepButton
          locale="continue"
          disabled={number.length !== BANK_DOC_LENGTH.BIK || !picked}
          onPress={() => picked && navigation.navigate('BankCard', { company, bank: picked, typed })}
        />
      }
    >
      <SuggestionSearchFields search={search} numberTitle="BIK" numberLength={BANK_DOC_LENGTH.BIK} />
    </Page>
  );
}
