import type { BilingualText } from '@/base/BilingualText';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import { logError, logResponseStatus } from '@packages/logger';
import {
  BACKEND_SERVICES,
  fetchAPIContextRef,
  getAPIHost,
  HTTP_REQUEST_TYPES,
  PROJECT_ID,
} from '@packages/request';
import type { FetchOutcome } from '@packages/request';
import { timeLimit } from '@platform/timeLimit';

import { connections } from './connectFetchApi';
import { getAccessToken, sendWithToken } from './getAccessToken';
import { getData } from './getData';
import { isGoodAnswer } from './isGoodAnswer';
import { fetchRequest, sendRequest } from './sendRequest';
import { toPathSegment, toQuery } from './urlParts';

/** @public A car goes by the id of its rent here. "cancell" is the server's word. */
export const TIRE_FITTING_API = {
  GET_SLOTS: (rentId: string, date: ClockTime) =>
    `tirefit/schedule/${toPathSegment(rentId)}${toQuery({ date })}`,
  POST_MAKE: (rentId: string) => `tirefit/schedule/${toPathSegment(rentId)}/make`,
  GET_APPOINTMENTS: (rentId: string) => `tirefit/schedule/${toPathSegment(rentId)}/appointments`,
  POST_CANCELLATION: (ticketId: string | number) => `tirefit/cancellation/${toPathSegment(ticketId)}`,
  POST_CANCEL: (ticketId: string | number) => `tirefit/cancell/${toPathSegment(ticketId)}`,
  POST_FEEDBACK: (ticketId: string | number) => `tirefit/leaveFeedback/${toPathSegment(ticketId)}`,
};

export const TF_TICKET_STATUSES = {
  CREATED: 'CREATED',
  REQUEST_SENDED: 'REQUEST_SENDED',
  RECORD_CONFIRMED: 'RECORD_CONFIRMED',
  REQUEST_CLOSED: 'REQUEST_CLOSED',
  REQUEST_CANCELED: 'REQUEST_CANCELED',
} as const;

export const TF_TICKET_ALERTS = {
  REQUIRED_TIRE_SOLUTION: 'requiredTireSolution',
  CANCELLATION_REQUEST: 'cancellationRequest',
} as const;

/** An hour at which the dealership can take the car. `dealerTz` counts hours from UTC. */
export type TireFittingSlot = { dateTime: InstantText; availability: boolean; dealerTz?: number };

/** The dealership's ticket of an appointment. */
export type TireFittingTicket = {
  id: string | number;
  createdAt?: InstantText;
  /** A `TF_TICKET_STATUSES` value. */
  status: string;
  statusName?: BilingualText;
  metadata?: {
    dealer?: { address?: string; phone?: string; city?: BilingualText; tz?: number };
    /** The time that the customer chose, and the one that the dealership confirmed. */
    preDate?: InstantText;
    actualDate?: InstantText;
    tiresOrderedAt?: InstantText;
    tiresDeliveredAt?: InstantText;
    isReadyForCancel?: boolean;
    /** `type` is a `TF_TICKET_ALERTS` value. */
    alerts?: { type: string }[];
  };
};

export type TireFittingAppointment = { ticket?: TireFittingTicket };

/** `title` is a locale key. `appointment` is absent when the request failed, `null` when there is none. */
export type TireFittingInfo = {
  isEnabled?: boolean;
  title?: string;
  appointment?: TireFittingAppointment | null;
};

/** Marks from 1 to 5. */
export type TireFittingFeedback = {
  text: string;
  comfortRate: number;
  speedRate: number;
  qualityRate: number;
  communicationRate: number;
};

type OnFail = () => void;

const ask = (endpoint: string) =>
  fetchRequest({
    endpoint,
    method: HTTP_REQUEST_TYPES.GET,
    backendService: BACKEND_SERVICES.NEST_CARVESTA,
  });

const getStatus = (outcome: FetchOutcome) =>
  outcome && 'statusCode' in outcome ? outcome.statusCode : undefined;

/** The slots of a day ("2026-03-10"); `null` when the request could not be sent. */
export async function getTirefitSlots(rentId: string, day: ClockTime): Promise<TireFittingSlot[] | null> {
  const tag = '>>> getTirefitSlots';
  try {
    const outcome = await ask(TIRE_FITTING_API.GET_SLOTS(rentId, day));
    logResponseStatus(tag, 'fetchApiGet', getStatus(outcome));
    return getData(outcome) as TireFittingSlot[];
  } catch (failure) {
    logError(tag, 'fetchApiGet error', failure);
    return null;
  }
}

export async function getTirefitAppointments(rentId: string, onFail?: OnFail): Promise<TireFittingInfo> {
  const tag = '>>> getTirefitAppointments';
  try {
    const outcome = await ask(TIRE_FITTING_API.GET_APPOINTMENTS(rentId));
    logResponseStatus(tag, 'fetchApiGet', getStatus(outcome));
    const data = getData(outcome);
    if (!isGoodAnswer(outcome) || !isGoodAnswer(data)) return { isEnabled: false };
    const { isEnabled, title, appointments } = data as TireFittingInfo & {
      appointments?: TireFittingAppointment[];
    };
    return { isEnabled, title, appointment: appointments?.at(-1) ?? null };
  } catch (failure) {
    logError(tag, 'fetchApiGet error', failure);
    onFail?.();
    return { isEnabled: false };
  }
}

/** Asks the dealership to cancel the appointment. */
export const postTirefitCancellation = async (ticketId: string | number, onFail?: OnFail) =>
  Boolean(await change('>>> postTirefitCancellation', TIRE_FITTING_API.POST_CANCELLATION(ticketId), onFail));

/** Closes the application for good. */
export async function postTirefitCancel(ticketId: string | number, onFail?: OnFail): Promise<boolean> {
  const outcome = await change('>>> postTirefitCancel', TIRE_FITTING_API.POST_CANCEL(ticketId), onFail);
  return (getData(outcome) as { success?: boolean } | undefined)?.success === true;
}

/** Gives the answer, or nothing after a refusal or a failure. The body of a good answer may be empty. */
async function change(tag: string, endpoint: string, onFail?: OnFail): Promise<FetchOutcome> {
  try {
    const outcome = await sendRequest({
      endpoint,
      method: HTTP_REQUEST_TYPES.POST,
      backendService: BACKEND_SERVICES.NEST_CARVESTA,
    });
    const status = getStatus(outcome);
    logResponseStatus(tag, 'fetchApiGet', status);
    const isRefused = getData(outcome) !== undefined && !isGoodAnswer(getData(outcome));
    if (status && status >= 200 && status < 300 && !isRefused) return outcome;
    logError(tag, 'fetchApiGet', outcome);
  } catch (failure) {
    logError(tag, 'fetchApiGet error', failure);
  }
  onFail?.();
  return undefined;
}

/** Books a slot by its `dateTime`, "2026-03-10T07:00:00Z". */
export const postTirefitMake = (rentId: string, datetime: InstantText, onFail?: OnFail) =>
  post('>>> postTirefitMake', TIRE_FITTING_API.POST_MAKE(rentId), { datetime }, onFail);

export const postTirefitFeedback = ({
  ticketId,
  feedback,
  onFail,
}: {
  ticketId: string | number;
  feedback: TireFittingFeedback;
  onFail?: OnFail;
}) => post('>>> postTirefitFeedback', TIRE_FITTING_API.POST_FEEDBACK(ticketId), feedback, onFail);

async function post(tag: string, path: string, body: object, onFail?: OnFail): Promise<boolean> {
  try {
    return await postTirefitFetch(path, body);
  } catch (failure) {
    logError(tag, 'fetchApiGet error', failure);
    onFail?.();
    return false;
  }
}

/** @public True when the server has made something (201). Fails when the customer was signed out meanwhile. */
export async function postTirefitFetch(path: string, body: object): Promise<boolean> {
  const token = await getAccessToken();
  const { appVersion, lang, city } = fetchAPIContextRef?.requestParams ?? {};

  try {
    const response = await sendWithToken(token, (validToken) =>
      fetch(getAPIHost() + BACKEND_SERVICES.NEST_CARVESTA + path, {
        method: HTTP_REQUEST_TYPES.POST,
        headers: {
          projectId: PROJECT_ID.VELMORA_CARVESTA,
          Accept: 'application/json',
          'Content-Type': 'application/json',
          Authorization: `Bearer ${validToken}`,
          'x-lang': lang ?? '',
          'x-project': PROJECT_ID.VELMORA_CARVESTA,
          'x-app-version': appVersion ?? '',
          'x-city': city ?? '',
          'x-timezone': String(connections.getUserTimezone()),
        },
        body: JSON.stringify(body),
        signal: timeLimit(),
      }),
    );
    return response.status === 201;
  } catch (failure) {
    logError('>>> postTirefitFetch', 'postTirefitFetch', failure);
    return false;
  }
}
