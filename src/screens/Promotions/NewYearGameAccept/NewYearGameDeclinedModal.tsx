/*
 * Explains in a dialog why the game is closed to a customer, for the two statuses that have a
 * reason. The status picks the reason, the reason starts a timer, and the timer opens the dialog,
 * which stays closed once dismissed until the reason changes.
 */
import { useEffect, useState } from 'react';

import { NEW_YEAR_GAME_STATUSES } from '@/base/promotions';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

/**
 * The undefined in the type matters: other statuses, CanJoin among them, have no entry and so show
 * no dialog.
 */
const reasons: Record<string, { title: LocaleKey; text: LocaleKey } | undefined> = {
  [NEW_YEAR_GAME_STATUSES.EARLY_SESSIONS]: {
    title: 'new_year_2021_decline_reason1_title',
    text: 'new_year_2021_decline_reason1_text',
  },
  [NEW_YEAR_GAME_STATUSES.OUT_SESSION]: {
    title: 'new_year_2021_decline_reason2_title',
    text: 'new_year_2021_decline_reason2_text',
  },
};

/** Why a customer may not play, as soon as the page has been seen. */
export function NewYearGameDeclinedModal({ ident }: { ident?: string }) {
  const { getLocale } = useLocale();
  const reason = ident ? reasons[ident] : undefined;
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!reason) return;
    const timer = setTimeout(() => setIsVisible(true), 500);
    // Stops the timer when the page is left or the reason changes within the half second, so no
    // outdated dialog opens.
    return () => clearTimeout(timer);
  }, [reason]);

  const close = () => setIsVisible(false);
  if (!reason) return null;
  return (
    <ModalWindow
      modalVisible={isVisible}
      modalClose={close}
      title={getLocale(reason.title)}
      text={getLocale(reason.text)}
      buttonText={getLocale('close')}
      onButtonPress={close}
    />
  );
}
