import { Dimensions, StatusBar } from 'react-native';

/** The size of the canvas on which the screens are designed. */
const DESIGN_WIDTH = 393;
const DESIGN_HEIGHT = 852;

/** A taller status bar leaves room for a notch or a camera hole. */
const PLAIN_STATUS_BAR_HEIGHT = 24;

// The size is read only once, because every table of sizes is built when it loads. A fold, a turn or a split screen
// changes the window later, so whatever must fit into it uses `useWindowDimensions`.
const { width, height } = Dimensions.get('window');

const factor = Math.max(Math.min(height * 1.05, DESIGN_HEIGHT), 500) / DESIGN_HEIGHT;

export const LAYOUT = {
  window: { width, height },
  isSmallDevice: width <= 375,
  isIOS: false,
  isAndroid: true,
  isDeviceWithNotch: (StatusBar.currentHeight ?? 0) > PLAIN_STATUS_BAR_HEIGHT,
};

/** Scales a design size to the height of the window: smaller on a short window, never larger. */
export const RV = (size: number) => Number((size * factor).toFixed(2));

export const scaleWidthSize = (size: number) => (width / DESIGN_WIDTH) * size;

export const scaleHeightSize = (size: number) => (height / DESIGN_HEIGHT) * size;
