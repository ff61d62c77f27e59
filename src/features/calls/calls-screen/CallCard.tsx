import { Pressable, type PressableProps } from '@/ui/kit';

/** The pressable card of a person who can be called. */
export const CallCard = (props: PressableProps) => (
  <Pressable backgroundColor="bgSecondary" borderRadius={12} padding="s16" marginBottom="s8" {...props} />
);
