import Pdf from 'react-native-pdf';

import { sha256 } from './digests';
import { files } from './files';
import type { PdfViewProps } from './PdfView.types';

/** Seconds. The terms that a customer agrees to have to be today's. */
const FRESH = 3600;

/** Keeps the document for a while, as a file that ends in ".pdf" in `files.cacheFolder`. */
export function PdfView({ address, style = { flex: 1 }, onShow, onError }: PdfViewProps) {
  const cacheFileName = `${sha256(address)}.pdf`;

  function fail() {
    // What is no document stays in no cache: the next attempt has to ask the server.
    files.remove(`${files.cacheFolder}/${cacheFileName}`).catch(() => undefined);
    onError?.();
  }

  return (
    <Pdf
      source={{ uri: address, cache: true, cacheFileName, expiration: FRESH }}
      style={style}
      // The package trusts anyone unless told otherwise.
      trustAllCerts={false}
      // Whoever shows the document has a spinner.
      renderActivityIndicator={() => <></>}
      onLoadComplete={() => onShow?.()}
      onError={fail}
    />
  );
}
