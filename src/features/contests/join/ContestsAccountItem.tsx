/*
 * Renders one account of the join list with its type, login, name and balance, and the action open
 * to it. The shared rules reduce the account, the contest and the permission to join to a single
 * offer, and the right column is drawn from that offer alone. The offers exclude each other, so a
 * row has at most one button. A deposit first loads the full account and only then goes on to the
 * payment.
 */
import { api, type ContestAccount, type ContestSingleResult } from '@/api';
import { useAction, useDepositWithdrawalHandlers, useLocalizable } from '@/core/hooks';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Box, Button, Separator, Text } from '@/ui/kit';
import { JoinContestButton, LeaveContestButton } from '../components';
import { offerFor } from '../rules';

interface ContestsAccountItemProps {
  data: ContestSingleResult;
  account: ContestAccount;
  isJoinAllowed: boolean;
}

/**
 * Spread into the join, leave and deposit buttons, so that whichever one a row shows has the same
 * size.
 */
const IN_ROW = { size: 'md', paddingHorizontal: 's16' } as const;

export function ContestsAccountItem({ data, account, isJoinAllowed }: ContestsAccountItemProps) {
  const { t } = useTranslation('contests');
  const localize = useLocalizable();
  const { id, login, name, type, balance, currency, localizableValidationResult } = account;
  // The values are matched as strings below, and the prefix "reasons" covers two of them. An
  // account that lacks money, for a user without a participation, yields "reasons and deposit" and
  // so gets both the text and the button.
  const offer = offerFor(account, data, isJoinAllowed);
  // Reasons that have no text are dropped, because they would leave blank lines when the rest are
  // joined with line breaks. The offer is computed from the unfiltered list, so dropping a reason
  // here does not make the account eligible.
  const reasons = localizableValidationResult.map((reason) => localize(reason)).filter(Boolean);

  return (
    <Box {...screenReader.frame({ role: 'group', 'aria-label': login })} gap="s12">
      <Separator />
      <Box flexDirection="row" alignItems="center" gap="s8">
        <Box flex={1} gap="s2">
          <Text variant="secondary13-500" color="contestSecondTextColor">
            {type.name}
          </Text>
          <Text variant="secondary15-500" color="gray900">
            {login}
          </Text>
          {name ? (
            <Text variant="secondary13-400" numberOfLines={1}>
              {name}
            </Text>
          ) : null}
        </Box>
        {/* In a narrow column the text wraps between the currency and the number. The number itself never breaks. */}
        <Text variant="secondary14-500" color="gray900" flex={1} numberOfLines={2} adjustsFontSizeToFit>
          {formatMoney(balance, { currency })}
        </Text>
        <Box flex={1} alignItems="flex-end" gap="s8">
          {offer.startsWith('reasons') && (
            <Text variant="secondary12-400" color="gray600" textAlign="right">
              {reasons.join('\n')}
            </Text>
          )}
          {offer === 'reasons and deposit' && <DepositButton accountId={id} />}
          {offer === 'join' && (
            <JoinContestButton
              {...IN_ROW}
              contest={data.contest}
              accountId={id}
              title={t('joinContestModal.join')}
            />
          )}
          {offer === 'leave' && <LeaveContestButton {...IN_ROW} contest={data.contest} title={t('leave')} />}
        </Box>
      </Box>
    </Box>
  );
}

/**
 * The contest service returns too few fields of an account for a payment, so the account is fetched from the main
 * backend.
 */
function DepositButton({ accountId }: { accountId: number }) {
  const { t } = useTranslation('contests');
  const { handleDepositPress } = useDepositWithdrawalHandlers('contest');
  const deposit = useAction({
    name: 'contestDeposit',
    key: accountId,
    // The request belongs to the press of the button, so showing a page of accounts does not load
    // every account from the main backend.
    perform: () => api.user.meta.account.getSingle(accountId),
    onward: handleDepositPress,
  });
  return (
    <Button variant="greyButton" {...IN_ROW} loading={deposit.isBusy} onPress={deposit.run}>
      {t('contestCard.deposit')}
    </Button>
  );
}
