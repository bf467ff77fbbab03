import type { ScreenProps } from '@/base/ScreenProps';

import { DocumentText } from '../DocumentText';

/** A document whose text the screen before hands over. */
export const Doc = ({ route }: ScreenProps<'Doc'>) => <DocumentText text={route.params?.text} />;
