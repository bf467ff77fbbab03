import type { GetLocale } from '@packages/localisation';

import { changeOPF, getRequisiteNames, getRequisiteProblem, readRequisites } from './requisites';

const trader = {
  value: 'ИП Тихонов',
  data: {
    inn: '771234567859',
    ogrn: '316774600123454',
    name: { full: 'Тихонов Лев', full_with_opf: 'Индивидуальный предприниматель Тихонов Лев' },
    address: { value: 'г Москва', unrestricted_value: '123112, г Москва' },
    state: { registration_date: new Date(2016, 8, 2, 12).getTime() },
  },
};

test('an INN of 12 digits belongs to a sole trader', () => {
  expect(readRequisites(trader)).toEqual({
    fromDD: trader,
    orgType: 'Individual',
    taxIdentificationNumber: '771234567859',
    legalEntityType: 'Individual',
    legalEntityName: 'Индивидуальный предприниматель Тихонов Лев',
    legalEntityShortName: '',
    OGRN: '316774600123454',
    KPP: '0',
    legalEntityRegistrationDate: '2016-09-02',
    CEOName: 'Тихонов Лев',
    legalEntityAddress: '123112, г Москва',
    legalEntityMailAddress: '123112, г Москва',
  });
});

test('another form of organisation keeps the INN alone, and has rules of its own', () => {
  const changed = changeOPF(readRequisites(trader), 'Org');
  const filled = Object.entries(changed).filter(([, value]) => value);
  expect(Object.fromEntries(filled)).toEqual({ orgType: 'Org', taxIdentificationNumber: '771234567859' });

  const getKey = ((key: string) => key) as GetLocale;
  const typed = { ...changed, OGRN: trader.data.ogrn };
  expect(getRequisiteNames('Org').map((name) => getRequisiteProblem(typed, name, getKey))).toEqual([
    'type_org_empty',
    'name_empty',
    'short_name_empty',
    'ogrn_length_not_equal',
    'kpp_empty',
    'org_reg_date_empty',
    'ceo_name_empty',
    'org_address_empty',
    'mail_org_address_empty',
  ]);
});
