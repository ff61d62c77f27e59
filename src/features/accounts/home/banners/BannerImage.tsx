import { Image } from 'react-native';
import { api, type MarketingMaterial } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { bannerFrame } from './bannerSize';

export function BannerImage({ material }: { material: MarketingMaterial }) {
  const uri = useCreateLinkWithToken({
    baseUrl: `${api.user.marketing.marketingmaterial.getImageUrl}/${material.id}`,
  });
  return uri && <Image source={{ uri }} style={bannerFrame} />;
}
