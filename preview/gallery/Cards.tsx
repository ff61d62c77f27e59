import { type BonusProgram, BonusProgramTransactionEnumOptions, DbQFormStatusEnumOptions } from '@/api';
import { AccountTypeChip } from '@/ui/kit/AccountTypeChip';
import { Avatar } from '@/ui/kit/Avatar';
import { Box } from '@/ui/kit/Box';
import { Card, type CardProps } from '@/ui/kit/Card';
import { DashedLine } from '@/ui/kit/DashedLine';
import { GradientBorderView } from '@/ui/kit/GradientBorderView';
import { InfoCardItem } from '@/ui/kit/InfoCardItem';
import { InfoItem } from '@/ui/kit/InfoItem';
import { LargeAccountCard } from '@/ui/kit/LargeAccountCard';
import { Pill } from '@/ui/kit/Pill';
import { ReviewStatus } from '@/ui/kit/ReviewStatus';
import { CoinScene, RewardPoints } from '@/ui/kit/RewardPoints';
import { Separator } from '@/ui/kit/Separator';
import { Text } from '@/ui/kit/Text';
import { TierBonus } from '@/ui/kit/TierBonus';
import { VerticalSeperator } from '@/ui/kit/VerticalSeperator';
import { account } from './accounts';

const looks: CardProps['variant'][] = [undefined, 'alert', 'overview', 'referral', 'danger', 'promocode'];

const bonus = {
  transactionValueType: BonusProgramTransactionEnumOptions.percent,
  tiers: [
    { minLimit: 100, maxLimit: 999.99, value: 20 },
    { minLimit: 1000, value: 30 },
  ],
} as BonusProgram;

const ring = { colors: ['#FF6E30', '#E64646'], start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

const LONG = 'Brimora Markets Limited, Bank of the Islands, 12 Harbour Road, account 0045 7781 9920 1134';

export function Cards() {
  return (
    <>
      {looks.map((look) => (
        <Card key={String(look)} variant={look}>
          <Text>{look ?? 'No look'}</Text>
        </Card>
      ))}
      <LargeAccountCard item={account} />
      <Box flexDirection="row" gap="s12" alignItems="center">
        <GradientBorderView borderWidth={2} padding={2} borderRadius={100} gradientProps={ring}>
          <Avatar fullName="Vera Lind" backgroundColor="settingsDefaultAvatarInnerBackground" />
        </GradientBorderView>
        <Avatar image="/nowhere.png" fullName="Nico Farr" backgroundColor="greenTag" />
        <AccountTypeChip accountType="Cent" />
        <AccountTypeChip accountType="Pro" />
        <AccountTypeChip accountType="Bonus" title="Gift" />
      </Box>
      <Card variant="overview" gap="s12">
        <InfoItem name="Payment ID" value="88120-445" canCopyValue />
        <InfoItem name="Beneficiary" value={LONG} tooltipText="Who gets the money" canCopyValue />
        <DashedLine />
        <InfoItem name="Fee" value="$ 0.00" textColorValue="green" />
      </Card>
      <Box flexDirection="row" backgroundColor="card" borderRadius={12}>
        <InfoCardItem title="Equity" value="$ 1,204.11" onUpdate={() => {}} />
        <VerticalSeperator marginVertical="s16" />
        <InfoCardItem
          title="Profit"
          value="+ $ 84.20"
          valueTextColor="green"
          isUpdating
          onUpdate={() => {}}
        />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap="s8">
        <Pill text="Maintenance" icon="SettingsAlert" color="orangeDark" backgroundColor="orangeSoft" />
        <Pill text="Coming soon" gradient={['#FFE5AC', '#FFD9B7']} />
        {Object.values(DbQFormStatusEnumOptions).map((status) => (
          <ReviewStatus key={status} status={status} />
        ))}
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s16">
        <CoinScene motif="gift" />
        <RewardPoints value="1,200" />
      </Box>
      <Separator />
      <Card variant="overview">
        <TierBonus bonus={bonus} variant="card" />
      </Card>
      <Card variant="alert">
        <TierBonus bonus={bonus} variant="tooltip" />
      </Card>
    </>
  );
}
