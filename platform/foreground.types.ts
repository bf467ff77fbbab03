export type ForegroundState = 'active' | 'inactive' | 'background';

export type Foreground = {
  getState(): ForegroundState;
  /** Returns the function that ends the listening. */
  onChange(listener: (state: ForegroundState) => void): () => void;
};
