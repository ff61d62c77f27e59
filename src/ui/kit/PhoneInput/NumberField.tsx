import { type Ref, useImperativeHandle, useState } from 'react';
import { Input, type InputProps } from '../Input';

export interface NumberFieldHandle {
  show: (text: string) => void;
}

interface NumberFieldProps extends Omit<InputProps, 'ref' | 'value' | 'onChangeText'> {
  ref: Ref<NumberFieldHandle>;
  onType: (text: string) => void;
}

/** Keeps its text to itself, so that typing redraws nothing around it. */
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
