/*
 * Describes the calls to the user service without sending any of them. The two profile reads name
 * a backend service, while the two deletion calls come with a complete address for the caller to
 * pass on. All take their paths from one table.
 */
import { BACKEND_SERVICES, getAPIHost, HTTP_REQUEST_TYPES } from '@packages/request';
import type { FetchAPIData } from '@packages/request';

/**
 * The paths carry no leading slash, because the deletion calls append them directly to the API
 * host.
 */
export const USER_SERVICE_ENDPOINT = {
  GET_PROFILE: 'client/profile',
  GET_CUSTOMER_PROFILE: 'customer',
  DELETE_USER_ACCOUNT: 'master-user/customer',
  GET_DELETION_TICKETS: 'master-user/customer/tickets',
} as const;

/** A request that the caller sends. It goes to exactly the address in `customAPIHost`. */
export type RequestDescription = {
  /**
   * The endpoint inside this part and the end of `customAPIHost` come from the same constant;
   * change them together.
   */
  fetchAPIData: FetchAPIData;
  customRequestParams: { customAPIHost: string };
};

export const getCustomerProfile = (): FetchAPIData => ({
  endpoint: USER_SERVICE_ENDPOINT.GET_CUSTOMER_PROFILE,
  method: HTTP_REQUEST_TYPES.GET,
  backendService: BACKEND_SERVICES.MASTER_USER,
});

export const getProfile = (): FetchAPIData => ({
  endpoint: USER_SERVICE_ENDPOINT.GET_PROFILE,
  method: HTTP_REQUEST_TYPES.GET,
  backendService: BACKEND_SERVICES.CUSTOMER,
});

/** `verificationCode`: the last four digits of the customer's phone number. */
export const deleteUserAccount = (contactEmail: string, verificationCode: string): RequestDescription => ({
  fetchAPIData: {
    endpoint: USER_SERVICE_ENDPOINT.DELETE_USER_ACCOUNT,
    params: { contactEmail, verificationCode },
    method: HTTP_REQUEST_TYPES.DELETE,
  },
  customRequestParams: { customAPIHost: getAPIHost() + USER_SERVICE_ENDPOINT.DELETE_USER_ACCOUNT },
});

/**
 * The host is read on each call, so a description built earlier keeps the address that held then.
 */
export const getUserDeletionTickets = (): RequestDescription => ({
  fetchAPIData: {
    endpoint: USER_SERVICE_ENDPOINT.GET_DELETION_TICKETS,
    params: null,
    method: HTTP_REQUEST_TYPES.GET,
  },
  customRequestParams: { customAPIHost: getAPIHost() + USER_SERVICE_ENDPOINT.GET_DELETION_TICKETS },
});
