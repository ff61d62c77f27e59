import { api, type MarketingMaterial } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { warn } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { links } from '@/platform/links';
import { Picture, Pressable } from '@/ui/kit';
import { LAYOUT, RV } from '@/ui/theme';

export const BANNER_HEIGHT = RV(130);
/** A wider banner would cut off the words in its picture. */
export const ITEM_WIDTH = Math.min(LAYOUT.window.width / 2, 1.8 * BANNER_HEIGHT);

export const bannerFrame = { width: ITEM_WIDTH, height: BANNER_HEIGHT, borderRadius: RV(10) };

export function Banner({ material }: { material: MarketingMaterial }) {
  const { t } = useTranslation('bottomTabs');
  const link = material.mobileAppDeepLink?.url || material.url;
  if (!link) return <BannerImage material={material} />;
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={t('promo')}
      onPress={() => links.open(link).catch((error) => warn('A banner did not open:', error))}
    >
      <BannerImage material={material} />
    </Pressable>
  );
}

function BannerImage({ material }: { material: MarketingMaterial }) {
  const uri = useCreateLinkWithToken({
    baseUrl: `${api.user.marketing.marketingmaterial.getImageUrl}/${material.id}`,
  });
  return uri && <Picture source={{ uri }} fit="cover" style={bannerFrame} />;
}
