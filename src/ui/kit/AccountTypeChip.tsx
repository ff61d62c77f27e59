import { getAccountBadgeColor } from '@/core/units/accountRules';
import { Pill } from './Pill';

interface AccountTypeChipProps {
  accountType?: string | null;
  /** Shown instead of the type's name. The colour still depends on `accountType`. */
  title?: string;
}

export function AccountTypeChip({ accountType, title }: AccountTypeChipProps) {
  const text = title || accountType;
  if (!text) return null;
  return (
    <Pill
      flexShrink={0}
      paddingVertical="s3"
      text={text}
      textVariant="secondary15-500"
      color="darkGreenTag"
      style={{ backgroundColor: getAccountBadgeColor(accountType ?? '') }}
    />
  );
}
