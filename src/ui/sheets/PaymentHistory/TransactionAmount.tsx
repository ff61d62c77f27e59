import type { FundsTransaction } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import {
  getNetAmount,
  getTransactionDirection,
  getTransactionType,
  type TransactionTypes,
} from '@/core/units/transactions';
import type { FinancialUnit } from '@/core/units/units';
import { Text, type TextProps } from '@/ui/kit/Text';
import type { ColorToken } from '@/ui/theme';

interface Look {
  side: 'from' | 'to';
  sign?: '+' | '-';
  color: ColorToken;
}

const RECEIVED: Look = { side: 'to', sign: '+', color: 'greenTextButton' };
const PAID: Look = { side: 'to', sign: '-', color: 'dangerTextColor' };

/** How transactions look when the history is not that of a single account or wallet. */
const LOOKS: Record<TransactionTypes, Look> = {
  deposit: RECEIVED,
  withdrawal: PAID,
  ct_commission: PAID,
  transfer: { side: 'to', color: 'mainForeground' },
};

function lookOf(transaction: FundsTransaction, unit?: FinancialUnit): Look {
  if (!unit) return LOOKS[getTransactionType(transaction)];
  return getTransactionDirection(transaction, unit) === 'to' ? RECEIVED : { ...PAID, side: 'from' };
}

interface TransactionAmountProps extends Omit<TextProps, 'children'> {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}

/** The amount of the transaction without the fee. */
export function TransactionAmount({ transaction, unit, ...text }: TransactionAmountProps) {
  const { side, sign, color } = lookOf(transaction, unit);
  const party = transaction[side];
  return (
    <Text color={color} {...text}>
      {formatMoney(getNetAmount(party), { currency: party.currency, forcedSign: sign })}
    </Text>
  );
}
