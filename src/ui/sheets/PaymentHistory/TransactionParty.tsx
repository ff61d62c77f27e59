import { ActivityIndicator } from 'react-native';
import { api, DbContestTransactionTypeEnumOptions, type FundsTransaction, type TransactionSide } from '@/api';
import { getTransactionDirection } from '@/core/units/transactions';
import { type FinancialUnit, getAccountName, isLocalDepositor } from '@/core/units/units';
import { type TextKey, useTranslation } from '@/i18n';
import { Text } from '@/ui/kit/Text';

const CONTEST_SOURCES: Partial<Record<DbContestTransactionTypeEnumOptions, TextKey>> = {
  [DbContestTransactionTypeEnumOptions.takeEntryFee]: 'contests:contestEntryFee',
  [DbContestTransactionTypeEnumOptions.returnEntryFee]: 'contests:contestEntryFee',
  [DbContestTransactionTypeEnumOptions.reward]: 'contests:contestReward',
};

/** The other party of the transaction, as seen from `unit`. */
export function TransactionSource({
  transaction,
  unit,
}: {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}) {
  const { t } = useTranslation();
  const contest = transaction.contestTransactionType;
  if (contest) return <Party>{t(CONTEST_SOURCES[contest] ?? 'contests:contest')}</Party>;
  const isGiver = unit && getTransactionDirection(transaction, unit) === 'from';
  return <SideParty side={isGiver ? transaction.to : transaction.from} />;
}

export const TransactionDestination = ({ transaction }: { transaction: FundsTransaction }) => (
  <SideParty side={transaction.to} />
);

function SideParty({ side }: { side: TransactionSide }) {
  const { metaAccountLogin, metaAccountName, pspName, walletId } = side;
  if (metaAccountLogin) return <Party>{getAccountName(metaAccountName, metaAccountLogin)}</Party>;
  if (pspName) return <Party>{pspName}</Party>;
  return walletId ? <WalletTransactionSource walletId={walletId} /> : null;
}

function WalletTransactionSource({ walletId }: { walletId: number }) {
  const { t } = useTranslation();
  const { data: wallets, isLoading } = api.user.wallet.useGetAllQuery();
  if (isLoading) return <ActivityIndicator size="small" />;
  const wallet = wallets?.find(({ id }) => id === walletId);
  return <Party>{t(isLocalDepositor(wallet) ? 'funds:local_depositor' : 'common:units.wallet')}</Party>;
}

const Party = ({ children }: { children: string }) => (
  <Text variant="secondary17-500" textAlign="right">
    {children}
  </Text>
);
