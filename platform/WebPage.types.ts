import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  /** Change the `key` to load the same address afresh. */
  address: string;
  /** Fills what is left of the screen when absent. */
  style?: StyleProp<ViewStyle>;
  /** Runs in the page whenever one has loaded, and whenever it changes. Texts go into it through `JSON.stringify`. */
  script?: string;
  hasCache?: boolean;
  /** Lets pages keep data of their own. */
  hasStorage?: boolean;
  /** Reports where the page goes, redirects included. An address may come several times. */
  onAddress?: (address: string) => void;
  /** A page can be read. Its pictures may still be on their way. */
  onShow?: () => void;
  /** A page did not come. With a `status`, the server sent one that says what is wrong, and it shows. */
  onError?: (status?: number) => void;
};
