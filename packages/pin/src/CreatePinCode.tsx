import { PinPad } from './PinPad';
import type { PinPadProps } from './PinPad';

/** Takes the first entry of a new PIN. */
export const CreatePinCode = (props: PinPadProps) => <PinPad {...props} />;
