/** "light": white text and icons, for dark pictures. */
export type StatusBarStyle = 'light' | 'dark' | 'default';

/** Screens draw under the bar on both systems, so that its background is theirs. */
export type StatusBar = {
  setStyle(style: StatusBarStyle): void;
  /** Lays a style over the present one; the returned function takes it away again. */
  push(style: StatusBarStyle): () => void;
};
