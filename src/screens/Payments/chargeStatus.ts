// Whatever is neither is due.
export const isPayed = (status?: string) => status === 'PAYED';
export const isCancelled = (status?: string) => status === 'CANCEL';
