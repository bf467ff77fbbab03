/**
 * Adds two routes without parameters to React Navigation's global root list.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Init: undefined;
      Error: undefined;
    }
  }
}

export {};
