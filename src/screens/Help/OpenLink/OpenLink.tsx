import { useEffect } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { RemotePage } from '@/shared/pages/RemotePage';
import { logSystemEvent } from '@packages/logger';

import { isPDF } from './isPDF';

/** A page or document of the service, by its address. */
export function OpenLink({ route }: ScreenProps<'OpenLink'>) {
  const { url = '' } = route.params ?? {};
  useEffect(() => logSystemEvent('>>> OpenLink', 'url', url), [url]);

  return <RemotePage address={url} isDocument={isPDF(url)} />;
}
