import type { MapRegion } from '../MapView.types';
import {
  dragCamera,
  getCameraBetween,
  getCameraOfRegion,
  getRegion,
  getWorldSize,
  keepInWorld,
} from './camera';
import type { Camera, Size, Spot } from './camera';
import { createSheetStack } from './createSheetStack';
import { getSheet } from './getSheet';

export type MapPlane = ReturnType<typeof createMapPlane>;

/** How long a thrown map would take at its first speed for the way that it goes. */
const GLIDE_TIME = 325;

/** Zoom levels by which a sheet may be enlarged. A long flight towards a street would go far beyond them. */
const MOST_GROWTH = 2;

/** How far from the middle of the view a pin is kept in the page, in views: one that comes into sight is there. */
const PIN_REACH = 1.5;

/**
 * Moves the drawn map without drawing it anew: sheets (tiles, lines) are shifted and scaled as a whole, pins keep
 * their size. React only learns of new sheets, so the map follows the finger on a slow phone.
 */
export function createMapPlane(initialRegion: MapRegion) {
  let camera: Camera = { x: 0.5, y: 0.5, zoom: 0 };
  /** Where a movement under way will end. */
  let goal = camera;
  let view: Size = { width: 0, height: 0 };
  let maxZoom = 20;
  let frame = 0;
  let isResting = true;
  let onStart = () => {};
  let onRest = (_region: MapRegion) => {};

  const sheets = createSheetStack();
  const nodesOfSheets = new Map<HTMLElement, Camera>();
  const pins = new Map<HTMLElement, Spot>();

  /** Where a spot lies in the view. */
  function getPlace(spot: Spot): Spot {
    const worldSize = getWorldSize(camera.zoom);
    return {
      x: (spot.x - camera.x) * worldSize + view.width / 2,
      y: (spot.y - camera.y) * worldSize + view.height / 2,
    };
  }
  function placeSheet(node: HTMLElement, origin: Camera) {
    const growth = camera.zoom - origin.zoom;
    const { x, y } = getPlace(origin);
    node.style.transform = `translate(${x}px, ${y}px) scale(${2 ** growth})`;
    // The browser would draw the whole enlarged sheet, and then lack the memory for the rest of the page.
    node.style.display = growth > MOST_GROWTH ? 'none' : '';
  }
  function placePin(node: HTMLElement, spot: Spot) {
    const { x, y } = getPlace(spot);
    const isNear = Math.abs(x / view.width - 0.5) < PIN_REACH && Math.abs(y / view.height - 0.5) < PIN_REACH;
    // Every pin in the page slows each movement down, seen or not.
    node.style.display = isNear ? '' : 'none';
    if (isNear) node.style.transform = `translate(${x}px, ${y}px)`;
  }

  function show(newCamera: Camera) {
    camera = keepInWorld(newCamera, view, maxZoom);
    nodesOfSheets.forEach((origin, node) => placeSheet(node, origin));
    pins.forEach((spot, node) => placePin(node, spot));
  }

  function drawSheet() {
    sheets.putInFront(getSheet(camera, view, isResting, sheets.get()[0]));
  }

  function start() {
    if (isResting) onStart();
    isResting = false;
  }

  function rest() {
    isResting = true;
    drawSheet();
    sheets.dropBack();
    onRest(getRegion(camera, view));
  }

  function stop() {
    cancelAnimationFrame(frame);
    goal = camera;
  }

  function run(duration: number, step: (share: number) => void) {
    cancelAnimationFrame(frame);
    start();
    const begin = performance.now();
    function next() {
      const share = duration > 0 ? Math.min(1, (performance.now() - begin) / duration) : 1;
      step(share);
      if (share < 1) frame = requestAnimationFrame(next);
      else rest();
    }
    frame = requestAnimationFrame(next);
  }

  function getDragged(from: Camera, grip: Spot, target: Spot, levels: number) {
    // A zoom past the end must not push the map aside.
    const { zoom } = keepInWorld({ ...from, zoom: from.zoom + levels }, view, maxZoom);
    return dragCamera(from, view, grip, target, zoom - from.zoom);
  }

  function flyTo(target: Camera, duration: number) {
    const from = camera;
    const to = keepInWorld(target, view, maxZoom);
    const way = Math.hypot(to.x - from.x, to.y - from.y) * getWorldSize(Math.min(from.zoom, to.zoom));
    const isFar = Math.abs(to.zoom - from.zoom) > 1 || way > 2 * view.height;
    goal = to;
    // A far flight passes too much to draw it all: only the place where it ends, from the start on.
    if (isFar) sheets.putInFront(getSheet(to, view, true));
    run(duration, (share) => {
      show(getCameraBetween(from, to, 1 - (1 - share) ** 3));
      if (!isFar) drawSheet();
    });
  }

  return {
    sheets,
    getCamera: () => camera,
    getView: () => view,
    getMaxZoom: () => maxZoom,
    setMaxZoom: (zoom: number) => void (maxZoom = zoom),
    setOnStart: (listener: typeof onStart) => void (onStart = listener),
    setOnRest: (listener: typeof onRest) => void (onRest = listener),
    resize(newView: Size) {
      if (newView.width === 0 || newView.height === 0) return; // hidden for the moment
      const isFirst = view.width === 0;
      view = newView;
      show(isFirst ? getCameraOfRegion(initialRegion, view) : camera);
      drawSheet();
    },

    /** Keeps a drawing in place whose upper left corner and zoom are `origin`. */
    addSheet(node: HTMLElement, origin: Camera) {
      nodesOfSheets.set(node, origin);
      placeSheet(node, origin);
      return () => void nodesOfSheets.delete(node);
    },
    addPin(node: HTMLElement, spot: Spot) {
      pins.set(node, spot);
      placePin(node, spot);
      return () => void pins.delete(node);
    },
    noteLoaded(origin: Camera) {
      sheets.noteLoaded(origin);
      if (isResting) sheets.dropBack();
    },

    stop,
    /** For a press that may have stopped a movement. */
    rest: () => void (isResting || rest()),
    flyTo,
    /** What lies under one place of the view comes to lie under another. */
    drag(from: Spot, to: Spot, levels: number) {
      start();
      show(getDragged(camera, from, to, levels));
      goal = camera;
      drawSheet();
    },
    /** Zooms about a place of the view, on top of a zoom that still goes on. */
    zoomBy: (levels: number, at: Spot, duration: number) => flyTo(getDragged(goal, at, at, levels), duration),
    /** Lets the map go at a speed in points per millisecond. */
    glide(speed: Spot) {
      const way = { x: speed.x * GLIDE_TIME, y: speed.y * GLIDE_TIME };
      if (Math.hypot(way.x, way.y) < 10) return rest();
      const from = camera;
      const worldSize = getWorldSize(from.zoom);
      run(GLIDE_TIME * 5, (share) => {
        const done = (1 - Math.exp(-5 * share)) / worldSize;
        show({ ...from, x: from.x - way.x * done, y: from.y - way.y * done });
        drawSheet();
      });
    },
  };
}
