import type { MetaAccount } from '@/api';

/** An account that follows a copy-trading strategy, by the name of its type. */
export const isInvestorAccount = ({ type }: Pick<MetaAccount, 'type'>) => type.trim() === 'Investor';
