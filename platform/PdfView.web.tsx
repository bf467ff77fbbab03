import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import type { PdfViewProps } from './PdfView.types';
import { WebPage } from './WebPage.web';

/** Most browsers have a viewer of their own. Headless ones, and some on phones, can only save the file. */
export const PdfView = (props: PdfViewProps) =>
  navigator.pdfViewerEnabled === false ? <FileLink {...props} /> : <WebPage {...props} />;

function FileLink({ address, style = { flex: 1 }, onShow }: PdfViewProps) {
  const reportShown = useEffectEvent(() => onShow?.());
  useEffect(() => reportShown(), []);
  return (
    <View style={[style, { alignItems: 'center', justifyContent: 'center' }]}>
      <a
        href={address}
        target="_blank"
        rel="noreferrer"
        style={{ font: '16px sans-serif', color: '#00AAD2' }}
      >
        {new URL(address, location.href).pathname.split('/').at(-1)}
      </a>
    </View>
  );
}
