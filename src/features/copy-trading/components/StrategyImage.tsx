import { api } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { Disc, Picture } from '@/ui/kit';

interface StrategyImageProps {
  strategyId: number;
  size: number;
}

/** A strategy's logo. A grey disc is its placeholder while it loads. */
export function StrategyImage({ strategyId, size }: StrategyImageProps) {
  const uri = useCreateLinkWithToken({ baseUrl: `${api.user.ct.rating.getAvatarUrl}/${strategyId}` });
  return (
    <Disc size={size} backgroundColor="gray100" overflow="hidden">
      {uri ? <Picture source={{ uri }} width={size} height={size} fit="cover" /> : null}
    </Disc>
  );
}
