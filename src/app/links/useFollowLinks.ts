import { useEffect } from 'react';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import { links } from '@/platform/links';
import { followLink } from './followLink';

export function useFollowLinks(): void {
  const withCopyTrading = useCopyTradingVisibility();
  useEffect(() => links.listen((url) => followLink(url, withCopyTrading)), [withCopyTrading]);
}
