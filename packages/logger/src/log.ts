/*
 * Turns each logging call into one masked JSON record and passes it to the writer of its level.
 * The exported functions differ only in the level and in the payload member they fill;
 * `writeRecord` does the rest. `createLog` queues the text, so a call returns before the record is
 * in the file.
 */
import { createLog } from './createLog';
import type { LogLevel } from './createLog';
import { getFailureText } from './getFailureText';
import { maskSecrets } from './maskSecrets';

type LogPayload = {
  /** What a request sends. */
  parameters?: unknown;
  message?: unknown;
  status?: unknown;
  response?: unknown;
  error?: unknown;
};

/**
 * The method name is masked too, because requests pass their address in its place.
 */
function writeRecord(level: LogLevel, ComponentTag: string, methodName: string, payload: LogPayload) {
  // The readers of the log find the end of a record by its last member.
  const toText = (masked: object) =>
    JSON.stringify({ ComponentTag, methodName: maskSecrets(methodName), ...masked, endLine: '1' }, null, 2);
  // Taken apart because what a request sends is masked with `isRequest`, and everything else
  // without it.
  const { parameters, ...rest } = payload;

  // The fallback is made first: if the payload cannot be turned into text, the record still holds
  // the tag and the method name.
  let text = toText({});
  try {
    text = toText({
      parameters: maskSecrets(parameters, { isRequest: true }),
      ...(maskSecrets(rest) as LogPayload),
    });
  } catch {
    // A payload that holds itself has no text. The work that wanted to log it goes on.
  }
  createLog[level](text);
}

/**
 * This level, like debug and warn, ranks below "error" in `createLog`, which drops its records.
 */
export const logInfo = (ComponentTag: string, methodName: string, message?: unknown) =>
  writeRecord('info', ComponentTag, methodName, { message });

export const logDebug = (ComponentTag: string, methodName: string, message?: unknown) =>
  writeRecord('debug', ComponentTag, methodName, { message });

export const logWarn = (ComponentTag: string, methodName: string, message?: unknown) =>
  writeRecord('warn', ComponentTag, methodName, { message });

export const logError = (ComponentTag: string, methodName: string, error?: unknown) =>
  writeRecord('error', ComponentTag, methodName, { error });

export const logSystemEvent = (ComponentTag: string, methodName: string, message?: unknown) =>
  writeRecord('system_event', ComponentTag, methodName, { message });

export const logRequest = (ComponentTag: string, methodName: string, parameters?: unknown) =>
  writeRecord('request', ComponentTag, methodName, { parameters });

export const logResponseStatus = (ComponentTag: string, methodName: string, status?: unknown) =>
  writeRecord('response_status', ComponentTag, methodName, { status });

export const logResponse = (ComponentTag: string, methodName: string, response?: unknown) =>
  writeRecord('response', ComponentTag, methodName, { response });

/**
 * The message is taken out of the failure first, since an `Error` keeps it in a property that JSON
 * leaves out.
 */
export const logResponseError = (
  ComponentTag: string,
  methodName: string,
  parameters?: unknown,
  error?: unknown,
) => writeRecord('response_error', ComponentTag, methodName, { parameters, error: getFailureText(error) });
