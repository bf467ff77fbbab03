import { createContext } from 'react';

/** Tells the page whether an open dialog covers it. */
export const DialogCoverContext = createContext((_isCovered: boolean) => {});
