import type { FlatList } from 'react-native';

import type { FaqEntry } from './faqContent';

/** To the end of a list, as its own `scrollToEnd` leaves out the space below the form. */
export const scrollToForm = (list: FlatList<FaqEntry> | null) => list?.getScrollResponder()?.scrollToEnd();
