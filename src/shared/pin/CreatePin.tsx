import { CreatePinCode } from '@packages/pin/CreatePinCode';
import { useLocale } from '@packages/localisation';

import { PinPage, pinPadLook } from './PinPage';
