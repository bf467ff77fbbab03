import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';
import { mapPath, parsePath, pathData, type Curve } from './path.ts';

export function drawMirror(car: Car, paint: Paint, place: (curves: Curve[]) => Curve[]) {
  const shape = (text: string, fill: string) => {
    const curves = mapPath(parsePath(text), ([x, y]) => [car.axleDistance - 54 + x, car.windowFoot - 2 + y]);
    return `<path d="${pathData(place(curves))}" fill="${fill}"/>`;
  };
  return [
    shape('M-3 0L4 0L1 5L-5 5Z', '#0E1215'),
    shape('M-14 4.5C-14 11.5 -9 13 -3 12.5C4 11.5 7 8 8 5C2 3 -9 3 -14 4.5Z', paint.up(0.3)),
    shape('M-14 4.5C-9 3 2 3 8 5L7 6.5C0 5 -8 5 -14 6.5Z', paint.down(0.55)),
  ].join('');
}
