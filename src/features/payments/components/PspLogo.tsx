import { useState } from 'react';
import { api } from '@/api';
import { API_URL, logError } from '@/core/utils';
import { Picture } from '@/ui/kit';
import { RV } from '@/ui/theme';

const MAX_WIDTH = RV(100);

/**
 * Keeps the picture's proportions. Until the picture has loaded, the view is one pixel wide, because a view without a
 * width would never load it.
 */
export function PspLogo({ pspId, height = RV(28) }: { pspId: number; height?: number }) {
  const [ratio, setRatio] = useState<number>();
  const width = ratio ? Math.min(height * ratio, MAX_WIDTH) : 1;
  return (
    <Picture
      source={{ uri: `${API_URL}${api.user.psp.getLogoUrl}/${pspId}` }}
      width={width}
      height={ratio ? width / ratio : RV(24)}
      onLoad={(size) => setRatio(size.width / size.height)}
      onError={() => logError({ namespace: 'PspCard', errorObject: new Error('PSP image error') })}
    />
  );
}
