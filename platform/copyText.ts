import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard. */
export const copyText = async (text: string) => void (await setStringAsync(text));
