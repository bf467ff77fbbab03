import { files } from '@platform/files';

/** The start of this session, in milliseconds. It names the session's file. */
export const currentTime = Date.now();

export const LOG_DIRECTORY = `${files.documentsFolder}/Logs`;
export const LOG_FILE_NAME = `Log_${currentTime}`;
export const CURRENT_LOG_FILE_PATH = `${LOG_DIRECTORY}/${LOG_FILE_NAME}.txt`;
export const TEMP_LOGS_DIRECTORY = `${files.documentsFolder}/TEMP/`;
export const TEMP_LOGS_FILE = `${TEMP_LOGS_DIRECTORY}${LOG_FILE_NAME}.txt`;
export const DOWNLOADS_LOGS_DIRECTORY = `${files.downloadsFolder}/Logs`;

/** The start of the session that wrote the file; 0 for a file of other making. */
export const getSessionStart = (fileName: string) => Number(fileName.replace(/\D/g, ''));

/** "Thu, 17 Dec 2026 16:53:36 GMT" */
export const toHttpDate = (time: number) => new Date(time).toUTCString();
