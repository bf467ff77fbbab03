import Pdf from 'react-native-pdf';

import type { PdfViewProps } from './PdfView.types';

/** Keeps the loaded document. One that cannot be loaded leaves the view empty. */
export const PdfView = ({ address, style = { flex: 1 } }: PdfViewProps) => (
  <Pdf
    source={{ uri: address, cache: true }}
    style={style}
    // The package trusts anyone unless told otherwise.
    trustAllCerts={false}
    onError={() => undefined}
  />
);
