import type { LegalEntityRequisites, OrganizationInfoSuggestion } from '@/api/organizations';
import { toDay } from '@/base/days';
import { phoneClock } from '@/base/phoneTime';
import { PERSONAL_DOC_LENGTH } from '@/base/requisites';
import type { GetLocale } from '@packages/localisation';

import { validateKpp, validateOgrn, validateOgrnip } from '../requisitesValidators';

type OrgType = LegalEntityRequisites['orgType'];
export type RequisiteName = Exclude<
  keyof LegalEntityRequisites,
  'fromDD' | 'orgType' | 'taxIdentificationNumber'
>;

/** The form of organisation that has such an INN. */
const getOPF = (inn: string): OrgType => (inn.length === PERSONAL_DOC_LENGTH.INN ? 'Individual' : 'Org');

const blank: Record<RequisiteName, string> = {
  legalEntityType: '',
  legalEntityName: '',
  legalEntityShortName: '',
  OGRN: '',
  KPP: '',
  legalEntityRegistrationDate: '',
  CEOName: '',
  legalEntityAddress: '',
  legalEntityMailAddress: '',
};

/** What the service knows of a company, in the fields of the form. */
export function readRequisites(company: Pick<OrganizationInfoSuggestion, 'data'>): LegalEntityRequisites {
  const { inn = '', name, opf, kpp = '', ogrn = '', management, address, state } = company.data;
  const orgType = getOPF(inn);
  const isPerson = orgType === 'Individual';
  const seat = (isPerson ? address?.unrestricted_value : address?.value) ?? '';
  const registered = state?.registration_date;
  return {
    fromDD: company,
    orgType,
    taxIdentificationNumber: inn,
    legalEntityType: isPerson ? 'Individual' : (opf?.full ?? ''),
    legalEntityName: name?.full_with_opf ?? '',
    legalEntityShortName: name?.short_with_opf ?? '',
    OGRN: ogrn,
    KPP: isPerson ? '0' : kpp,
    legalEntityRegistrationDate: registered ? toDay(phoneClock(registered)) : '',
    CEOName: (isPerson ? name?.full : management?.name) ?? '',
    legalEntityAddress: seat,
    legalEntityMailAddress: seat,
  };
}

/** Of what is known, only the INN fits another form of organisation. */
export const changeOPF = (requisites: LegalEntityRequisites, orgType: OrgType): LegalEntityRequisites => ({
  ...requisites,
  ...blank,
  fromDD: '',
  orgType,
});

/** In the order of the form. */
export const getRequisiteNames = (orgType: OrgType) =>
  (Object.keys(blank) as RequisiteName[]).filter(
    (name) => orgType === 'Org' || (name !== 'legalEntityType' && name !== 'KPP'),
  );

/** What is wrong with a field, as a ready text. */
export function getRequisiteProblem(
  { orgType, ...requisites }: LegalEntityRequisites,
  name: RequisiteName,
  getLocale: GetLocale,
): string | undefined {
  const value = requisites[name];
  if (name === 'KPP') return validateKpp(value, getLocale).error.message;
  if (name === 'OGRN')
    return (orgType === 'Org' ? validateOgrn : validateOgrnip)(value, getLocale).error.message;
  return value ? undefined : getLocale(emptyMessages[name]);
}

const emptyMessages = {
  legalEntityType: 'type_org_empty',
  legalEntityName: 'name_empty',
  legalEntityShortName: 'short_name_empty',
  legalEntityRegistrationDate: 'org_reg_date_empty',
  CEOName: 'ceo_name_empty',
  legalEntityAddress: 'org_address_empty',
  legalEntityMailAddress: 'mail_org_address_empty',
} as const;
