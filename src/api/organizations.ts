import type { LEGACY_ENTITY_REQUEST_TYPE } from '@/base/accounts';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import type { ValueOf } from '@/base/ValueOf';

import { fetchApi, sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { isGoodAnswer } from './isGoodAnswer';
import { withNulls } from './normalise';
import { toFetchAPIData } from './sendRequest';

/** A company, a bank or an address that fits what was typed. It goes back to the backend whole. */
export type OrganizationInfoSuggestion = {
  value: string;
  data: {
    inn?: string;
    kpp?: string;
    ogrn?: string;
    name?: { full_with_opf?: string; short_with_opf?: string; full?: string; payment?: string };
    /** The legal form. */
    opf?: { full?: string };
    /** The head. */
    management?: { name?: string };
    address?: { value?: string; unrestricted_value?: string };
    state?: { registration_date?: number | InstantText };
    bic?: string;
    geo_lat?: number | string;
    geo_lon?: number | string;
  };
};

/** People type their home address and their INN here. */
export async function getOrganizationInfo(type: ValueOf<typeof LEGACY_ENTITY_REQUEST_TYPE>, query: string) {
  const suggestions = await fetchApiList<OrganizationInfoSuggestion>({
    ...toFetchAPIData({ method: 'organization/getInfo', type, query }),
    isPrivate: true,
  });
  // One without details can't be chosen.
  return isGoodAnswer(suggestions) ? suggestions.filter(({ data }) => data) : suggestions;
}

export type LegalEntityRequisites = {
  /** The chosen company, or a record of its INN alone. An empty text once another form was chosen for it. */
  fromDD: Partial<OrganizationInfoSuggestion> | '';
  orgType: 'Org' | 'Individual';
  taxIdentificationNumber: string;
  legalEntityType: string;
  legalEntityName: string;
  legalEntityShortName: string;
  OGRN: string;
  /** "0" for an entrepreneur. */
  KPP: string;
  /** "2020-03-10" */
  legalEntityRegistrationDate: ClockTime;
  CEOName: string;
  legalEntityAddress: string;
  legalEntityMailAddress: string;
};

export type BankRequisites = {
  fromDD: OrganizationInfoSuggestion;
  bankName: string;
  BIK: string;
  paymentAccount: string;
  correspondentAccount: string;
};

export type CompanyApplication = LegalEntityRequisites & {
  bank: BankRequisites;
  contactPerson: { fio: string; phone: string; email: string };
};

export const addOrgInfo = (application: CompanyApplication) =>
  sendApi<{ status?: string }>({ method: 'organization/addOrgInfo', ...withNulls(application) });

/** @public No screen asks for it. */
export const checkAccessOrgCatalogue = () => fetchApi({ method: 'organization1/catalogIsAvailable' });
