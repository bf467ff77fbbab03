import { backSpaceIcon, pinCodeStyles } from './pinCodeStyles';

/** What every pad of the application is given. */
export const pinPadLook = {
  containerStyle: pinCodeStyles.container,
  titleStyle: pinCodeStyles.title,
  dotsContainerStyle: pinCodeStyles.dotsContainer,
  dotsItemStyle: pinCodeStyles.dotsItem,
  activeDotColor: '',
  numPadItemStyle: pinCodeStyles.numPadItem,
  numPadItemTextStyle: pinCodeStyles.numPadItemText,
  backSpaceIcon,
};
