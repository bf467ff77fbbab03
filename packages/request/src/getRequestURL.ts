/*
 * Builds a request's address, either the caller's own whole or one joined from three parts.
 */
import { getAPIHost } from './getAPIHost';
import { getAPISubDomain } from './getAPISubDomain';
import type { FetchAPIOptions } from './request.types';

export function getRequestURL({ customAPIHost, fetchAPIData, projectId, isCarControl }: FetchAPIOptions) {
  if (customAPIHost) return customAPIHost;
  const { backendService, endpoint } = fetchAPIData;
  // No slash is added between the parts.
  return getAPIHost() + (backendService ?? getAPISubDomain(projectId, isCarControl)) + endpoint;
}
