import { View } from 'react-native';

import type { LegalEntityRequisites } from '@/api/organizations';
import { ORGANIZATION_DOC_LENGTH, PERSONAL_DOC_LENGTH } from '@/base/requisites';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { RowWithTitleAndData } from '@/shared/fields/RowWithTitleAndData';
import { Page } from '@/shared/pages/Page';
import { RowSeparator } from '@/shared/RowSeparator';
import { useLocale } from '@packages/localisation';

import { RequisiteField } from '../RequisiteField';
import { useTyped } from '../useTyped';
import { OrganizationFormChoice } from './OrganizationFormChoice';
import { changeOPF, getRequisiteNames, getRequisiteProblem, readRequisites } from './requisites';
import type { RequisiteName } from './requisites';

type Form = {
  requisites: LegalEntityRequisites;
  problems: Partial<Record<RequisiteName, string>>;
  /** What stood here before another form of organisation was chosen: it comes back with the former one. */
  before?: LegalEntityRequisites;
};

/** A company's requisites, to be checked and corrected. */
export function KYCLegalEntityCard({ navigation, route }: ScreenProps<'KYCLegalEntityCard'>) {
  const { getLocale } = useLocale();
  const { company, typed } = route.params;
  const [{ requisites, problems, before }, change] = useTyped<Form>(
    typed,
    `company ${company.data.inn} ${company.data.kpp}`,
    () => ({ requisites: readRequisites(company), problems: {} }),
  );
  const { orgType } = requisites;
  const names = getRequisiteNames(orgType);

  /** Tells whether these fields are right, and says under them what is not. */
  function check(checked: RequisiteName[]) {
    const found = { ...problems };
    for (const name of checked) found[name] = getRequisiteProblem(requisites, name, getLocale);
    change({ problems: found });
    return checked.every((name) => !found[name]);
  }

  function changeForm(newType: LegalEntityRequisites['orgType']) {
    if (before) change({ requisites: before, problems: {}, before: requisites });
    else change({ requisites: changeOPF(requisites, newType), before: requisites });
  }

  function goOn() {
    if (check(names)) navigation.navigate('BankSearch', { company: requisites, typed });
  }

  return (
    <Page
      why="check_data"
      bottom={
        <StepButton
          locale="continue"
          disabled={names.some((name) => !requisites[name] || problems[name])}
          onPress={goOn}
        />
      }
    >
      <RowSeparator locale="legal_entity_requisites" />
      <View>
        <RowWithTitleAndData
          title={getLocale('taxIdentificationNumber')}
          text={requisites.taxIdentificationNumber}
        />
        <OrganizationFormChoice orgType={orgType} onChanged={changeForm} />
        {names.map((name) => (
          <RequisiteField
            key={name}
            {...getFieldProps(name, orgType)}
            text={requisites[name]}
            error={problems[name]}
            onChangeText={(text) =>
              change({
                requisites: { ...requisites, [name]: text },
                problems: { ...problems, [name]: undefined },
              })
            }
            onEndEditing={() => check([name])}
          />
        ))}
      </View>
    </Page>
  );
}

function getFieldProps(name: RequisiteName, orgType: LegalEntityRequisites['orgType']) {
  switch (name) {
    case 'OGRN': {
      const isPerson = orgType === 'Individual';
      return {
        title: isPerson ? 'OGRNIP' : name,
        keyboardType: 'number-pad',
        maxLength: (isPerson ? PERSONAL_DOC_LENGTH : ORGANIZATION_DOC_LENGTH).ORGN,
      } as const;
    }
    case 'KPP':
      return { title: name, maxLength: ORGANIZATION_DOC_LENGTH.KPP, autoCapitalize: 'characters' } as const;
    case 'legalEntityRegistrationDate':
      return { title: name };
    default:
      return { title: name, multiline: true };
  }
}
