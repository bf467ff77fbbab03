import type { Account, PersonName } from './Account.ts';
import { accountRows, phoneInRow } from './accountRows.ts';
import type { World } from './World.ts';

const names: PersonName[] = [
  { first: 'Анна', last: 'Соколова', middle: 'Сергеевна' },
  { first: 'Илья', last: 'Морозов', middle: 'Андреевич' },
  { first: 'Мария', last: 'Ветрова', middle: 'Павловна' },
  { first: 'Тимур', last: 'Галиев', middle: 'Ринатович' },
  { first: 'Ольга', last: 'Липатова', middle: 'Игоревна' },
  { first: 'Павел', last: 'Руднев', middle: 'Олегович' },
  { first: 'Дарья', last: 'Ким', middle: 'Викторовна' },
];

/** Customers of this operator have a row in the table of accounts, chosen by their last two digits. */
const TABLE_OPERATOR = '+7900';
const NEWCOMER = '03';

const rowOf = (phone: string) =>
  phone.startsWith(TABLE_OPERATOR) && accountRows[phone.slice(-2)] ? phone.slice(-2) : NEWCOMER;

function newAccount(phone: string): Account {
  const id = Number(phone.slice(-7)) + 10_000_000;
  return {
    phone,
    id,
    name: names[id % names.length],
    email: `customer${phone.slice(-2)}@example.com`,
    status: 4,
    verdict: { status: 4 },
    isDeleted: false,
    allowDev: false,
    tokenLife: 3600,
    type: 'person',
    cards: [{ Pan: '220070******4417', bindingId: `card-${id}` }],
    photos: { passport: [], dlicense: [] },
    rents: [],
    fines: [],
    debts: [],
    suspendedDebts: [],
    endBills: [],
    messages: [],
    news: [],
    documentNotices: [],
    banners: [],
    rescoring: {
      scoringStatus: 'scoringPassed',
      scoringRequired: false,
      buttonActive: true,
      documentsExpired: false,
    },
    bonusMileage: {},
    deletionTickets: [],
  };
}

/** Puts the customer into the state that the table of accounts gives the number. */
export function resetAccount(world: World, phone: string) {
  const account = newAccount(phone);
  world.accounts.set(phone, account);
  const firstRentOf = (row: string) => accountOf(world, phoneInRow(account, row)).rents[0];
  accountRows[rowOf(phone)](account, world, firstRentOf);
  return account;
}

/** A number is a customer from the first call on. */
export const accountOf = (world: World, phone: string) =>
  world.accounts.get(phone) ?? resetAccount(world, phone);

/** Stands for whoever has not signed in; nothing done to it lasts. */
export const guestAccount = () => newAccount('+70000000000');
