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
 * saved or the value has been changed elsewhere, for as long as the component is mounted.
 */
export function InputButton({ label, value, disabled, field, clean = String, onSubmit }: InputButtonProps) {
  const { t } = useTranslation('common');
  const sheet = useSheet();
  const [typed, setTyped] = useState<{ text: string; replaces: string }>();
  // The text has been saved, perhaps by a request whose response was late or lost. A disabled field does not count,
  // because it may show a value that is still being sent.
  if (typed?.text === value && !disabled) setTyped(undefined);
  const text = typed?.text ?? value;
  const keep = (text: string) => setTyped({ text, replaces: value });
  const edit = () => {
    // The value has been changed elsewhere since, and an old text must not replace it unnoticed.
    if (typed?.replaces !== value) setTyped(undefined);
    sheet.current?.present();
  };
  const save = () => {
    keep(text);
    onSubmit(text);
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
            value={text}
            onChangeText={(changed) => keep(clean(changed))}
          />
          <Button variant="primary" size="lg" onPress={save}>
            {t('save')}
          </Button>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
