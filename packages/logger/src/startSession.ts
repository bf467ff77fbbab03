/*
 * Starts the clean-up without waiting for it and writes one record about the device.
 */
import { device } from '@platform/device';

import { createLog } from './createLog';
import { wipeOldLogs } from './wipeOldLogs';

/** Begins the session's log: old logs go, the device introduces itself. */
export function startSession() {
  wipeOldLogs();
  const { appName, appVersion, buildNumber, manufacturer, brand, model, systemVersion } = device;
  const record = {
    LOG_TAG: 'LogConfig',
    methodName: 'loggerInit',
    session_OS: device.platform,
    device: JSON.stringify(
      { appName, appVersion, buildNumber, manufacturer, brand, model, systemVersion },
      null,
      2,
    ),
    endLine: '1',
  };
  // endLine has to stay the last member and the indent has to stay 2, since splitLogToLines cuts
  // the file at exactly that text.
  createLog.system_event(JSON.stringify(record, null, 2));
}
