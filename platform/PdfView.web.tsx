import type { PdfViewProps } from './PdfView.types';
import { WebPage } from './WebPage.web';

/** The browser has a viewer of its own. */
export const PdfView = (props: PdfViewProps) => <WebPage {...props} />;
