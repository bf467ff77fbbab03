import Svg, { Path, Rect } from 'react-native-svg';

/** The application's mark: a road that turns into the letter C. */
export const AppLogo = () => (
  <Svg width="100%" height="100%" viewBox="0 0 32 32">
    <Rect width={32} height={32} rx={8} fill="#00AAD2" />
    <Path d="M22.5 10.6A9 9 0 1 0 22.5 21.4" stroke="#FFFFFF" strokeWidth={5.4} fill="none" />
    <Path
      d="M22.5 10.6A9 9 0 1 0 22.5 21.4"
      stroke="#00AAD2"
      strokeWidth={0.9}
      strokeDasharray="2.6 2"
      fill="none"
    />
  </Svg>
);
