import { useMemo, useState } from 'react';

type PinEntry = {
  /** The digits typed so far. */
  pin: string;
  handleChangePin: (digit: string) => void;
  handleDeletePin: () => void;
  resetPin: () => void;
};

export function usePinEntry(pinMaxLength = 4): PinEntry {
  const [pin, setPin] = useState('');

  // The keys are drawn again only when an operation changes.
  const operations = useMemo(
    () => ({
      handleChangePin: (digit: string) =>
        setPin((typed) => (typed.length < pinMaxLength ? typed + digit : typed)),
      handleDeletePin: () => setPin((typed) => typed.slice(0, -1)),
      resetPin: () => setPin(''),
    }),
    [pinMaxLength],
  );
  return { pin, ...operations };
}
