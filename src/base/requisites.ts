/** Numbers of digits: taxpayer number, state registration number, registration reason code. */
export const ORGANIZATION_DOC_LENGTH = { INN: 10, ORGN: 13, KPP: 9 } as const;

/** The same for a sole trader. */
export const PERSONAL_DOC_LENGTH = { INN: 12, ORGN: 15 } as const;

export const BANK_DOC_LENGTH = { BIK: 9, PAYMENT_ACCOUNT: 20, CORRESPONDENT_ACCOUNT: 20 } as const;
