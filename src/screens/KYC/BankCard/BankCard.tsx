/*
 * Shows the chosen bank and takes two account numbers for it. Typing clears the problem of that
 * field, leaving the field checks it, and "continue" checks both before the bank's data and the
 * accounts go on to the contacts. Values and problems live together in one typed form, changed
 * piece by piece.
 */
import { View } from 'react-native';

import type { BankRequisites } from '@/api/organizations';
import { BANK_DOC_LENGTH } from '@/base/requisites';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { RowWithTitleAndData } from '@/shared/fields/RowWithTitleAndData';
import { Page } from '@/shared/pages/Page';
import { RowSeparator } from '@/shared/RowSeparator';
import { useLocale } from '@packages/localisation';

import { RequisiteField } from '../RequisiteField';
import { validateKs, validateRs } from '../requisitesValidators';
import { useTyped } from '../useTyped';

/**
 * The one list of accounts: names, fields and checks all follow from it, in this order.
 */
const validators = { paymentAccount: validateRs, correspondentAccount: validateKs };
type AccountName = keyof typeof validators;
const accountNames = Object.keys(validators) as AccountName[];

/**
 * `problems` holds a message per account; a missing or empty one means that nothing is known to be
 * wrong.
 */
type Form = Pick<BankRequisites, AccountName> & { problems: Partial<Record<AccountName, string>> };

/** The company's accounts with the chosen bank. */
export function BankCard({ navigation, route }: ScreenProps<'BankCard'>) {
  const { getLocale } = useLocale();
  const { company, bank, typed } = route.params;
  // The bank's record may lack a name or a BIK; an empty text then stands in for it.
  const bankName = bank.data.name?.payment ?? '';
  const BIK = bank.data.bic ?? '';
  // The key names company and bank, so accounts typed for one bank are kept apart from those for
  // another. `form` is left with the two numbers alone, ready to be passed on.
  const [{ problems, ...form }, change] = useTyped<Form>(
    typed,
    `bank ${company.taxIdentificationNumber} ${BIK}`,
    () => ({ paymentAccount: '', correspondentAccount: '', problems: {} }),
  );

  /** Tells whether these accounts are right, and says under them what is not. */
  function check(checked: AccountName[]) {
    // A copy, so that checking one account keeps the message of the other: with only
    // `paymentAccount` checked, `correspondentAccount` stays as it was.
    const found = { ...problems };
    for (const name of checked) found[name] = validators[name](form[name], BIK, getLocale).error.message;
    change({ problems: found });
    // Reads `found`, because `problems` still holds the values of this render.
    return checked.every((name) => !found[name]);
  }

  function goOn() {
    // Needed although the button is disabled for known problems: a field that is still being
    // edited has not been checked yet.
    if (!check(accountNames)) return;
    navigation.navigate('ContactsCard', { company, bank: { fromDD: bank, bankName, BIK, ...form }, typed });
  }

  return (
    <Page
      why="check_bank"
      bottom={
        <StepButton
          locale="continue"
          disabled={accountNames.some((name) => !form[name] || problems[name])}
          onPress={goOn}
        />
      }
    >
      <RowSeparator locale="bank_requisites" />
      <View>
        <RowWithTitleAndData title={getLocale('bankName')} text={bankName} />
        <RowWithTitleAndData title={getLocale('BIK')} text={BIK} />
        {accountNames.map((name) => (
          <RequisiteField
            key={name}
            title={name}
            text={form[name]}
            error={problems[name]}
            keyboardType="number-pad"
            maxLength={BANK_DOC_LENGTH.PAYMENT_ACCOUNT}
            onChangeText={(text) => change({ [name]: text, problems: { ...problems, [name]: undefined } })}
            onEndEditing={() => check([name])}
          />
        ))}
      </View>
    </Page>
  );
}
