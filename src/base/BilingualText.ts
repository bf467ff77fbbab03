/** A text that the server sends in both languages. */
export type BilingualText = { ru?: string; en?: string };
