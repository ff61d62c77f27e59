import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { api, type LpGood, type LpProductImage } from '@/api';
import { useTranslation } from '@/i18n';
import { video } from '@/platform/video';
import { Box, Icon, Picture, Pressable, QueryView, Spinner } from '@/ui/kit';
import { LAYOUT } from '@/ui/theme';
import { ProductPicture } from '../components/ProductPicture';
import { extractVideoId, thumbnailOf } from './videos';

const HEIGHT = (LAYOUT.window.width - 32) * 0.5625;
const TILE = 50;
const TILE_GAP = 8;

interface Medium {
  id: number;
  videoId?: string;
}

/** The pictures and videos in their order, without the videos that cannot be played. */
const mediaOf = (items: LpProductImage[]) =>
  [...items]
    .sort((one, other) => one.position - other.position)
    .flatMap(({ id, type, youtubeUrl }): Medium[] => {
      if (type === 'image') return [{ id }];
      const videoId = extractVideoId(youtubeUrl);
      return videoId ? [{ id, videoId }] : [];
    });

export function MarketGoodCarousel({ good }: { good: LpGood }) {
  const items = api.user.lp.product.image.useGetProductImagesQuery(good.id, {
    query: { queryKey: [good.id], staleTime: 0, gcTime: 0 },
  });
  return (
    <QueryView
      query={items}
      waiting={
        <Box height={HEIGHT + 14 + TILE} justifyContent="center">
          <Spinner />
        </Box>
      }
    >
      {(loaded) => <Gallery media={mediaOf(loaded)} />}
    </QueryView>
  );
}

function Gallery({ media }: { media: Medium[] }) {
  const { t } = useTranslation('loyaltyProgram');
  const [index, setIndex] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  const strip = useRef<FlatList<Medium>>(null);
  // Stops the video when another screen covers this one.
  useFocusEffect(useCallback(() => () => setIsPlaying(false), []));

  const selected = media[index];
  if (!selected) return null;

  const select = (next: number) => {
    if (next === index || !media[next]) return;
    setIndex(next);
    setIsPlaying(false);
    strip.current?.scrollToOffset({ offset: Math.max(0, next - 2) * (TILE + TILE_GAP) });
  };
  const arrow = (step: 1 | -1) => (
    <Pressable
      accessibilityLabel={t(step > 0 ? 'common:spoken.next' : 'common:spoken.previous')}
      hitSlop={12}
      opacity={media[index + step] ? 1 : 0.3}
      onPress={() => select(index + step)}
    >
      <Icon name="ChevronRight" transform={[{ scaleX: step }]} />
    </Pressable>
  );

  return (
    <Box gap="s14">
      <Box height={HEIGHT} borderRadius={12} overflow="hidden">
        {!selected.videoId ? (
          <ProductPicture imageId={selected.id} height={HEIGHT} />
        ) : isPlaying ? (
          <video.Player videoId={selected.videoId} height={HEIGHT} />
        ) : (
          <Pressable accessibilityLabel={t('media.play')} onPress={() => setIsPlaying(true)}>
            <Thumbnail videoId={selected.videoId} height={HEIGHT} iconSize={100} />
          </Pressable>
        )}
      </Box>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        {arrow(-1)}
        <Box width="75%">
          <FlatList
            ref={strip}
            horizontal
            bounces={false}
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.strip}
            data={media}
            extraData={index}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: { id, videoId }, index: at }) => (
              <Pressable
                accessibilityLabel={t('media.item', { number: at + 1 })}
                aria-selected={at === index}
                width={TILE}
                borderRadius={8}
                overflow="hidden"
                opacity={at === index ? 1 : 0.5}
                onPress={() => select(at)}
              >
                {videoId ? (
                  <Thumbnail videoId={videoId} height={TILE} iconSize={30} />
                ) : (
                  <ProductPicture imageId={id} height={TILE} borderRadius={0} />
                )}
              </Pressable>
            )}
          />
        </Box>
        {arrow(1)}
      </Box>
    </Box>
  );
}

const Thumbnail = ({ videoId, height, iconSize }: { videoId: string; height: number; iconSize: number }) => (
  <Box height={height} backgroundColor="greyCards">
    <Picture source={{ uri: thumbnailOf(videoId) }} width="100%" height={height} fit="cover" />
    <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
      <Icon name="PlayCircle" width={iconSize} />
    </Box>
  </Box>
);

const styles = StyleSheet.create({ strip: { flexGrow: 1, justifyContent: 'center', gap: TILE_GAP } });
