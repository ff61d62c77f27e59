import { useState } from 'react';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  Button,
  Input,
  type InputProps,
  InputSelect,
  SheetContent,
  useSheet,
} from '@/ui/kit';

interface InputButtonProps {
  label: string;
  value: string;
  disabled?: boolean;
  field: InputProps;
  /** Removes the characters that the field does not accept. */
  clean?: (text: string) => string;
  onSubmit: (text: string) => void;
}

/** Shows a saved value. A press opens a sheet in which the value can be edited. */
export function InputButton({ label, value, disabled, field, clean = String, onSubmit }: InputButtonProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet();
  const [draft, setDraft] = useState('');
  const edit = () => {
    setDraft(value);
    sheet.current?.present();
  };
  const save = () => {
    onSubmit(draft);
    sheet.current?.dismiss();
  };

  return (
    <>
      <InputSelect label={label} value={value} disabled={disabled} onPress={edit} />
      <BottomSheetCustom ref={sheet} header="">
        <SheetContent gap="s20">
          <Input
            {...field}
            asBottomSheet
            label={label}
            value={draft}
            onChangeText={(text) => setDraft(clean(text))}
          />
          <Button variant="primary" size="lg" onPress={save}>
            {t('save')}
          </Button>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
