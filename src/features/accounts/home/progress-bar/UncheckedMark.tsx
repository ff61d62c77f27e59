import { Box } from '@/ui/kit';

export const MARK_SIZE = 14;

/** Stands where a check comes once the step is done. */
export const UncheckedMark = () => (
  <Box
    width={MARK_SIZE}
    height={MARK_SIZE}
    borderRadius={MARK_SIZE / 2}
    borderWidth={1}
    borderColor="icons"
  />
);
