import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** What a slow double tap takes. Nobody reads a new button and decides to press it in less. */
export const DOUBLE_TAP_TIME = 500;

/**
 * Lies over what has just come up, as its last sibling. A press may bring another button under the finger, and the
 * second half of a double tap must not press that one too.
 */
export function DoubleTapGuard() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, []);
  // Android makes no view of one that draws nothing, unless it is told to.
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
