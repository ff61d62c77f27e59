import type { MetaAccount } from '@/api';
import { formatMoney, getAccountMetaLabel } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { CollapsibleContent, InfoItem } from '@/ui/kit';
import { isInvestorAccount } from '../isInvestorAccount';

interface AccountCardCollapsedContentProps {
  account: MetaAccount;
  expanded: boolean;
}

/** The account's further figures. */
export function AccountCardCollapsedContent({ account, expanded }: AccountCardCollapsedContentProps) {
  const { t } = useTranslation('common');
  const { currency, leverage, credit, equity, platform } = account;
  return (
    <CollapsibleContent expanded={expanded} duration={100} gap="s12" paddingBottom="s16">
      <InfoItem name={t('overview.leverage')} value={`1:${leverage}`} />
      <InfoItem name={t('overview.credit')} value={formatMoney(credit, { currency })} />
      <InfoItem name={t('overview.equity')} value={formatMoney(equity, { currency })} />
      {!isInvestorAccount(account) && (
        <InfoItem name={t('overview.platform')} value={getAccountMetaLabel(platform)} />
      )}
    </CollapsibleContent>
  );
}
