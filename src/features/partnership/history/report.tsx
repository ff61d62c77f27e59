import type { WalletOperationsRow, WalletOperationsSummary } from '@/api';
import { useAction } from '@/core/hooks';
import { formatUsd, saveFile } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { dialogs } from '@/platform/dialogs';
import { Box, Button, ColumnTable, Icon, Separator, Stub, Text } from '@/ui/kit';
import { plain } from '../figures';
import { RowBlockCell } from '../parts';
import { reportDay, toCsv } from './csv';

const TEXTS = 'partnershipSection.walletHistoryTable';

interface SummaryProps {
  summary: WalletOperationsSummary;
  /** Whether the user receives cashback. Other users do not see the cashback figures. */
  isRecipient: boolean;
}

const aboveNought = (total: number) => (total > 0 ? plain(total) : '-');

export function WalletHistorySummary({ summary, isRecipient }: SummaryProps) {
  const { t } = useTranslation('settings');
  return (
    <Box gap="s12" padding="s16" borderRadius={12} backgroundColor="greyCards">
      <Box flexDirection="row" gap="s12">
        <RowBlockCell value={aboveNought(summary.total)} description={t(`${TEXTS}.totalCommissions`)} />
        <RowBlockCell value={aboveNought(summary.totalRebate)} description={t(`${TEXTS}.rebates`)} />
      </Box>
      <Separator />
      <Box flexDirection="row" gap="s12">
        <RowBlockCell
          value={aboveNought(summary.totalAdditionalCommission)}
          description={t(`${TEXTS}.addComission`)}
        />
        {isRecipient && summary.totalCashback > 0 ? (
          <RowBlockCell value={plain(summary.totalCashback)} description={t(`${TEXTS}.cashbacks`)} />
        ) : null}
      </Box>
    </Box>
  );
}

interface RowsProps extends Pick<SummaryProps, 'isRecipient'> {
  data: WalletOperationsRow[];
}

/** Saves the rows of the current page as a CSV file. */
export function DownloadCSVButton({ data, isRecipient }: RowsProps) {
  const download = useAction({
    name: 'DownloadCSVButton',
    perComponent: true,
    takesItsTime: true,
    perform: async () =>
      saveFile({ data: toCsv(data, isRecipient), mimeType: 'text/csv', fileName: 'wallet-history.csv' }),
    onFailure: () => {
      dialogs.alert('Error', 'Failed to download CSV file');
      return true;
    },
  });
  return (
    <Button
      variant="greyButton"
      size="md"
      gap="s8"
      accessibilityLabel="CSV"
      loading={download.isBusy}
      onPress={() => download.run()}
    >
      <Icon name="Download" width={18} />
      <Text variant="secondary15-500">CSV</Text>
    </Button>
  );
}

export function WalletHistoryTable({ data, isRecipient }: RowsProps) {
  const { t } = useTranslation('settings');
  const column = (label: string, width: number, cell: (row: WalletOperationsRow) => string) => ({
    label,
    width,
    cell,
  });
  const columns = [
    column('ID', 50, (row) => String(row.id)),
    column(t(`${TEXTS}.date`), 120, reportDay),
    column(t(`${TEXTS}.rebates`), 100, (row) => plain(row.rebate)),
    ...(isRecipient ? [column(t(`${TEXTS}.cashbacks`), 100, (row) => plain(row.cashback))] : []),
    column(t(`${TEXTS}.addComission`), 200, (row) => formatUsd(row.additionalCommission)),
    column(t(`${TEXTS}.withdrawalToWallet`), 200, (row) => formatUsd(row.withdrawal)),
  ];

  return (
    <ColumnTable
      columns={columns}
      rows={data}
      empty={
        <Stub image={<Icon name="EmptyInvestors" width={110} height={100} />}>{t(`${TEXTS}.noHistory`)}</Stub>
      }
    />
  );
}
