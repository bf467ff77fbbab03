/*
 * Shows a web page with a script added to it, the last address it reported, and a PDF below. The
 * button changes the page's address, and what the page reports goes straight into the text line.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { PdfView } from '@platform/PdfView';
import { settings } from '@platform/settings';
import { WebPage } from '@platform/WebPage';

import { Section } from '../Section';

const pages = ['agreement', 'privacy'];
/**
 * JSON.stringify turns the text into a quoted JavaScript literal, so its inner double quotes don't
 * end the string early. The page must have an h1, or the script throws.
 */
const script = `document.querySelector('h1').append(', ' + ${JSON.stringify('written by "script"')})`;

/** A page that a script adds to, the address that it reports, and a PDF document. */
export function WebPageSection() {
  // Goes one way: the button sets the second page and nothing sets the first again.
  const [page, setPage] = useState(pages[0]);
  const [reported, setReported] = useState('');
  return (
    <Section title="WebPage, PdfView">
      <WebPage
        style={styles.page}
        address={settings.DOCUMENTS_URL + page}
        script={script}
        onAddress={setReported}
      />
      <TextVelmora size={14}>{`reported: ${reported}`}</TextVelmora>
      <StepButton kind="side" onPress={() => setPage(pages[1])}>
        Another page
      </StepButton>
      <PdfView style={styles.page} address={`${settings.DOCUMENTS_URL}agreement.pdf`} />
    </Section>
  );
}

const styles = StyleSheet.create({ page: { height: 200 } });
