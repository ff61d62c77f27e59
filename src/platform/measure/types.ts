import type { LayoutRectangle, View } from 'react-native';

/** Reports where a view lies, counted from the corner at which a full-screen `Modal` begins. */
export type MeasureOnScreen = (view: View, tell: (place: LayoutRectangle) => void) => void;
