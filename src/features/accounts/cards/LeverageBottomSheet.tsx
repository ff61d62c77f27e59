import type { Ref } from 'react';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, ButtonIcon, SelectBottomSheet, useSheet } from '@/ui/kit';

interface LeverageBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  /** What the account's type allows, in this order. */
  leverages: readonly number[];
  currentLeverage: number;
  onChangeLeverage: (leverage: number) => void;
}

const HALF = ['50%'];

/** The choice of a leverage, with the button that opens it. */
export function LeverageBottomSheet({
  ref,
  leverages,
  currentLeverage,
  onChangeLeverage,
}: LeverageBottomSheetProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet(ref);

  return (
    <>
      <ButtonIcon
        iconName="PenInSquare"
        iconColor="green"
        color="green"
        gap="s6"
        padding="s16"
        textVariant="secondary18-400"
        onPress={() => sheet.current?.present()}
      >
        {t('edit')}
      </ButtonIcon>
      <SelectBottomSheet
        ref={sheet}
        label={t('addAccount:leverageHeader')}
        data={leverages}
        value={currentLeverage}
        onChange={onChangeLeverage}
        snapPoints={HALF}
      />
    </>
  );
}
