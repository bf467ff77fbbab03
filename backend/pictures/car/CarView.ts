import type { Definitions } from '../drawing/createDefinitions.ts';
import type { Frame } from '../drawing/writePicture.ts';
import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';
import type { Wheel } from './drawWheel.ts';

/** One way to look at a car. */
export type CarView = (
  car: Car,
  paint: Paint,
  wheel: Wheel,
  definitions: Definitions,
) => { frame: Frame; content: string };
