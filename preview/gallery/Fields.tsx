import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Box } from '@/ui/kit/Box';
import { Captcha } from '@/ui/kit/Captcha';
import { CountriesPickerBottomSheet } from '@/ui/kit/CountriesPickerBottomSheet';
import { DatePickerInput } from '@/ui/kit/DatePickerInput';
import { FormInput, FormNewPassword, SubmitButton } from '@/ui/kit/Form';
import { Input, InputCopy, InputSelect } from '@/ui/kit/Input';
import { LanguagesSelection } from '@/ui/kit/LanguagesSelection';
import { OTPField } from '@/ui/kit/OTPField';
import { PasswordPoints } from '@/ui/kit/PasswordPoints';
import { PhoneInput } from '@/ui/kit/PhoneInput';
import { SearchInput, SearchInputWithCancel } from '@/ui/kit/SearchInput';
import { Select } from '@/ui/kit/Select';
import { Tooltip } from '@/ui/kit/Tooltip';
import { RangeInput } from '@/ui/sheets/RangeInput';
import { SwitchOption } from '@/ui/sheets/SwitchOption';

const currencies = [
  { value: 'USD', label: 'US dollar' },
  { value: 'EUR', label: 'Euro' },
  { value: 'JPY', label: 'Yen' },
];

const SAVE = 'Save';

const ignore = () => {};

/** Fields that belong to a form. */
function Form() {
  const { control } = useForm({ mode: 'onChange', defaultValues: { nickname: '', password: '' } });
  return (
    <>
      <FormInput control={control} name="nickname" label="Nickname, in a form" />
      <FormNewPassword control={control} name="password" label="New password, in a form" />
      <SubmitButton control={control}>{SAVE}</SubmitButton>
    </>
  );
}

export function Fields() {
  const [password, setPassword] = useState('Trader');
  const [currency, setCurrency] = useState(currencies[0]);
  const [chosen, setChosen] = useState(currencies.slice(0, 2));
  const [isOn, setIsOn] = useState(true);

  return (
    <>
      <Input label="E-mail" placeholder="you@example.com" tipText="Where we write to you" />
      <Input label="E-mail" value="vera@" errorText={{ message: 'Please enter a valid e-mail' }} />
      <Input label="Name" value="Vera Lind" editable={false} />
      <Input label="Password" value={password} isSecret onChangeText={setPassword} />
      <PasswordPoints
        password={password}
        fieldState={{ isTouched: true, isDirty: true }}
        showPasswordComplexity
      />
      <InputCopy label="Referral link" value="https://brimora.example/r/5512043" onPress={ignore} />
      <InputSelect label="Account" placeholder="Select" />
      <SearchInput placeholder="Search" />
      <SearchInputWithCancel placeholder="Search, with a way out" data={currencies} />
      <Select
        label="One of several"
        data={currencies}
        value={currency}
        onChange={(option) => setCurrency(option)}
      />
      <Select
        isMulti
        searchable
        showSelectAll
        label="Several"
        data={currencies}
        value={chosen}
        onChange={(options) => setChosen(options)}
      />
      <Select label="With an error" data={currencies} errorText="Please choose one" invalid />
      <PhoneInput label="Phone" />
      <CountriesPickerBottomSheet label="Country" placeholder="Select" />
      <DatePickerInput label="Date of birth" placeholder="DD/MM/YYYY" />
      <RangeInput label="Period" onChange={ignore} />
      <OTPField focusOnMount={false} defaultValue="123" />
      <OTPField focusOnMount={false} defaultValue="12345" invalid />
      <Captcha email="vera@brimora.example" onEnterCaptcha={ignore} onReloadCaptcha={ignore} />
      <Form />
      <LanguagesSelection />
      <SwitchOption label="Show my results" value={isOn} onChangeValue={setIsOn} />
      <Box flexDirection="row" gap="s16">
        <Tooltip tooltipText="What a tooltip says about the thing beside it." />
        <Tooltip iconName="QuestionInCircle" iconColor="grayTitles" tooltipText="Another one" />
      </Box>
    </>
  );
}
