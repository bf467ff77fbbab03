/*
 * Renders a page of shared pieces with sample values, grouped into titled sections. Most of them
 * are static; the address row, the time picker and the dialog keep state in the one component, so
 * a change in any of these renders the whole page again. The images in the BASE64_IMAGES section
 * are stored as bare base64, which is why a data URI prefix is put before them, and they are
 * tinted in one colour.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { AutoPaymentException } from '@/shared/dialogs/AutoPaymentException';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { BlockFullOfStars } from '@/shared/fields/BlockFullOfStars';
import { ErrorComment } from '@/shared/fields/ErrorComment';
import { RowWithTitleAndData } from '@/shared/fields/RowWithTitleAndData';
import { TimePicker } from '@/shared/fields/TimePicker';
import { BASE64_IMAGES } from '@/shared/pictures/BASE64_IMAGES';
import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { CarDetails } from '@/shared/rents/CarDetails';
import { CollapseBox } from '@/shared/rents/CollapseBox';
import { OrderStrip } from '@/shared/rents/OrderStrip';
import { Fact } from '@/shared/rows/Fact';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { Price } from '@/shared/texts/Price';
import { PriorityRentText } from '@/shared/texts/PriorityRentText';
import { TextLine } from '@/shared/texts/TextLine';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { Section } from '../Section';

/**
 * A folder path without a file name. Uses append the view, giving for example
 * '/cars/marisol/lava_orange/side.png', so both views show the same car.
 */
const CAR = '/cars/marisol/lava_orange';
/**
 * Fills handlers whose effect is not part of the sample. CollapseBox appears once without and once
 * with `onSavePress`, so there the mere presence of the handler is what differs.
 */
const doNothing = () => undefined;

/** What several features show: the way to a car, a rent, forms. */
export function Elements() {
  const { getLocale } = useLocale();
  // Starts with 6 characters, below the 9 the row asks for, so the error shows at once and goes
  // away after three more are typed. The limit is written twice, for the row's error flag and for
  // the comment under the form; change both together, or one will show without the other.
  const [typed, setTyped] = useState('044525');
  // Undefined keeps the picker unmounted. The button sets 12, which mounts it and turns the button
  // text into '12:00'; confirming 15 gives '15:00', and pressing the button again returns to 12.
  // The truthiness checks would treat hour 0 as not set, which is harmless while the range is 9 to
  // 19.
  const [hour, setHour] = useState<number>();
  // Cleared from two places, the frame and the dialog inside it, because either can ask to close.
  const [hasDialog, setHasDialog] = useState(false);
  return (
    <>
      <Section title="OrderStrip, ServerPicture">
        <OrderStrip picture={`${CAR}/side.png`}>
          <Fact isInLine label="period">
            {`1 ${getLocale('a_month')}`}
          </Fact>
          <Fact isInLine label="total">
            <Price sum={46600} per="a_month" />
          </Fact>
        </OrderStrip>
        <ServerPicture path={`${CAR}/threeQuarter.png`} width={scaleHorizontal(280)} />
      </Section>
      <Section title="BASE64_IMAGES">
        <View style={styles.marks}>
          {Object.entries(BASE64_IMAGES).map(([name, picture]) => (
            <Image
              key={name}
              source={{ uri: `data:image/png;base64,${picture}` }}
              resizeMode="contain"
              tintColor={APP_COLORS.FIRE_RED_2}
              style={styles.mark}
            />
          ))}
        </View>
      </Section>
      <Section title="Texts">
        <BonusMileageLabel bonusMileage={500} oldMileage={1250} />
        <BonusMileageLabel bonusMileage={500} />
        <TextLine text={getLocale('additional_options')} />
        <TextLine />
        <TextVelmora size={14}>
          <PriorityRentText
            yearPromotion={{
              benefits: [
                { name: 'MILEAGE', count: 5000 },
                { name: 'DAYS', count: 21 },
              ],
            }}
          />
        </TextVelmora>
      </Section>
      <Section title="CarDetails">
        <CarDetails
          vehicle={{ model: 'Marisol', license: 'а123вс799', image: `${CAR}/threeQuarter.png` }}
          dealer={{ rus_name: 'Velmora Сокол', address: 'Ленинградский проспект, 71' }}
          typeOrder="Vizezad"
          isAdditionalDriver
          showCarInfo={doNothing}
        />
      </Section>
      <Section title="CollapseBox">
        <CollapseBox docs={[{ typeDoc: 'subscription_agreement', url: '/contract' }]} onPress={doNothing} />
        <CollapseBox
          docs={[{ typeDoc: 'subscription_agreement', url: '/contract' }]}
          onPress={doNothing}
          onSavePress={doNothing}
        />
      </Section>
      <Section title="Forms">
        <View style={styles.form}>
          <RowWithTitleAndData title={getLocale('name')} text="Velmora" />
          <RowWithTitleAndData
            title={getLocale('address')}
            input
            text={typed}
            onChangeText={setTyped}
            error={typed.length < 9}
          />
          {typed.length < 9 && <ErrorComment comment={getLocale('something_went_wrong')} />}
        </View>
        <BlockFullOfStars title={getLocale('price')} index="price" onSetRate={doNothing} />
      </Section>
      <Section title="TimePicker">
        <StepButton kind="side" onPress={() => setHour(12)}>
          {hour ? `${hour}:00` : 'TimePicker'}
        </StepButton>
        {hour && (
          <TimePicker
            minHour={9}
            maxHour={19}
            selectedHour={hour}
            onConfirm={setHour}
            containerStyle={styles.wheel}
          />
        )}
      </Section>
      <Section title="AutoPaymentException">
        <StepButton kind="side" onPress={() => setHasDialog(true)}>
          AutoPaymentException
        </StepButton>
        <ModalWindowFrame
          visibleState={hasDialog}
          modalClose={() => setHasDialog(false)}
          modalWindow={<AutoPaymentException modalClose={() => setHasDialog(false)} />}
        />
      </Section>
    </>
  );
}

/**
 * Marks take both sides from `scaleHorizontal`, which keeps them square; a vertical scale for the
 * height could stretch the box. The wheel style sets the picker's vertical padding to zero.
 */
const styles = StyleSheet.create({
  marks: { flexDirection: 'row', justifyContent: 'space-between' },
  mark: { width: scaleHorizontal(32), height: scaleHorizontal(32) },

  form: { gap: scaleHorizontal(4) },
  wheel: { paddingTop: 0, paddingBottom: 0 },
});
