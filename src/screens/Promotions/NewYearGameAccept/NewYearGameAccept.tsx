/*
 * Puts together the entry page: the rules, the two buttons below them and the dialogs on the way
 * in. The state of that way lives in useJoin; the button starts it, and its step decides whether
 * the choice of a car or the name dialog is open. Closing either dialog clears the step, which
 * leaves the page itself in place.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { Page } from '@/shared/pages/Page';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { NewYearGameAcceptButton } from './NewYearGameAcceptButton';
import { NewYearGameAcceptContent } from './NewYearGameAcceptContent';
import { NewYearGameAcceptModal } from './NewYearGameAcceptModal';
import { NewYearGameDeclinedModal } from './NewYearGameDeclinedModal';
import { NewYearGameSelectCarModal } from './NewYearGameSelectCarModal';
import { useJoin } from './useJoin';

/** The rules of the New Year game, and the way in. */
export function NewYearGameAccept(props: ScreenProps<'NewYearGameAccept'>) {
  // A guest's button stays enabled whatever the status, because pressing it is the way to the
  // sign-in; the reason for a decline is withheld from guests too.
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const { status, mayJoin, join, isFindingCar, step, leave, availableSessions, selectCar, vehicleId } =
    useJoin(props);
  return (
    <>
      <Page
        bottom={
          <NewYearGameAcceptButton disabled={isAuthorized && !mayJoin} pending={isFindingCar} onJoin={join} />
        }
      >
        <NewYearGameAcceptContent />
      </Page>
      {isAuthorized && <NewYearGameDeclinedModal ident={status} />}
      {step === 'car' && availableSessions && (
        <NewYearGameSelectCarModal
          availableSessions={availableSessions}
          onSelectCar={selectCar}
          onClose={leave}
        />
      )}
      {step === 'name' && vehicleId && <NewYearGameAcceptModal vehicleId={vehicleId} onClose={leave} />}
    </>
  );
}
