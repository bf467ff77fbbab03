/*
 * Builds a dialog from one flat set of props: `ModalWindow` supplies the layer, the keyboard
 * handling and the pointer, and `Card` lays out the content and picks one of two button blocks.
 * `Card` takes the props it needs and hands the rest down to the input and the buttons. Colours
 * come from `getVariant`, so card, pointer and buttons match. Visibility, the typed answer and the
 * loading flags all belong to the caller.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { TextInputProps } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { styles as commonStyles } from '@/base/look/styles';
import { Button } from '@/shared/buttons/Button';
import { PressArea } from '@/shared/buttons/PressArea';
import { Touchable } from '@/shared/buttons/Touchable';
import { KeyboardView } from '@/shared/fields/KeyboardView';
import { PollCheckboxList } from '@/shared/fields/PollCheckboxList';
import type { PollAnswer } from '@/shared/fields/PollCheckboxList';
import { TextField } from '@/shared/fields/TextField';
import { Icon } from '@/shared/Icon';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { DialogPointer } from '@/shared/pictures/DialogPointer';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { SCREEN_HEIGHT, scale, scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { ExtendedModal } from './ExtendedModal';

/**
 * The props form groups that exclude one another: `buttonBlockRowType` replaces the main button
 * and the way out, and either it or `textInput` suppresses the poll.
 */
type ModalWindowProps = {
  modalVisible?: boolean;
  /** The back key and the close icon. */
  modalClose?: () => void;
  closeIconVisible?: boolean;
  /** The card is white unless it is one of these. */
  modalColor?: 'green' | 'film' | (string & {});

  title?: string;
  text?: string;
  /** Drawn below the text. */
  Content?: () => ReactNode;

  /**
   * Stays in place beside the spinner while `loading` is set.
   */
  buttonIcon?: ReactNode;
  buttonText?: string;
  onButtonPress?: () => void;
  /** The main button's work is under way. */
  loading?: boolean;
  /**
   * Concerns the main button; the way out below it can still be pressed.
   */
  disabled?: boolean;
  /** The way out below the main button; it needs both. */
  transparentButtonText?: string;
  onTransparentButtonPress?: () => void;
  /** Its work is under way. */
  transparentButtonLoading?: boolean;

  /** Two buttons side by side instead of the ones above. */
  buttonBlockRowType?: boolean;
  trueButtonText?: string;
  onTrueButtonPress?: () => void;
  falseButtonText?: string;
  /**
   * The press handler of the second button, not a text.
   */
  onFalseButtonText?: () => void;

  /** Answers to choose from. */
  isPoll?: boolean;
  /**
   * The poll is drawn when both `isPoll` and this list are given.
   */
  data?: PollAnswer[];
  onPress?: (answer: PollAnswer, index: number) => void;

  /** A free answer, which the main button confirms. */
  textInput?: boolean;
  /**
   * The input shows this value, so the caller has to store what `onAnswerChangeText` reports and
   * pass it back.
   */
  answerText?: string;
  onAnswerChangeText?: (text: string) => void;
  /**
   * Takes the place of `onButtonPress` while `textInput` is set. The two buttons side by side do
   * not call it.
   */
  onAnswerTextConfirmButton?: () => void;
  /**
   * Spread last over the input's own props, so it can override any of them. A `style` here
   * replaces the default one entirely, including its height limits.
   */
  inputProps?: TextInputProps;
};

/** The standard dialog: a speech bubble with a notice, a question or a small poll. */
export function ModalWindow(props: ModalWindowProps) {
  const { modalVisible, modalClose, modalColor } = props;
  // A press on the backdrop puts the keyboard away but leaves the dialog open. The pointer follows
  // the card in the column, so it hangs from the card's lower edge whatever the card's height.
  return (
    <ExtendedModal visible={modalVisible} animationType="fade" onRequestClose={modalClose}>
      <KeyboardView style={commonStyles.fill} behavior="padding">
        <PressArea style={styles.backdrop} onPress={Keyboard.dismiss}>
          <Card {...props} />
          <View style={styles.pointer}>
            <DialogPointer color={getVariant(modalColor).card} />
          </View>
        </PressArea>
      </KeyboardView>
    </ExtendedModal>
  );
}

function Card({
  modalClose,
  closeIconVisible,
  modalColor,
  title,
  text,
  Content,
  buttonBlockRowType,
  isPoll,
  data,
  onPress,
  textInput,
  ...rest
}: ModalWindowProps) {
  const { getLocale } = useLocale();
  const variant = getVariant(modalColor);
  // With contradictory flags the row of buttons or the text input wins over the poll.
  const hasPoll = isPoll && !buttonBlockRowType && !textInput;
  // The close icon reaches from 10 to 30 points off the right edge. The margin of 20 plus the
  // card's padding, 16 before scaling, keeps text about 36 away. That margin goes to the title, or
  // to the text when there is no title, since whichever comes first lies beside the icon.
  return (
    <View style={[styles.card, { backgroundColor: variant.card }]}>
      <ScrollView style={styles.content} alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
        {title && (
          <TextVelmora
            look="dialogTitle"
            size={21}
            lineHeight={25}
            color={variant.text}
            style={[styles.title, closeIconVisible && styles.besideCloseIcon]}
          >
            {title}
          </TextVelmora>
        )}
        <TextVelmora
          look="text"
          color={variant.text}
          style={[styles.text, closeIconVisible && !title && styles.besideCloseIcon]}
        >
          {text}
        </TextVelmora>
        {Content?.()}
        {hasPoll && data && <PollCheckboxList data={data} onPress={onPress} />}
        {textInput && <AnswerInput {...rest} />}
      </ScrollView>
      {buttonBlockRowType ? (
        <RowButtonBlock {...rest} />
      ) : (
        <RegularButtonBlock {...rest} modalColor={modalColor} textInput={textInput} />
      )}
      {closeIconVisible && (
        <Touchable
          style={styles.closeIcon}
          hitSlop={12}
          accessibilityLabel={getLocale('close')}
          onPress={modalClose}
        >
          <Icon of={X} size={20} color={variant.wayOut} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * `blurAndSubmit` makes the return key finish the input: by default a multiline field would add a
 * new line.
 */
const AnswerInput = ({ answerText, onAnswerChangeText, inputProps }: ModalWindowProps) => (
  <TextField
    multiline
    autoFocus
    autoCapitalize="none"
    autoCorrect={false}
    returnKeyType="done"
    submitBehavior="blurAndSubmit"
    value={answerText}
    onChangeText={onAnswerChangeText}
    style={styles.input}
    {...inputProps}
  />
);

function RegularButtonBlock({
  modalColor,
  textInput,
  buttonIcon,
  buttonText,
  onButtonPress,
  onAnswerTextConfirmButton,
  loading,
  disabled,
  transparentButtonText,
  onTransparentButtonPress,
  transparentButtonLoading,
}: ModalWindowProps) {
  // `button` is undefined for the white and green cards, which leaves the look of `Button` as it
  // is; the film card brings its own border and background.
  const { label, button, wayOut } = getVariant(modalColor);
  // The spinner takes the place of the label, so `accessibilityLabel` keeps the button's name for
  // screen readers during the work.
  return (
    <>
      <Button
        style={[styles.firstButton, button]}
        disabled={disabled}
        pending={loading}
        accessibilityLabel={buttonText}
        onPress={textInput ? onAnswerTextConfirmButton : onButtonPress}
      >
        {buttonIcon}
        {loading ? (
          <AppActivityIndicator color={label} />
        ) : (
          <ButtonLabel color={label}>{buttonText}</ButtonLabel>
        )}
      </Button>
      {transparentButtonText && onTransparentButtonPress && (
        <Button
          style={styles.secondButton}
          pending={transparentButtonLoading}
          accessibilityLabel={transparentButtonText}
          onPress={onTransparentButtonPress}
        >
          {transparentButtonLoading ? (
            <AppActivityIndicator color={wayOut} />
          ) : (
            <ButtonLabel isWayOut color={wayOut}>
              {transparentButtonText}
            </ButtonLabel>
          )}
        </Button>
      )}
    </>
  );
}

/**
 * Gets no `modalColor`, since `Card` has taken it out of the rest. Its labels therefore have the
 * default blue on a card of any colour, and `loading` and `disabled` have no effect here.
 */
const RowButtonBlock = ({
  trueButtonText,
  onTrueButtonPress,
  falseButtonText,
  onFalseButtonText,
}: ModalWindowProps) => (
  <View style={styles.buttonRow}>
    <Button style={styles.rowButton} onPress={onTrueButtonPress}>
      <ButtonLabel>{trueButtonText}</ButtonLabel>
    </Button>
    <Button style={styles.rowButton} onPress={onFalseButtonText}>
      <ButtonLabel>{falseButtonText}</ButtonLabel>
    </Button>
  </View>
);

type ButtonLabelProps = { isWayOut?: boolean; color?: string; children?: string };

/**
 * `isWayOut` switches to the regular font and turns on the decoration, which sets the way out
 * apart from the main button.
 */
const ButtonLabel = ({ isWayOut, color = APP_COLORS.VELMORA_BLUE, children }: ButtonLabelProps) => (
  <TextVelmora
    font={isWayOut ? 'VelmoraSansHeadRegular' : 'VelmoraSansHeadMedium'}
    size={18}
    color={color}
    position="center"
    decoration={isWayOut}
    style={styles.label}
  >
    {children}
  </TextVelmora>
);

const white = {
  card: APP_COLORS.WHITE,
  text: APP_COLORS.MAIN_DARK,
  wayOut: APP_COLORS.VELMORA_BLUE,
  label: APP_COLORS.VELMORA_BLUE,
  button: undefined,
};
/**
 * Each entry needs the same keys as `white`, because the components read them without asking which
 * variant they got.
 */
const coloured = {
  green: {
    card: APP_COLORS.GREEN_CYAN,
    text: APP_COLORS.WHITE,
    wayOut: APP_COLORS.WHITE,
    label: APP_COLORS.DARK_GREY,
    button: undefined,
  },
  film: {
    card: APP_COLORS.FIRE_RED_FILM,
    text: APP_COLORS.WHITE,
    wayOut: APP_COLORS.WHITE,
    label: APP_COLORS.WHITE,
    button: {
      borderWidth: 1,
      borderColor: APP_COLORS.WHITE,
      borderRadius: BORDER_RADIUS_BOX_DEFAULT,
      backgroundColor: APP_COLORS.FIRE_RED_FILM,
    },
  },
};
/**
 * Compares names instead of looking them up directly: `modalColor` may be any string, and an
 * unknown one would yield undefined and fail at `.card`. So 'red' or no colour gives the white
 * card.
 */
const getVariant = (color?: string) => (color === 'green' || color === 'film' ? coloured[color] : white);

/**
 * `flexShrink` on the card lets tall content give way within the window; without it the scroll
 * view would not be held to a height. The input grows from 126 to a fifth of `SCREEN_HEIGHT`: 160
 * at a height of 800. Below 630 that fifth is less than 126, and the minimum wins.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scaleHorizontal(15),
    paddingVertical: scaleVertical(32),
    backgroundColor: 'rgba(0, 4, 15, 0.5)',
  },
  card: {
    flexShrink: 1,
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
  },
  // Long content scrolls, so that the buttons stay in sight.
  content: { flexGrow: 0 },
  title: { marginBottom: scaleVertical(12) },
  text: { letterSpacing: -0.14 },
  besideCloseIcon: { marginRight: 20 },
  input: {
    height: 'auto',
    minHeight: 126,
    maxHeight: SCREEN_HEIGHT * 0.2,
    marginTop: scale(20, 'width'),
    paddingVertical: 16,
    fontSize: scaleFontSize(18),
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  firstButton: { gap: scaleHorizontal(8), marginTop: scaleVertical(24) },
  secondButton: { marginTop: scaleVertical(11), backgroundColor: APP_COLORS.TRANSPARENT },
  buttonRow: { flexDirection: 'row', justifyContent: 'space-between', marginTop: scaleVertical(24) },
  rowButton: { width: scaleHorizontal(130) },
  label: { flexShrink: 1 },
  closeIcon: { position: 'absolute', top: 10, right: 10 },
  pointer: {
    width: scale(37, 'width'),
    height: scale(26, 'width'),
    marginLeft: scaleHorizontal(20),
  },
});
