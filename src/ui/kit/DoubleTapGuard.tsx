import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The duration of a slow double tap, in ms. No user can read a new button and decide to press it in less time. */
export const DOUBLE_TAP_TIME = 500;

/**
 * Blocks presses on what has just appeared: a new button may lie under the finger, and the second half of a double
 * tap must not press it. Render the guard as the last sibling, so that it lies on top.
 */
export function DoubleTapGuard() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, []);
  // React Native 0.86 creates no native view for an empty `View`, unless `collapsable` is false.
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
