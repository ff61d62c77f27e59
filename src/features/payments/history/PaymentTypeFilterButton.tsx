import { useRef, useState } from 'react';
import type { DbTransTypeEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import { paymentTypes } from '@/ui/constants/paymentTypes';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { FilterButton } from '@/ui/kit/FilterButton';
import { SelectOptionBottomSheet } from '@/ui/kit/SelectOptionBottomSheet';

type PaymentType = keyof typeof paymentTypes;

interface PaymentTypeFilterButtonProps {
  defaultValue?: PaymentType;
  onSelectPaymentTypes: (types: DbTransTypeEnumOptions[]) => void;
}

export function PaymentTypeFilterButton({
  defaultValue = 'all',
  onSelectPaymentTypes,
}: PaymentTypeFilterButtonProps) {
  const { t } = useTranslation('common');
  const sheet = useRef<BottomSheetRef>(null);
  const [chosen, setChosen] = useState(defaultValue);
  const optionOf = (value: PaymentType) => ({ value, title: t(`funds:transaction.types.${value}`) });

  return (
    <>
      <FilterButton label={optionOf(chosen).title} onPress={() => sheet.current?.present()} />
      <SelectOptionBottomSheet
        ref={sheet}
        header={t('type')}
        items={(Object.keys(paymentTypes) as PaymentType[]).map(optionOf)}
        selectedOption={optionOf(chosen)}
        onPressItem={({ value }) => {
          setChosen(value);
          onSelectPaymentTypes(paymentTypes[value].value);
          sheet.current?.dismiss();
        }}
      />
    </>
  );
}
