import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** A town at night: the ground under the car that plays in a film. */
export const PromotionGround = () => (
  <View style={styles.ground}>
    <Svg width="100%" height="100%" viewBox="0 0 281 175" preserveAspectRatio="xMidYMax slice">
      <Path
        d="M120 175V104H140V84H156V112H172V70H190V96H206V124H222V90H240V76H254V118H270V100H281V175Z"
        fill="#24272B"
      />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
