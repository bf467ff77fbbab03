import { useEffect } from 'react';
import type { RefObject } from 'react';

import type { Spot } from './camera';
import type { MapPlane } from './createMapPlane';

/** Points that a finger may tremble during a press. */
const PRESS_SLOP = 5;
/** Only the last milliseconds of a drag tell how fast the map was let go. */
const THROW_TIME = 80;

type Options = { isStill: boolean; zoomTapEnabled: boolean };

/** Drag and throw, pinch, double tap, wheel. */
export function useMapGestures(
  frame: RefObject<HTMLElement | null>,
  plane: MapPlane,
  { isStill, zoomTapEnabled }: Options,
) {
  useEffect(() => {
    const node = frame.current;
    if (!node || isStill) return;

    const fingers = new Map<number, Spot>();
    let trail: (Spot & { time: number })[] = [];
    let isDragging = false;

    const getSpot = (event: MouseEvent): Spot => {
      const { left, top } = node.getBoundingClientRect();
      return { x: event.clientX - left, y: event.clientY - top };
    };

    /** The middle between the fingers, and how far they are apart. */
    function getGrip() {
      const [first, second = first] = fingers.values();
      return {
        middle: { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 },
        spread: Math.hypot(first.x - second.x, first.y - second.y) || 1,
      };
    }

    /** In points per millisecond; none when the finger stood still before it was lifted. */
    function getSpeed(now: number): Spot {
      const [first, last] = [trail[0], trail.at(-1)];
      if (!first || !last || first === last || now - last.time > THROW_TIME) return { x: 0, y: 0 };
      const time = last.time - first.time;
      return { x: (last.x - first.x) / time, y: (last.y - first.y) / time };
    }

    const listeners = {
      pointerdown(event: PointerEvent) {
        if (event.button !== 0 || fingers.size === 2) return;
        if (fingers.size === 0) isDragging = false;
        fingers.set(event.pointerId, getSpot(event));
        trail = [];
        plane.stop();
      },
      pointermove(event: PointerEvent) {
        const last = fingers.get(event.pointerId);
        if (!last) return;
        const spot = getSpot(event);
        if (!isDragging && fingers.size === 1 && Math.hypot(spot.x - last.x, spot.y - last.y) < PRESS_SLOP)
          return;
        if (!isDragging) node.setPointerCapture(event.pointerId);
        isDragging = true;

        const before = getGrip();
        fingers.set(event.pointerId, spot);
        const after = getGrip();
        plane.drag(before.middle, after.middle, Math.log2(after.spread / before.spread));
        trail = [...trail, { ...after.middle, time: event.timeStamp }].filter(
          ({ time }) => event.timeStamp - time < THROW_TIME,
        );
      },
      pointerup(event: PointerEvent) {
        if (!fingers.delete(event.pointerId)) return;
        if (fingers.size > 0) trail = [];
        else if (isDragging) plane.glide(getSpeed(event.timeStamp));
        else plane.rest();
      },
      pointercancel: (event: PointerEvent) => listeners.pointerup(event),
      dblclick(event: MouseEvent) {
        const spot = getSpot(event);
        if (zoomTapEnabled) plane.zoomBy(1, spot, 250);
      },
      wheel(event: WheelEvent) {
        event.preventDefault();
        const spot = getSpot(event);
        // A pinch on a touchpad arrives as a small turn of the wheel with the control key.
        const levels = -event.deltaY / (event.ctrlKey ? 50 : 250);
        plane.zoomBy(Math.max(-1, Math.min(1, levels)), spot, 200);
      },
    };

    const entries = Object.entries(listeners) as [string, EventListener][];
    entries.forEach(([name, listener]) => node.addEventListener(name, listener, { passive: false }));
    return () => entries.forEach(([name, listener]) => node.removeEventListener(name, listener));
  }, [frame, plane, isStill, zoomTapEnabled]);
}
