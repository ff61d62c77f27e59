import { Pressable, type PressableProps } from '@/ui/kit';

/** Somebody who is called by a press. */
export const CallCard = (props: PressableProps) => (
  <Pressable backgroundColor="bgSecondary" borderRadius={12} padding="s16" marginBottom="s8" {...props} />
);
