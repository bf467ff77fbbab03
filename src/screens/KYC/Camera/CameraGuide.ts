/** Helps the customer to get a whole document into the picture. */
export type CameraGuide = {
  /** A passport with both pages open, a card, or a face with an open passport under it. */
  shape: 'spread' | 'card' | 'selfie';
  /** What to photograph, as a ready text. */
  text: string;
  /** Which photos of the series are ready, and the place of this one. */
  series: boolean[];
  current: number;
};
