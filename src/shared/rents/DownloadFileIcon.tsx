/*
 * Draws an arrow pointing down to a base line; the drawing keeps its 16 by 20 coordinates and is
 * scaled to the given size.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * `testIdPrefix` becomes the whole `testID`, with nothing added.
 */
type DownloadFileIconProps = { width?: number; height?: number; color?: string; testIdPrefix?: string };

/** A document that can be saved. */
export const DownloadFileIcon = ({
  width = 16,
  height = 20,
  color = '#000',
  testIdPrefix,
}: DownloadFileIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 16 20" fill="none" testID={testIdPrefix}>
    <Path
      d="M8 2V14M3 9L8 14L13 9M1 18H15"
      stroke={color}
      strokeWidth={1.75}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
