import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { pinCodeInitActions, setModalOpened } from '@/store/appState/appStateSlice';
import {
  setAuthWithPinCodeDisable,
  setAuthWithPinCodeEnable,
  setFaceIdOff,
  setFaceIdOn,
  setIsFirstAuthPinCodeDisable,
  setPinCode,
} from '@/store/auth/authSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { createPinDigest } from '@packages/pin';
import type { PinDigest } from '@packages/pin';
import { biometry } from '@platform/biometry';

/** The way from the offer of a PIN to a stored one, and where the customer is on it. */
export function usePinSetUp() {
  const { dispatch, getState } = useStore<RootState>();
  const isOfferDue = useAppSelector(({ auth }) => auth.isFirstTimeAuthWithPinCode);
  const setUp = useAppSelector(({ appState }) => appState.pinCodeInit);

  /** The customer has moved on while the phone was still at work. */
  const isOutdated = () => getState().appState.pinCodeInit !== setUp;

  function close() {
    dispatch(pinCodeInitActions.finish());
    dispatch(setModalOpened(null));
  }

  const acceptOffer = () => dispatch(pinCodeInitActions.setStep('create'));

  function refuseOffer() {
    dispatch(setAuthWithPinCodeDisable());
    close();
  }

  /** Without a PIN the switch for it would say that the application is locked. */
  const leaveFirstEntry = () => (getState().auth.pinCode ? close() : refuseOffer());

  async function keepFirstEntry(pin: string) {
    const digest = await createPinDigest(pin);
    if (isOutdated()) return;
    dispatch(pinCodeInitActions.setPinFirstStep(digest));
    dispatch(pinCodeInitActions.setStep('confirm'));
  }

  function forgetFirstEntry() {
    dispatch(pinCodeInitActions.setPinFirstStep(null));
    dispatch(pinCodeInitActions.setStep('create'));
  }

  async function storePin(digest: PinDigest) {
    dispatch(setPinCode(digest));
    dispatch(setAuthWithPinCodeEnable()); // a second press of its switch may have turned it off
    const kind = await biometry.getKind().catch(() => null);
    if (isOutdated()) return;
    if (!kind) return refuseBiometry();
    dispatch(pinCodeInitActions.setAvailableBiometry(kind));
    dispatch(pinCodeInitActions.setStep('biometry'));
  }

  function acceptBiometry() {
    dispatch(setFaceIdOn());
    close();
  }

  function refuseBiometry() {
    dispatch(setFaceIdOff());
    close();
  }

  useEffect(() => {
    if (!isOfferDue) return;
    dispatch(setIsFirstAuthPinCodeDisable());
    dispatch(pinCodeInitActions.begin('request'));
  }, [dispatch, isOfferDue]);

  const isBiometryUnknown = setUp?.step === 'biometry' && !setUp.availableBiometry;
  const skipBiometry = useEffectEvent(refuseBiometry);
  useEffect(() => {
    if (isBiometryUnknown) skipBiometry();
  }, [isBiometryUnknown]);

  return {
    setUp: isBiometryUnknown ? null : setUp,
    leaveFirstEntry,
    acceptOffer,
    refuseOffer,
    keepFirstEntry,
    forgetFirstEntry,
    storePin,
    acceptBiometry,
    refuseBiometry,
  };
}
