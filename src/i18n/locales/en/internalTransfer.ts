export const internalTransfer = {
  amount: 'Amount',
  from: 'From',
  not_confirmed: 'The transfer was not made. It still needs your confirmation.',
  success_message: 'Money transferred successfully',
  to: 'To',
  swap: 'Swap source and target',
  transfer: 'Transfer',
  in_unit_currency: 'In {{unit}} currency',
  errors: {
    exceeds_withdrawal_limit: 'Amount exceeds withdrawal limit ({{amount}})',
    should_be_rounded_to_hundredths: 'Amount should be rounded to hundredths',
    should_not_exceed_balance: 'Amount should not exceed balance ({{amount}})',
  },
} as const;
