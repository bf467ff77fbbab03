import Pdf from 'react-native-pdf';

import type { PdfViewProps } from './PdfView.types';

/** Keeps the loaded document. */
export const PdfView = ({ address, style = { flex: 1 }, onShow, onError }: PdfViewProps) => (
  <Pdf
    source={{ uri: address, cache: true }}
    style={style}
    // The package trusts anyone unless told otherwise.
    trustAllCerts={false}
    // Whoever shows the document has a spinner.
    renderActivityIndicator={() => <></>}
    onLoadComplete={() => onShow?.()}
    onError={() => onError?.()}
  />
);
