import { useRef } from 'react';
import { View } from 'react-native';

import type { WebPageProps } from './WebPage.types';

/** A frame. Addresses and scripts work in pages of our own origin only: the stand-in serves all that need them. */
export function WebPage({
  address,
  style = { flex: 1 },
  script,
  onLoadStart,
  onNavigationStateChange,
  onLoad,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  function reportPage() {
    const page = frame.current?.contentDocument;
    if (page && page.URL !== 'about:blank') {
      onLoadStart?.(page.URL);
      onNavigationStateChange?.(page.URL);
      if (script) page.body.append(Object.assign(page.createElement('script'), { textContent: script }));
    }
    onLoad?.();
  }

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title="page"
        src={address || undefined}
        onLoad={reportPage}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}
