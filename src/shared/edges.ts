import type { Edge } from 'react-native-safe-area-context';

// Sides that a `SafeAreaView` keeps clear of the system's bars and the screen's cut-outs.
export const EDGES_ONLY_BOTTOM: Edge[] = ['bottom'];
export const EDGES_WITHOUT_TOP: Edge[] = ['left', 'right', 'bottom'];

/** @public The rest of the set. */
export const EDGES_ALL: Edge[] = ['top', 'bottom', 'left', 'right'],
  EDGES_DEFAULT = EDGES_ALL,
  EDGES_ONLY_TOP: Edge[] = ['top'],
  EDGES_ONLY_LEFT: Edge[] = ['left'],
  EDGES_ONLY_RIGHT: Edge[] = ['right'],
  EDGES_VERTICAL: Edge[] = ['top', 'bottom'],
  EDGES_HORIZONTAL: Edge[] = ['left', 'right'],
  EDGES_TOP_LEFT: Edge[] = ['top', 'left'],
  EDGES_TOP_RIGHT: Edge[] = ['top', 'right'],
  EDGES_BOTTOM_LEFT: Edge[] = ['left', 'bottom'],
  EDGES_BOTTOM_RIGHT: Edge[] = ['right', 'bottom'],
  EDGES_WITHOUT_LEFT: Edge[] = ['top', 'right', 'bottom'],
  EDGES_WITHOUT_RIGHT: Edge[] = ['top', 'left', 'bottom'],
  EDGES_WITHOUT_BOTTOM: Edge[] = ['top', 'left', 'right'];
