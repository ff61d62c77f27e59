import { useRef } from 'react';
import type { MetaAccountBonus } from '@/api';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit';
import { BonusActionBottomSheet } from './BonusActionBottomSheet';
import { bonusActions } from './bonusActions';
import { bonusCardOf } from './bonusCardOf';
import { LoadingBonusCard } from './LoadingBonusCard';
import { OverviewInfoCardItem } from './OverviewInfoCardItem';
import type { OverviewCardProps } from './overviewCard';
import { useBonusRows } from './useBonusRows';

/** The bonus that the account carries, and what can be done with its money. */
export function BonusInfoCard(props: OverviewCardProps) {
  const { account, bonus } = props;
  const card = bonusCardOf(account, bonus);
  if (card === 'loading') return <LoadingBonusCard />;
  return card === 'bonus' && bonus ? <CurrentBonusCard {...props} bonus={bonus} /> : null;
}

function CurrentBonusCard({ account, bonus, refetchData }: OverviewCardProps & { bonus: MetaAccountBonus }) {
  const { t } = useTranslation('funds');
  const rows = useBonusRows(account, bonus);
  const action = bonusActions[bonus.type];
  const confirmation = useRef<BottomSheetRef>(null);

  return (
    <>
      <OverviewInfoCardItem
        iconName="BonusCircle"
        value={bonus.bonusProgram ?? ''}
        label={t('overview.usedBonus')}
        additionalInfo={rows}
        buttonText={action && t(action.button)}
        buttonDisabled={!action?.isEnabled(bonus)}
        onButtonPress={() => confirmation.current?.present()}
      />
      {action ? (
        <BonusActionBottomSheet
          ref={confirmation}
          action={action}
          bonus={bonus}
          currency={account.currency}
          onSettled={refetchData}
        />
      ) : null}
    </>
  );
}
