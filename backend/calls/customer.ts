/*
 * Answers the user-service calls from the state of the signed-in account: its profile, obligations
 * and deletion tickets. The DELETE call leaves the account in place and appends a ticket, which
 * the profile then reports as isAccountRemoving and the ticket list returns with a label in both
 * languages. Obligations are worked out anew from rents and debts on each call, so they hold no
 * state of their own.
 */
import { Refusal } from '../Refusal.ts';
import { isoText } from '../world/dates.ts';
import { hasDebts } from '../world/debts.ts';
import { isActive, rentsDrivenBy } from '../world/rents.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

/**
 * Keyed by the ticket's status, so a new status needs its label here before tickets can carry it.
 */
const ticketStatuses = {
  CREATED: { ru: 'В обработке', en: 'In progress' },
  REJECTED: { ru: 'Отклонён', en: 'Rejected' },
};

const isUnderWay = ({ status }: { status: string }) => status === 'CREATED';

/** The maker's user service, which keeps one record for all applications, and the deletion of that record. */
export const customerCalls: Calls = {
  'GET master-user/customer': ({ account }) => ({
    id: String(account.id),
    scoringStatus: null,
    phoneNumber: account.phone,
    email: account.email || null,
    patronymic: account.name.middle,
    fullName: `${account.name.last} ${account.name.first} ${account.name.middle}`,
    firstName: account.name.first,
    lastName: account.name.last,
    avatar: null,
    emailOnVerify: null,
    phoneOnVerify: null,
    isAccountRemoving: account.deletionTickets.some(isUnderWay),
  }),

  'GET master-user/customer/projects': () => ['carvesta', 'zentrik'],

  'GET master-user/customer/obligation-statuses': ({ world, account }) => ({
    activeSessions: account.rents.some(isActive) || hasDebts(account),
    activeDrivings: account.rents.some(isActive),
    additionalDriverData: rentsDrivenBy(world, account).map(({ car }) => ({ license: car.license })),
  }),

  'GET master-user/customer/tickets': ({ account }) =>
    account.deletionTickets.map(({ status, createdAt, email }) => ({
      status,
      statusName: ticketStatuses[status],
      createdAt: isoText(createdAt),
      metadata: { email },
    })),

  'DELETE master-user/customer': ({
    world,
    account,
    params,
  }: CallRequest<{ contactEmail: string; verificationCode: string }>) => {
    // For a phone that ends in 4567 the code must be the text "4567". The check comes before the
    // push, so a wrong code leaves no ticket behind.
    if (params.verificationCode !== account.phone.slice(-4))
      throw new Refusal(400, 'The last digits of the phone number are wrong');
    account.deletionTickets.push({ status: 'CREATED', createdAt: world.now(), email: params.contactEmail });
    return done;
  },
};
