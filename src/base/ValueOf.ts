/** Any value of a record: `ValueOf<typeof MODALS>` is the type of a dialog's name. */
export type ValueOf<Members> = Members[keyof Members];
