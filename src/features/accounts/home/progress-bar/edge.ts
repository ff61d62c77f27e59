import { COLORS } from '@/ui/theme';

export interface EdgeProps {
  isSuccess: boolean;
  inProcess: boolean;
  /** Of the step that the edge belongs to. */
  height?: number;
  /** For languages that are read from the right. */
  mirror?: boolean;
}

export const edgeColors = ({ isSuccess, inProcess }: Pick<EdgeProps, 'isSuccess' | 'inProcess'>) => ({
  body: isSuccess ? COLORS.summerSoft : inProcess ? COLORS.orangeSoft : COLORS.gray50,
  border: inProcess ? COLORS.orange200 : COLORS.gray200,
});
