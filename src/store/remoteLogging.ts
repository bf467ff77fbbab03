const TEN_MINUTES = 600_000;

/** The debug screen's switch. It turns itself off after ten minutes, and with the application. */
export let isRemoteLoggingEnabled: 'true' | 'false' = 'false';

let turningOff: ReturnType<typeof setTimeout> | undefined;

export function _setLoggerInStorage(flag: 'true' | 'false') {
  clearTimeout(turningOff);
  isRemoteLoggingEnabled = flag;
  if (flag === 'true') turningOff = setTimeout(_setLoggerInStorage, TEN_MINUTES, 'false');
}
