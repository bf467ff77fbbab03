/*
 * Renders whole page layouts inside bordered boxes of fixed height, so that several screens can be
 * compared one below another. Each box holds one layout with sample content in its slots: top,
 * middle and bottom for the plain page, rows for the list, a picture for the message. The buttons
 * and the retry do nothing here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { Card } from '@/shared/cards/Card';
import { Total } from '@/shared/cards/Total';
import { TextField } from '@/shared/fields/TextField';
import { Loading } from '@/shared/Loading';
import { ListPage } from '@/shared/pages/ListPage';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Page } from '@/shared/pages/Page';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_PADDING, scaleHorizontal } from '@packages/scaling';

import { Section } from '../Section';

/**
 * Sample rows for the list page; each string is both the item and the text on its card.
 */
const cars = ['Dorna', 'Pelion', 'Ortiva', 'Marisol', 'Harlow', 'Comfort'];

/** Whole screens, each in a small window. */
export function WholePages() {
  return (
    <>
      <Section title="Page">
        <Window>
          <Page
            title="pin_code_settings"
            why="use_pin_code_text"
            top={<TextField label="phone_number" />}
            bottom={
              <>
                <Total sum={19560} isPaidNow />
                <StepButton locale="continue" />
                <StepButton locale="cancel" kind="out" />
              </>
            }
          >
            <TextVelmora look="text" locale="update_description" />
            <TextField label="email" />
            <TextVelmora look="text" locale="use_pin_code_text" />
          </Page>
        </Window>
      </Section>
      <Section title="ListPage">
        <Window>
          <ListPage
            data={cars}
            renderItem={({ item }) => (
              <Card>
                <TextVelmora look="blockTitle">{item}</TextVelmora>
              </Card>
            )}
            bottom={<StepButton locale="continue" />}
          />
        </Window>
      </Section>
      <Section title="MessagePage">
        <Window>
          <MessagePage
            picture={<HandHoldingPhone />}
            title="technical_troubles"
            why="check_connection"
            bottom={<StepButton locale="refresh" />}
          />
        </Window>
      </Section>
      <Section title="Loading">
        <Window>
          <Loading problem="offline" onRetry={() => undefined} />
        </Window>
      </Section>
    </>
  );
}

/**
 * Gives a page a bounded height to fill. A layout that stretches to its parent would otherwise
 * have no height to take its measure from.
 */
const Window = ({ children }: { children: ReactNode }) => <View style={styles.window}>{children}</View>;

/**
 * The negative margin widens the box by the screen padding on both sides, which undoes a parent's
 * padding of that size. The height uses the horizontal scale, so it follows the width of the
 * screen and not its height.
 */
const styles = StyleSheet.create({
  window: {
    height: scaleHorizontal(560),
    marginHorizontal: -SCREEN_PADDING,
    borderWidth: 1,
    borderColor: APP_COLORS.GREY,
  },
});
