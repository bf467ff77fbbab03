/*
 * Answers two calls about companies: a search in a fixed table of suggestions, and the change of
 * an account into a company one. The search filters the table by one text and leaves accounts
 * alone. The change writes to the account in place and takes no parameters into account, so the
 * firm found by a search is not stored by it.
 */
import { done, type CallRequest, type Calls } from './Call.ts';

/**
 * The search reads `inn` and `bic`, so these two are typed; the other fields are handed on as they
 * are.
 */
type Suggestion = { value: string; data: { inn?: string; bic?: string; [field: string]: unknown } };

const address = 'г Москва, Пресненская наб, д 10';

const company = (inn: string, kpp: string, ogrn: string, short: string, full: string): Suggestion => ({
  value: `ООО "${short}"`,
  data: {
    inn,
    kpp,
    ogrn,
    name: {
      full_with_opf: `Общество с ограниченной ответственностью "${full}"`,
      short_with_opf: `ООО "${short}"`,
    },
    opf: { full: 'Общество с ограниченной ответственностью' },
    management: { name: 'Орлова Вера Дмитриевна' },
    address: { value: address, unrestricted_value: `123112, ${address}` },
    state: { registration_date: Date.UTC(2012, 4, 17) },
  },
});

/** Made-up firms whose numbers pass the usual checks. Two of them share an INN. */
const suggestions: Record<'organization' | 'bank' | 'address', Suggestion[]> = {
  organization: [
    company('7705123452', '770501001', '1027700123450', 'СЕВЕРНЫЙ ПУТЬ', 'СЕВЕРНЫЙ ПУТЬ'),
    company('7840011226', '784001001', '1037800543219', 'НЕВСКИЙ СВЕТ', 'НЕВСКИЙ СВЕТ'),
    company('7840011226', '784045001', '1037800543219', 'НЕВСКИЙ СВЕТ (ФИЛИАЛ)', 'НЕВСКИЙ СВЕТ'),
    {
      value: 'ИП Тихонов Лев Романович',
      data: {
        inn: '771234567859',
        ogrn: '316774600123454',
        name: {
          full: 'Тихонов Лев Романович',
          full_with_opf: 'Индивидуальный предприниматель Тихонов Лев Романович',
          short_with_opf: 'ИП Тихонов Лев Романович',
        },
        opf: { full: 'Индивидуальный предприниматель' },
        address: { value: address, unrestricted_value: `123112, ${address}` },
        state: { registration_date: Date.UTC(2016, 8, 2) },
      },
    },
  ],
  bank: [
    {
      value: 'БАНК "ГАВАНЬ"',
      data: {
        bic: '044525987',
        name: { payment: 'АО "БАНК ГАВАНЬ" Г. МОСКВА' },
        address: { unrestricted_value: address },
      },
    },
    { value: 'БАНК "ПРИЧАЛ"', data: { bic: '044030654', address: { unrestricted_value: address } } },
  ],
  address: [
    { value: 'г Москва, ул Лесная, д 20', data: { geo_lat: '55.7796', geo_lon: '37.5902' } },
    { value: 'г Москва, Пятницкая ул, д 27', data: { geo_lat: '55.7398', geo_lon: '37.6287' } },
    { value: 'г Санкт-Петербург, Большой пр П.С., д 48', data: { geo_lat: '59.9607', geo_lon: '30.3028' } },
  ],
};

export const organizationCalls: Calls = {
  'organization/getInfo': ({ params }: CallRequest<{ type: keyof typeof suggestions; query: string }>) => {
    const query = params.query.trim().toLowerCase();
    // A part of a text is enough: for banks, "0445" finds the first record and "044" both.
    // Addresses have neither number, which `text?.` passes over, so they are found by `value`
    // alone.
    const fits = ({ value, data }: Suggestion) =>
      [value.toLowerCase(), data.inn, data.bic].some((text) => text?.includes(query));
    // Every text includes the empty one, so without this test a blank query would return the whole
    // list.
    return query ? suggestions[params.type].filter(fits) : [];
  },

  'organization/addOrgInfo': ({ account }) => {
    // Both fields go out with the next `client/profile`; an earlier `org` is replaced as a whole.
    account.type = 'org';
    account.org = { status: 2 };
    return done;
  },
};
