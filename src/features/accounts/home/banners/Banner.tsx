import type { MarketingMaterial } from '@/api';
import { warn } from '@/core/errors/warn';
import { links } from '@/platform/links';
import { Pressable } from '@/ui/kit';
import { BannerImage } from './BannerImage';

export function Banner({ material }: { material: MarketingMaterial }) {
  const link = material.mobileAppDeepLink?.url || material.url;
  if (!link) return <BannerImage material={material} />;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => links.open(link).catch((error) => warn('A banner did not open:', error))}
    >
      <BannerImage material={material} />
    </Pressable>
  );
}
