import type { Edge } from 'react-native-safe-area-context';

// Sides that a `SafeAreaView` keeps clear of the system's bars and the screen's cut-outs.
export const EDGES_ALL: Edge[] = ['top', 'bottom', 'left', 'right'];
export const EDGES_DEFAULT = EDGES_ALL;
export const EDGES_ONLY_TOP: Edge[] = ['top'];
export const EDGES_ONLY_BOTTOM: Edge[] = ['bottom'];
export const EDGES_ONLY_LEFT: Edge[] = ['left'];
export const EDGES_ONLY_RIGHT: Edge[] = ['right'];
export const EDGES_VERTICAL: Edge[] = ['top', 'bottom'];
export const EDGES_HORIZONTAL: Edge[] = ['left', 'right'];
export const EDGES_TOP_LEFT: Edge[] = ['top', 'left'];
export const EDGES_TOP_RIGHT: Edge[] = ['top', 'right'];
export const EDGES_BOTTOM_LEFT: Edge[] = ['left', 'bottom'];
export const EDGES_BOTTOM_RIGHT: Edge[] = ['right', 'bottom'];
export const EDGES_WITHOUT_TOP: Edge[] = ['left', 'right', 'bottom'];
export const EDGES_WITHOUT_LEFT: Edge[] = ['top', 'right', 'bottom'];
export const EDGES_WITHOUT_RIGHT: Edge[] = ['top', 'left', 'bottom'];
export const EDGES_WITHOUT_BOTTOM: Edge[] = ['top', 'left', 'right'];
