/** Helps the customer to get a whole document into the picture. */
export type CameraGuide = {
  /**
   * A passport open at the photo, where one page lies above the other, or at the registration, where they lie side
   * by side; a card; or a face with a passport open at the photo under it.
   */
  shape: 'spread' | 'wideSpread' | 'card' | 'selfie';
  /** What to photograph, as a ready text. */
  text: string;
  /** Which photos of the series are ready, and the place of this one. */
  series: boolean[];
  current: number;
};
