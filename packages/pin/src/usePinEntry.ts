import { useEffect, useMemo, useState } from 'react';

type PinEntry = {
  /** The digits typed so far. */
  pin: string;
  handleChangePin: (digit: string) => void;
  handleDeletePin: () => void;
  resetPin: () => void;
};

/** Milliseconds. Whoever repeats a PIN such as 1221 takes longer between its two ends. */
const DOUBLE_PRESS = 150;

const none = { digit: '', time: 0 };

/** The press that ended an entry, until the next one. The pad that follows has its keys in the same places. */
let lastPress = none;

/** Whether this is the second of two quick presses, which must not begin the next entry. */
function isSecondPress(digit: string) {
  const { digit: lastDigit, time } = lastPress;
  lastPress = none;
  return digit === lastDigit && Date.now() - time < DOUBLE_PRESS;
}

export function usePinEntry(pinMaxLength = 4): PinEntry {
  const [pin, setPin] = useState('');

  useEffect(() => {
    if (pin.length === pinMaxLength) lastPress = { digit: pin.slice(-1), time: Date.now() };
  }, [pin, pinMaxLength]);

  // The keys are drawn again only when an operation changes.
  const operations = useMemo(
    () => ({
      handleChangePin(digit: string) {
        if (isSecondPress(digit)) return;
        setPin((typed) => (typed.length < pinMaxLength ? typed + digit : typed));
      },
      handleDeletePin: () => setPin((typed) => typed.slice(0, -1)),
      resetPin: () => setPin(''),
    }),
    [pinMaxLength],
  );
  return { pin, ...operations };
}
