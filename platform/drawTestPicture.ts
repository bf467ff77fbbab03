/** A document on a table. */
export function drawTestPicture(context: CanvasRenderingContext2D, width: number, height: number) {
  // Places and sizes are fractions of the canvas, the radius one of its width: at 1000 by 600 the
  // sheet starts at 80, 180.
  const fill = (color: string, x: number, y: number, w: number, h: number, radius = 0) => {
    context.fillStyle = color;
    context.beginPath();
    context.roundRect(x * width, y * height, w * width, h * height, radius * width);
    context.fill();
  };
  fill('#565E65', 0, 0, 1, 1);
  fill('#F7F8F8', 0.08, 0.3, 0.84, 0.4, 0.03);
  fill('#B3CBD3', 0.14, 0.37, 0.24, 0.24, 0.01);
  // Five lines of text, 0.05 apart, from 0.38 down to 0.58.
  for (const [row, length] of [0.4, 0.3, 0.44, 0.36, 0.2].entries())
    fill('#2F5688', 0.44, 0.38 + row * 0.05, length, 0.012, 0.005);
}
