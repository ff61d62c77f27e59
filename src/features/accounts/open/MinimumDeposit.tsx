import { useRef, useState } from 'react';
import type { MetaAccountType } from '@/api';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, Icon, Pressable, SelectBottomSheet, Text } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { minimumDepositOf } from './minimumDepositOf';

interface MinimumDepositProps {
  accountType: MetaAccountType;
  disabled: boolean;
}

/** The minimum deposit of an account type; a press shows it in another of its currencies. */
export function MinimumDeposit({ accountType: { currencies }, disabled }: MinimumDepositProps) {
  const { t } = useTranslation('addAccount');
  const { colors } = useTheme();
  const sheet = useRef<BottomSheetRef>(null);
  const [chosen, setChosen] = useState(currencies[0]);
  const hasChoice = currencies.length > 1;

  return (
    <>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="s4"
        accessibilityRole={hasChoice ? 'button' : 'none'}
        disabled={disabled || !hasChoice}
        onPress={() => sheet.current?.present()}
      >
        <Text variant="secondary16-500" color="mainForeground">
          {chosen ? minimumDepositOf(chosen) : '-'}
        </Text>
        {hasChoice ? <Icon name="ChevronDownSmall" width={RV(14)} color={colors.mainForeground} /> : null}
      </Pressable>
      <SelectBottomSheet
        ref={sheet}
        label={t('minimumDeposit')}
        data={currencies}
        value={chosen}
        onChange={setChosen}
        getOptionLabel={(option) => `${option.currency} - ${minimumDepositOf(option)}`}
        getOptionValue={({ currency }) => currency}
      />
    </>
  );
}
