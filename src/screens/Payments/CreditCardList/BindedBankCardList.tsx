/*
 * Lists the bound cards and lets the customer add one or remove one. The cards are loaded through
 * useAnswer, and again after a removal, after a card was added, or when the customer returns. The
 * state of a removal lives in useCardRemoval, and the rows, the delete button and the dialogs all
 * work on it: a long press selects a card, the delete button opens the question, and the button in
 * the question starts the removal. Adding asks for the profile first and then opens
 * KYCCardValidation.
 */
import type { LucideIcon } from 'lucide-react-native';
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BoundCard } from '@/api/cards';
import { getUserProfile } from '@/api/client';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { Button } from '@/shared/buttons/Button';
import type { ButtonProps } from '@/shared/buttons/Button';
import { StepButton } from '@/shared/buttons/StepButton';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Icon } from '@/shared/Icon';
import { Loading } from '@/shared/Loading';
import { Page } from '@/shared/pages/Page';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { useReloadNeeded } from '@/shared/useReloadNeeded';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { haptics } from '@platform/haptics';
import { toast } from '@platform/toast';

import { BankCardRow } from './BankCardRow';
import { fetchCreditCardList } from './fetchCreditCardList';
import { useCardRemoval } from './useCardRemoval';

/** The cards that the customer pays with. */
export function BindedBankCardList({ navigation, route }: ScreenProps<'CreditCardList'>) {
  const { getLocale } = useLocale();
  const needsUpdate = route.params?.needsUpdate ?? false;
  const { reloadNeeded, setReloadNeeded } = useReloadNeeded();
  // `reloadNeeded` is a dependency, so setReloadNeeded makes the list load again. What is left in
  // `loading` goes to the Loading view.
  const { answer: cards, reload, ...loading } = useAnswer(fetchCreditCardList, [reloadNeeded]);
  useOnReturn(reload); // a card may be bound though the customer has left its form too early
  // When the outcome is unclear, the list itself has to tell: if the answer was lost but the card
  // is gone, the reload shows that.
  const removal = useCardRemoval({ onRemoved: setReloadNeeded, onUnclear: reload });

  // Resetting the parameter runs this effect once more, and that run ends at the first line.
  useEffect(() => {
    if (!needsUpdate) return;
    setReloadNeeded();
    navigation.setParams({ needsUpdate: false }); // so that the next card counts too
  }, [needsUpdate, setReloadNeeded, navigation]);

  // The selection is dropped first, so that nobody comes back to a card that is still marked for
  // removal.
  function bindCard(email?: string) {
    removal.setCard(undefined);
    navigation.navigate('KYCCardValidation', { email, navigatedFromBindedCard: true });
  }
  // The profile is only asked for the e-mail to pass on. If that fails, the form opens without
  // one, as this is no reason to keep a customer from adding a card.
  const { run: add, isRunning: isAdding } = useAction(getUserProfile, {
    onDone: ({ email }) => bindCard(email),
    onFailed: () => bindCard(),
  });

  // There is room for one card, so a long press on another row moves the selection there.
  function select(card: BoundCard) {
    haptics.vibrate(500);
    removal.setCard(card);
  }

  // It is not told which row was pressed. With card "a" selected, a press on card "b" unselects
  // "a" and does not select "b".
  function press() {
    if (removal.card) removal.setCard(undefined);
    else toast.show(getLocale('remove_card_conditions'));
  }

  // An empty list is truthy and gets past this line, so a customer without cards still sees the
  // button to add one. The return has to stay below the hooks, which must run in the same order on
  // each render.
  if (!cards) return <Loading {...loading} />;
  // Serves both ways out of the question, closing the dialog and its second button.
  const closeQuestion = () => removal.setIsConfirming(false);
  // Rows are keyed and marked by `bindingId`, because a card that was bound twice has the same
  // `Pan` in both entries. The second dialog is open for as long as there is an error text, so
  // closing it means clearing that text.
  return (
    <>
      <Page
        contentContainerStyle={styles.page}
        bottom={<StepButton kind="out" locale="back" onPress={() => navigation.goBack()} />}
      >
        <View>
          {cards.map((card, index) => (
            <BankCardRow
              key={card.bindingId}
              bankCard={card}
              index={index}
              selected={card.bindingId === removal.card?.bindingId}
              onCreditCardPress={press}
              onCreditCardLongPress={() => select(card)}
            />
          ))}
        </View>
        <View style={styles.buttons}>
          <CardButton
            icon={Plus}
            locale="add"
            color={APP_COLORS.VELMORA_BLUE}
            pending={isAdding}
            onPress={add}
          />
          <CardButton
            icon={Trash}
            locale="delete"
            color={APP_COLORS.MAIN_DARK}
            disabled={!removal.card}
            onPress={() => removal.setIsConfirming(true)}
          />
        </View>
      </Page>
      <ModalWindow
        modalVisible={removal.isConfirming}
        modalClose={closeQuestion}
        title={getLocale('remove_credit_card_title')}
        text={getLocale('remove_credit_card_text')}
        buttonText={getLocale('delete')}
        onButtonPress={removal.remove}
        loading={removal.isRemoving}
        transparentButtonText={getLocale('backago')}
        onTransparentButtonPress={closeQuestion}
      />
      <ModalWindow
        modalVisible={Boolean(removal.error)}
        modalClose={removal.closeError}
        title={getLocale('remove_credit_card_error')}
        text={removal.error}
        buttonText={getLocale('ok')}
        onButtonPress={removal.closeError}
      />
    </>
  );
}

type CardButtonProps = ButtonProps & { icon: LucideIcon; locale: LocaleKey; color: string };

/**
 * `style` stands after the spread, so a style passed in by the caller has no effect; `pending`,
 * `disabled` and `onPress` go through to Button.
 */
const CardButton = ({ icon, locale, color, ...rest }: CardButtonProps) => (
  <Button {...rest} style={styles.button}>
    <Icon of={icon} size={20} color={color} />
    <TextVelmora look="button" font="VelmoraSansHeadBold" locale={locale} color={color} />
  </Button>
);

/**
 * The page gives up its own side padding so that the background of a selected row reaches the
 * edges. Rows and buttons therefore bring PAGE_PADDING themselves.
 */
const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(16), paddingTop: 0, paddingHorizontal: 0 },
  buttons: { flexDirection: 'row', gap: scaleHorizontal(12), paddingHorizontal: PAGE_PADDING },
  button: { flex: 1, gap: scaleHorizontal(8) },
});
