import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useParams, useStatusBar } from '@/core/hooks';
import { BackButton, Box, Picture } from '@/ui/kit';
import { RV } from '@/ui/theme';

/** Shows pictures side by side, each as large as the screen. */
export function ImageGallery() {
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  const { images } = useParams('ImageGallery');
  useStatusBar({ background: 'darkBackground' });

  return (
    <Box flex={1} backgroundColor="darkBackground">
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
        {images.map((uri) => (
          <SwipeAwayPicture key={uri} uri={uri} onGone={goBack} />
        ))}
      </ScrollView>
      <Box position="absolute" top={top} start={0} padding="s16">
        <BackButton />
      </Box>
    </Box>
  );
}

const FAR_ENOUGH = RV(100);
/** A finger that moves this far sideways turns the page instead of moving the picture. */
const SIDEWAYS = 15;

/** A picture that can be enlarged with two fingers. Swiping it up or down closes the screen. */
function SwipeAwayPicture({ uri, onGone }: { uri: string; onGone: () => void }) {
  const { width, height } = useWindowDimensions();
  const scale = useSharedValue(1);
  const shift = useSharedValue(0);

  const swipe = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetY([-SIDEWAYS, SIDEWAYS])
    .failOffsetX([-SIDEWAYS, SIDEWAYS])
    .onUpdate(({ translationY }) => {
      shift.value = translationY;
    })
    .onEnd(({ translationY }) => {
      if (Math.abs(translationY) < FAR_ENOUGH) {
        shift.value = withTiming(0);
        return;
      }
      shift.value = withTiming(Math.sign(translationY) * height);
      scheduleOnRN(onGone);
    });
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      scale.value = Math.max(1, event.scale);
    })
    .onEnd(() => {
      scale.value = withTiming(1);
    });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: shift.value }, { scale: scale.value }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(swipe, pinch)}>
      <Animated.View style={[{ width, height }, moved]}>
        <Picture source={{ uri }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </GestureDetector>
  );
}
