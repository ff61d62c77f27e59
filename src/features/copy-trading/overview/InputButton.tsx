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

/**
 * Shows a saved value. A press opens a sheet in which the value can be edited. The typed text is kept until it has been
 * saved, for as long as the component is mounted.
 */
export function InputButton({ label, value, disabled, field, clean = String, onSubmit }: InputButtonProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet();
  const [typed, setTyped] = useState<string>();
  // The text has been saved, perhaps by a request whose response was late or lost. A disabled field does not count,
  // because it may show a value that is still being sent.
  if (typed === value && !disabled) setTyped(undefined);
  const text = typed ?? value;
  const save = () => {
    onSubmit(text);
    sheet.current?.dismiss();
  };

  return (
    <>
      <InputSelect label={label} value={value} disabled={disabled} onPress={() => sheet.current?.present()} />
      <BottomSheetCustom ref={sheet} header="">
        <SheetContent gap="s20">
          <Input
            {...field}
            asBottomSheet
            label={label}
            value={text}
            onChangeText={(changed) => setTyped(clean(changed))}
          />
          <Button variant="primary" size="lg" onPress={save}>
            {t('save')}
          </Button>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
