import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { browserPhone } from './browserPhone';
import { staysInPage } from './staysInPage';
import type { WebPageProps } from './WebPage.types';

/**
 * A frame. Addresses and scripts work in pages of our own origin only: the stand-in serves all that need them. Of the
 * server's redirects it knows the first address and the last.
 */
export function WebPage({ address, style = { flex: 1 }, script, onAddress, onShow, onError }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [title, setTitle] = useState(document.title); // for screen readers; pages of other origins hide theirs

  function run(code: string) {
    const page = frame.current?.contentDocument;
    if (page?.body) page.body.append(Object.assign(page.createElement('script'), { textContent: code }));
  }
  useEffect(() => {
    if (script) run(script);
  }, [script]);

  function reportPage() {
    const page = frame.current?.contentDocument;
    // The browser's own page about a failure is hidden from us, as those of other origins are.
    const isMissing = !page && new URL(address, location.href).origin === location.origin;
    if (isMissing || !browserPhone.traits.isOnline) return onError?.();

    setTitle(page?.title || document.title);
    if (page && page.URL !== 'about:blank') {
      onAddress?.(page.URL);
      page.defaultView?.navigation?.addEventListener('navigate', (event) => {
        const { url } = event.destination;
        if (staysInPage(url)) onAddress?.(url);
        else event.preventDefault();
      });
      if (script) run(script);
      const [answer] = page.defaultView?.performance.getEntriesByType('navigation') ?? [];
      const { responseStatus = 200 } = (answer ?? {}) as Partial<PerformanceNavigationTiming>;
      if (responseStatus >= 400) onError?.(responseStatus);
    }
    onShow?.();
  }

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title={title}
        src={address || undefined}
        onLoad={reportPage}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}
