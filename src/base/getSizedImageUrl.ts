import { API_CONFIG } from './environment';

/** A server's picture, drawn so many pixels wide when the host is asked to. */
export const getSizedImageUrl = (path: string, size: number | null = null): string =>
  API_CONFIG.API_HOST_IMAGES + path + (size ? `?size=${size}` : '');
