import type { LayoutRectangle, View } from 'react-native';

/** Where a view stands, counted from the corner that a `Modal` over the whole screen begins at. */
export type MeasureOnScreen = (view: View, tell: (place: LayoutRectangle) => void) => void;
