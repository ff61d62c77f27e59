import { api } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { Box, type BoxProps, Picture } from '@/ui/kit';

interface ProductPictureProps extends BoxProps {
  /** If omitted, the area stays blank. */
  imageId?: number;
  /** Fetches the version of the picture that serves as the product's logo. */
  asLogo?: boolean;
}

export function ProductPicture({ imageId, asLogo, ...box }: ProductPictureProps) {
  const uri = useCreateLinkWithToken({
    baseUrl: `${api.user.lp.product.image.getContentUrl}/${imageId}${asLogo ? '/ActiveLogo' : ''}`,
  });
  return (
    <Box borderRadius={12} overflow="hidden" backgroundColor="greyCards" {...box}>
      {uri && imageId ? <Picture source={{ uri }} width="100%" height="100%" fit="cover" /> : null}
    </Box>
  );
}
