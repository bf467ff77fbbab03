import { useEffect, useState } from 'react';

import { useLocale } from '@packages/localisation';
import { CreatePinCode } from '@packages/pin/CreatePinCode';

import { pinPadLook } from './pinPadLook';
import { PinPage } from './PinPage';

type CreatePinProps = {
  onSubmitPinCode: (pin: string) => void | Promise<void>;
  onGoBack: () => void;
};

const DOUBLE_PRESS = 300;

export function CreatePin({ onSubmitPinCode, onGoBack }: CreatePinProps) {
  const { getLocale } = useLocale();

  // A key lies where the button was that led here: the second of two quick presses would type a digit.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <PinPage onGoBack={onGoBack}>
      <CreatePinCode
        {...pinPadLook}
        containerStyle={[pinPadLook.containerStyle, !isReady && { pointerEvents: 'none' }]}
        title={getLocale('pin_create')}
        onSubmitPinCode={onSubmitPinCode}
      />
    </PinPage>
  );
}
