/** How far a pointer may move during a press, as on phones. */
const SLOP = 10;

// With a finger the browser tells a drag from a press. With a mouse, whatever moves along would be pressed in the end.
let start = { x: 0, y: 0 };
const isDrag = ({ clientX, clientY }: MouseEvent) => Math.hypot(clientX - start.x, clientY - start.y) > SLOP;
window.addEventListener('pointerdown', ({ clientX, clientY }) => (start = { x: clientX, y: clientY }), true);
// A click from the keyboard has no place.
window.addEventListener(
  'click',
  (event) => event.detail > 0 && isDrag(event) && event.stopPropagation(),
  true,
);

// Pulling at a picture would carry it off instead of moving the slide that it lies on.
window.addEventListener('dragstart', (event) => event.preventDefault());

export {};
