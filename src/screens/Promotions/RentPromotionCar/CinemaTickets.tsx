/*
 * Draws one outline, TICKET, four times: each ticket is a faint dark copy moved by 3 and 5 units,
 * then the coloured shape over it. Later elements paint over earlier ones, so a shadow has to stay
 * before its ticket. The star and the dotted line repeat the red ticket's turn of 7 degrees and
 * would slip off it if only one angle changed.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { scaleHorizontal } from '@packages/scaling';

/** Two tickets for the film. */
export const CinemaTickets = () => (
  <Svg viewBox="0 0 240 240" style={styles.picture}>
    <Circle cx="120" cy="120" r="100" fill="#E9FBFF" />
    <Path d={TICKET} transform="translate(3 5) rotate(-17 120 120)" fill="#002C5F" opacity={0.1} />
    <Path d={TICKET} transform="rotate(-17 120 120)" fill="#F7B546" />
    <Path d={TICKET} transform="translate(3 5) rotate(7 120 120)" fill="#002C5F" opacity={0.1} />
    <Path d={TICKET} transform="rotate(7 120 120)" fill="#B21F24" />
    <Path
      d="M156 90V150"
      transform="rotate(7 120 120)"
      stroke="#FFFFFF"
      strokeWidth={3}
      strokeLinecap="round"
      strokeDasharray="1 9"
    />
    <Path
      d="M104 98L110 112L125 113L113 123L117 138L104 130L91 138L95 123L83 113L98 112Z"
      transform="rotate(7 120 120)"
      fill="#FFFFFF"
    />
  </Svg>
);

/**
 * Spans 42 to 198 across and 82 to 158 down, so its middle is 120, 120, the very point the
 * rotations turn about.
 */
const TICKET =
  'M48 82H192C195 82 198 85 198 88V106C190 106 184 112 184 120C184 128 190 134 198 134V152C198 155 195 158 192 158H48C45 158 42 155 42 152V134C50 134 56 128 56 120C56 112 50 106 42 106V88C42 85 45 82 48 82Z';

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: scaleHorizontal(200), height: scaleHorizontal(200) },
});
