/*
 * Gathers the ways to get help: a round of contacts above, three rows below. The picture calls
 * support and the e-mail is copied, while the rows lead to the accident steps, the help site and
 * the insurer. Presses on the e-mail and the rows are first reported to analytics and then carried
 * out.
 */
import CarFront from 'lucide-react-native/icons/car-front';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, View } from 'react-native';

import {
  CARVESTA_EMAIL,
  CARVESTA_PHONE_NUMBER,
  CARVESTA_WEB_SITE_HELP,
  INSURER_APP_WEB_SITE,
} from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { Touchable } from '@/shared/buttons/Touchable';
import { callSupport } from '@/shared/callSupport';
import { Page } from '@/shared/pages/Page';
import { Row } from '@/shared/rows/Row';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { copyText } from '@platform/copyText';
import { links } from '@platform/links';
import { toast } from '@platform/toast';

import { SupportPhone } from './SupportPhone';

/** How to reach support, and where to read on. */
export function SOS({ navigation }: ScreenProps<'SOS'>) {
  const { getLocale } = useLocale();

  // The toast waits for the copying, so "copied" doesn't appear if that throws. The event is sent
  // before, and counts the press either way.
  async function copyEmail() {
    APP_ANALYTIC_EVENTS.feedback_email();
    await copyText(CARVESTA_EMAIL);
    toast.show(getLocale('copied'));
  }

  // The number is plain text; the call starts from the picture above it, which therefore needs a
  // spoken label of its own.
  return (
    <Page why="sos_problems" contentContainerStyle={styles.page}>
      <View style={styles.contacts}>
        <Touchable
          accessibilityLabel={getLocale('call_to_support')}
          style={styles.phone}
          onPress={callSupport}
        >
          <SupportPhone />
        </Touchable>
        <TextVelmora look="text" locale="operator_help" color={APP_COLORS.TEXT_DARK_GRAY_3} />
        <TextVelmora look="pageTitle">{CARVESTA_PHONE_NUMBER}</TextVelmora>
        <TextVelmora
          look="text"
          color={APP_COLORS.VELMORA_BLUE}
          decoration
          style={styles.email}
          onPress={copyEmail}
        >
          {CARVESTA_EMAIL}
        </TextVelmora>
      </View>
      <View>
        <Row
          icon={CarFront}
          locale="actions_car_accidents"
          isUnderlined
          style={[styles.row, styles.firstRow]}
          onPress={() => {
            // This row stays inside the app, while the two below hand an address to the platform's
            // links.
            APP_ANALYTIC_EVENTS.accident_how();
            navigation.navigate('CarAccidentActions');
          }}
        />
        <Row
          icon={CircleQuestionMark}
          locale="frequently_asked_questions"
          isUnderlined
          style={styles.row}
          onPress={() => {
            APP_ANALYTIC_EVENTS.popular_questions();
            links.open(CARVESTA_WEB_SITE_HELP);
          }}
        />
        <Row
          picture={<View style={styles.noIcon} />}
          locale="report_insured_event"
          isUnderlined
          style={styles.row}
          onPress={() => {
            // The row has no icon, so an empty view takes that place and keeps its text from
            // moving to the left.
            APP_ANALYTIC_EVENTS.claim_insurance();
            links.open(INSURER_APP_WEB_SITE);
          }}
        />
      </View>
    </Page>
  );
}

/**
 * Space between the two groups pushes the contacts up and the rows down, with at least the gap
 * left on a short screen. The e-mail's vertical padding makes it easier to hit. Only the first row
 * adds a line on top, as the rows are underlined and would otherwise have none above them.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'space-between', gap: scaleVertical(16) },
  contacts: { alignItems: 'center', gap: scaleHorizontal(4) },
  phone: { width: scaleHorizontal(136), height: scaleHorizontal(136), marginBottom: scaleVertical(8) },
  email: { paddingVertical: scaleHorizontal(11) },
  row: { minHeight: scaleHorizontal(69) },
  firstRow: { borderTopWidth: 1 },
  noIcon: { width: scaleHorizontal(24) },
});
