import { BottomSheetView } from '@gorhom/bottom-sheet';
import { type ReactNode, useState } from 'react';
import { api, type CtAccessUpdate, type CtManagerPassword, type CtManagerStrategyDetails } from '@/api';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  Box,
  Button,
  Input,
  type InputProps,
  InputSelect,
  QueryView,
  Text,
  useSheet,
  Waiting,
} from '@/ui/kit';
import { SwitchOption } from '@/ui/sheets';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Who may connect. What is shown is what the backend has, but for the moment in which a change is on its way. */
export function PasswordProtected({ strategy }: { strategy: CtManagerStrategyDetails }) {
  const { t } = useTranslation('copyTrading');
  const { manager } = api.user.ct;
  const saved: CtAccessUpdate = {
    access: strategy.access === 'protected' ? 'protected' : 'public',
    passwordDescription: strategy.passwordDescription ?? '',
  };
  const [sent, setSent] = useState(saved);

  const update = useAction({
    name: 'UpdateStrategyAccess',
    key: strategy.id,
    perform: (settings: CtAccessUpdate) => {
      setSent(settings);
      return manager.update(strategy.id, settings);
    },
    outdates: [manager.getSingleUrl],
    // The switch must not fall back while the record is read anew, or when that fails.
    onSuccess: (_, settings) =>
      queryClient.setQueryData([manager.getSingleUrl, strategy.id], { ...strategy, ...settings }),
  });
  const shown = update.isBusy ? sent : saved;
  const descriptionLabel = t('forMoneyManager.passwordProtectedInputs.passwordDescription');

  return (
    <>
      <SwitchOption
        label={t('forMoneyManager.passwordProtected')}
        value={shown.access === 'protected'}
        onChangeValue={(isOn) => update.run({ ...saved, access: isOn ? 'protected' : 'public' })}
      />
      {update.isBusy ? <Waiting /> : null}
      {!update.isBusy && saved.access === 'protected' ? <Passwords ctManagerId={strategy.id} /> : null}
      <InputButton
        label={descriptionLabel}
        value={shown.passwordDescription}
        disabled={update.isBusy}
        field={{
          multiline: true,
          placeholder: descriptionLabel,
          autoCapitalize: 'sentences',
          style: { height: 88 },
        }}
        onSubmit={(passwordDescription) => update.run({ ...saved, passwordDescription })}
      />
    </>
  );
}

function Passwords({ ctManagerId }: { ctManagerId: number }) {
  const query = api.user.ct.manager.password.useGetRangeQuery(
    0,
    20,
    { ctManagerId },
    {
      query: { queryKey: [ctManagerId], staleTime: 0 },
    },
  );
  return (
    <QueryView query={query}>
      {({ items }) => (
        <>
          {items.map((item, place) => (
            <Password key={item.id} item={item} isInitial={place === 0} />
          ))}
          <AddNewPasswordBottomSheet ctManagerId={ctManagerId} />
        </>
      )}
    </QueryView>
  );
}

function Password({ item, isInitial }: { item: CtManagerPassword; isInitial: boolean }) {
  const { t } = useTranslation('copyTrading');
  const passwords = api.user.ct.manager.password;
  const update = useAction({
    name: 'UpdateStrategyPassword',
    key: item.id,
    perform: (maxNumberOfUsages: number) =>
      passwords.update(item.id, { maxNumberOfUsages, password: item.password }),
    outdates: [passwords.getRangeUrl],
  });

  return (
    <Box gap="s12">
      <Input
        isSecret
        editable={false}
        label={t(`forMoneyManager.settings.${isInitial ? 'initialPassword' : 'additionalPassword'}`)}
        value={item.password}
      />
      <InputButton
        label={t('forMoneyManager.settings.numberOfUsers')}
        value={String(item.maxNumberOfUsages)}
        disabled={update.isBusy}
        field={{ keyboardType: 'number-pad' }}
        clean={digitsOf}
        onSubmit={(text) => update.run(Number(text))}
      />
    </Box>
  );
}

const SheetForm = ({ children }: { children: ReactNode }) => (
  <BottomSheetView>
    <Box gap="s20" paddingHorizontal="s16" paddingBottom="s32">
      {children}
    </Box>
  </BottomSheetView>
);

interface InputButtonProps {
  label: string;
  value: string;
  disabled: boolean;
  field: InputProps;
  /** Takes out of a typed text what the field does not hold. */
  clean?: (text: string) => string;
  onSubmit: (text: string) => void;
}

/** Shows a saved value, which is changed in a sheet. */
function InputButton({ label, value, disabled, field, clean = String, onSubmit }: InputButtonProps) {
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
        <SheetForm>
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
        </SheetForm>
      </BottomSheetCustom>
    </>
  );
}

function AddNewPasswordBottomSheet({ ctManagerId }: { ctManagerId: number }) {
  const { t } = useTranslation('copyTrading');
  const sheet = useSheet();
  const [password, setPassword] = useState('');
  const [users, setUsers] = useState('');
  const passwords = api.user.ct.manager.password;
  const add = useAction({
    name: 'AddStrategyPassword',
    perform: () => passwords.create(ctManagerId, { maxNumberOfUsages: Number(users), password }),
    outdates: [passwords.getRangeUrl],
    onward: () => sheet.current?.dismiss(),
  });

  return (
    <>
      <Button alignSelf="flex-start" gap="s6" onPress={() => sheet.current?.present()}>
        <Text variant="secondary17-600-green">+ {t('forMoneyManager.settings.addNewPassword')}</Text>
      </Button>
      <BottomSheetCustom ref={sheet} header={t('forMoneyManager.settings.addNewPassword')}>
        <SheetForm>
          <Input
            asBottomSheet
            isSecret
            autoCorrect={false}
            label={t('strategyDetails.connectToStrategySheet.password')}
            value={password}
            onChangeText={setPassword}
          />
          <Input
            asBottomSheet
            keyboardType="number-pad"
            label={t('forMoneyManager.settings.numberOfUsers')}
            value={users}
            onChangeText={(text) => setUsers(digitsOf(text))}
          />
          <Button variant="primary" size="lg" loading={add.isBusy} onPress={() => add.run()}>
            {t('forMoneyManager.settings.addPassword')}
          </Button>
        </SheetForm>
      </BottomSheetCustom>
    </>
  );
}
