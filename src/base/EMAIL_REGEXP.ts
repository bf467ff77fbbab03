const plainRun = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const localPart = String.raw`${plainRun}(\.${plainRun})*|"[^"]+"`;
const domain = String.raw`([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}|\[\d{1,3}(\.\d{1,3}){3}\]`;

/** The one e-mail check of the application. */
export const EMAIL_REGEXP = new RegExp(`^(${localPart})@(${domain})$`);
