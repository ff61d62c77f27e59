import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBar } from '@/core/hooks';
import type { RootStackParams } from '@/core/navigation/params';
import { BackButton } from '@/ui/kit/BackButton';
import { Box } from '@/ui/kit/Box';
import { SwipeAwayPicture } from './SwipeAwayPicture';

/** Pictures one beside the other, each as large as the screen. */
export function ImageGallery() {
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  const { images } = useRoute<RouteProp<RootStackParams, 'ImageGallery'>>().params;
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
