/*
 * Asks the service for a document by the code in the route and shows it once it has come. Until
 * then Loading receives everything else that useAnswer returned.
 */
import { getDocument } from '@/api/documents';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { useAnswer } from '@/shared/useAnswer';

import { DocumentText } from '../DocumentText';

/** A document that the service keeps, by its code. */
export function DocAsync({ route }: ScreenProps<'DocAsync'>) {
  const code = route.params?.enum ?? '';
  const { answer: document, ...loading } = useAnswer(() => getDocument({ enum: code }), [code]);

  if (!document) return <Loading {...loading} />;
  return <DocumentText title={document.title} text={document.text} />;
}
