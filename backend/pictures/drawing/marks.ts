/** The two marks that pictures are made of. */
const part = (name: string, opacity: number) => (opacity < 1 ? ` ${name}-opacity="${opacity}"` : '');

/**
 * Full opacity writes no attribute, which keeps the text short.
 */
export const fill = (path: string, color: string, opacity = 1) =>
  `<path d="${path}" fill="${color}"${part('fill', opacity)}/>`;

/**
 * SVG fills paths black by default, hence the explicit none.
 */
export const line = (path: string, width: number, color: string, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}"${part('stroke', opacity)}/>`;
