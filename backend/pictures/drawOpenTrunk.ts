import { drawCar } from './drawCar.ts';

// All in the plane of the car's picture: centimetres from the foot of the rear wheel, y downwards.
const HINGE = [-24, -141];
const OPENING = 'M-90 -66L-49 -66C-45 -92 -38 -116 -20 -141L-20 -170H-90Z';
/** As the opening, without the spoiler, which would point at the sky. */
const GATE = 'M-90 -66L-49 -66C-45 -92 -38 -116 -20 -141L-34 -137L-57 -107L-90 -100Z';
const SWING = 77;

/** A car from the side with its tailgate lifted, in a round frame. Dots show how far the tailgate swings. */
export function drawOpenTrunk() {
  const car = drawCar({
    body: 'hatchback',
    length: 399,
    axleDistance: 252,
    height: 149.5,
    wheel: 3,
    paint: '#10A3C8',
    view: 'side',
  }).replace('<svg ', '<svg id="car" x="-134.5" y="-156" ');

  const dots = Array.from({ length: 11 }, (_, place) => {
    const angle = ((116 + place * 7) * Math.PI) / 180;
    const [x, y] = [HINGE[0] + 96 * Math.cos(angle), HINGE[1] + 96 * Math.sin(angle)];
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="2.6" fill="#F7B546"/>`;
  });

  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="320" height="320" viewBox="-160 -263 320 320">
<defs>${car}
<clipPath id="frame"><circle cx="0" cy="-103" r="160"/></clipPath>
<clipPath id="gate"><path d="${GATE}"/></clipPath>
<clipPath id="rest"><path clip-rule="evenodd" d="M-200 -300H400V100H-200Z${OPENING}"/></clipPath></defs>
<circle cx="0" cy="-103" r="160" fill="#E9FBFF"/>
<g clip-path="url(#frame)">
<path d="M-58 -66L-48 -64C-42 -92 -34 -116 -16 -139L-26 -140C-42 -116 -50 -92 -58 -66Z" fill="#1C2731"/>
<g clip-path="url(#rest)"><use xlink:href="#car"/></g>
<path d="M-44 -88L-74 -146" stroke="#5E5E69" stroke-width="2.4" stroke-linecap="round"/>
<g transform="rotate(${SWING} ${HINGE.join(' ')})"><g clip-path="url(#gate)"><use xlink:href="#car"/></g></g>
${dots.join('')}</g></svg>`;
}
