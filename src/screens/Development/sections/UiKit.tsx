/*
 * Shows the components of the ui-kit package in their variants: flat and pay buttons with their
 * disabled forms, the pressable wrappers, a car card, information rows and a cached picture.
 * Labels pass through a small helper that turns a locale key into a string that is never missing.
 * None of the buttons gets a press handler, so they show looks and press effects but start
 * nothing. One picture path feeds both the car card and the cached image, by different routes.
 */
import Fuel from 'lucide-react-native/icons/fuel';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { APP_COLORS, APP_FONTS, generateImageUri } from '@packages/ui-kit';
import { ButtonNeomorph } from '@packages/ui-kit/ButtonNeomorph';
import { CarCard } from '@packages/ui-kit/CarCard';
import { DefaultButton } from '@packages/ui-kit/DefaultButton';
import { ImageCashed } from '@packages/ui-kit/ImageCashed';
import { LinkButton } from '@packages/ui-kit/LinkButton';
import { OutlineButton } from '@packages/ui-kit/OutlineButton';
import { PayButton } from '@packages/ui-kit/PayButton';
import { PressableWithScaleEffect } from '@packages/ui-kit/PressableWithScaleEffect';
import { RegularText } from '@packages/ui-kit/RegularText';
import { RowInformation } from '@packages/ui-kit/RowInformation';
import { TestButton } from '@packages/ui-kit/TestButton';

import { Section } from '../Section';

export function UiKit() {
  const { getLocale } = useLocale();
  // Falls back to an empty string when the lookup gives null or undefined. Without it, the stock
  // line, built as 3 plus a word, would read "3 undefined" for such a key.
  const text = (key: string) => getLocale(key) ?? '';
  return (
    <>
      <Section title="Flat buttons">
        <DefaultButton title={text('update_app_now')} />
        <DefaultButton title={text('update_app_now')} disabled />
        <OutlineButton title={text('update_app_later')} />
        <OutlineButton title={text('update_app_later')} disabled />
        <LinkButton title={text('more_conditions')} />
        <LinkButton title={text('more_conditions')} disabled />
        <PayButton title={text('pay')} rightText="32 900 ₽" />
        <PayButton title={text('pay')} leftText="Vizezad" rightText="32 900 ₽" black />
        <PayButton title={text('pay')} rightText="32 900 ₽" disabled />
      </Section>
      <Section title="Other buttons">
        <View style={styles.row}>
          <ButtonNeomorph accessibilityLabel="ButtonNeomorph" containerStyle={styles.round}>
            <Fuel size={24} />
          </ButtonNeomorph>
          <PressableWithScaleEffect style={styles.tile}>
            <RegularText>PressableWithScaleEffect</RegularText>
          </PressableWithScaleEffect>
        </View>
        <TestButton>TestButton</TestButton>
      </Section>
      <Section title="CarCard">
        <View style={styles.backdrop}>
          <CarCard
            name="Velmora Pelion"
            carDescription={text('available_by_subscription')}
            carCountText={`3 ${text('in_stock')}`}
            carImage={{ uri: generateImageUri(CAR, 1) }}
            price="32 900 ₽"
            linkText={text('read_more_about_the_car')}
          />
        </View>
      </Section>
      <Section title="Texts and pictures">
        <RowInformation
          image="/cars/pelion/oxford_blue/side.png"
          title={text('insurance_title')}
          text={text('insurance_description')}
          titleStyle={{ fontSize: 16 }}
        />
        <RowInformation title={text('insurance_title')} text={text('insurance_description')} />
        <RegularText
          fontFamily={APP_FONTS.VELMORA_SANS_HEAD_BOLD}
          fontSizeScaled={20}
          lineHeightScaled={24}
          isUnderlined
        >
          {text('available_by_subscription')}
        </RegularText>
        <ImageCashed source={CAR} resizeMode="contain" style={styles.picture} />
      </Section>
    </>
  );
}

/**
 * Read while rendering, so it may stand below the component. The car card gets it through
 * generateImageUri, while ImageCashed takes the bare path.
 */
const CAR = '/cars/pelion/oxford_blue/threeQuarter.png';

/**
 * The round button has a radius of 28, half of its side of 56, which makes it a circle; change
 * them together. In the backdrop, the negative margin and the padding are equal and cancel out:
 * the grey area reaches 20 scaled units further on both sides, yet the card inside keeps the width
 * it would have without the backdrop. Changing one of the two alone would shift the card's edges.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  round: { alignItems: 'center', justifyContent: 'center', width: 56, height: 56, borderRadius: 28 },
  tile: { borderRadius: 8, padding: scaleHorizontal(16), backgroundColor: APP_COLORS.UI_GRAY_2 },
  backdrop: {
    marginHorizontal: -scaleHorizontal(20),
    padding: scaleHorizontal(20),
    backgroundColor: APP_COLORS.UI_GRAY_2,
  },
  picture: { height: scaleVertical(140) },
});
