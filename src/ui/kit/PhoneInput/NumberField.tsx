import { type Ref, useImperativeHandle, useState } from 'react';
import { Input, type InputProps } from '../Input';

export interface NumberFieldHandle {
  show: (text: string) => void;
}

interface NumberFieldProps extends Omit<InputProps, 'ref' | 'value' | 'onChangeText'> {
  ref: Ref<NumberFieldHandle>;
  onType: (text: string) => void;
}

/** Keeps the text in its own state, so that typing does not re-render `PhoneInput`. */
export function NumberField({ ref, onType, ...input }: NumberFieldProps) {
  const [text, setText] = useState('');
  useImperativeHandle(ref, () => ({ show: setText }), []);
  return (
    <Input
      {...input}
      value={text}
      onChangeText={(typed) => {
        setText(typed);
        onType(typed);
      }}
    />
  );
}
