import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api, type CtStrategyPassword } from '@/api';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  Box,
  Button,
  Input,
  InputLock,
  QueryView,
  SheetContent,
  Spinner,
  Text,
  useSheet,
} from '@/ui/kit';
import { InputButton } from './InputButton';

/** Without leading zeros, so that a saved number can be compared with the typed one. */
const digitsOf = (text: string) => text.replace(/\D/g, '').replace(/^0+(?=\d)/, '');

interface PasswordsProps {
  ctManagerId: number;
  isHidden: boolean;
}

/** The passwords that open a protected strategy. Each of them admits a limited number of investors. */
export function Passwords({ ctManagerId, isHidden }: PasswordsProps) {
  const passwords = api.user.ct.manager.password;
  const query = passwords.useGetRangeQuery(
    0,
    20,
    { ctManagerId },
    { query: { queryKey: [ctManagerId], staleTime: 0 } },
  );
  const update = useAction({
    name: 'UpdateStrategyPassword',
    key: ctManagerId,
    perform: async ({ id, maxNumberOfUsages, password }: CtStrategyPassword) => {
      // The request also replaces the password, which may have been changed on the web.
      const { items } = await passwords.getRange(0, 20, { ctManagerId });
      const latest = items.find((one) => one.id === id)?.password ?? password;
      await passwords.update(id, { maxNumberOfUsages, password: latest });
    },
    invalidates: [passwords.getRangeUrl],
    // Writes the change into the cache. Otherwise the old number would come back until the list has been refetched,
    // or for good if the refetch fails.
    onSuccess: (_, { id, maxNumberOfUsages }) =>
      queryClient.setQueriesData<typeof query.data>(
        { queryKey: [passwords.getRangeUrl] },
        (page) =>
          page && {
            ...page,
            items: page.items.map((one) => (one.id === id ? { ...one, maxNumberOfUsages } : one)),
          },
      ),
  });

  return (
    <>
      {update.isBusy && !isHidden ? <Spinner /> : null}
      {/* Hidden and not unmounted, because the fields keep what has been typed and not saved. */}
      <Box gap="s24" style={(isHidden || update.isBusy) && styles.hidden}>
        <QueryView query={query}>
          {({ items }) => (
            <>
              {items.map((item, index) => (
                <Password key={item.id} item={item} isInitial={index === 0} onChange={update.run} />
              ))}
              <AddNewPasswordBottomSheet ctManagerId={ctManagerId} />
            </>
          )}
        </QueryView>
      </Box>
    </>
  );
}

interface PasswordProps {
  item: CtStrategyPassword;
  isInitial: boolean;
  onChange: (changed: CtStrategyPassword) => void;
}

function Password({ item, isInitial, onChange }: PasswordProps) {
  const { t } = useTranslation('copyTrading');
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
        field={{ keyboardType: 'number-pad' }}
        clean={digitsOf}
        onSubmit={(text) => onChange({ ...item, maxNumberOfUsages: Number(text) })}
      />
    </Box>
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
    key: ctManagerId,
    perform: () => passwords.create(ctManagerId, { maxNumberOfUsages: Number(users), password }),
    advice: true,
    invalidates: [passwords.getRangeUrl],
    onward: () => sheet.current?.dismiss(),
  });

  return (
    <>
      <Button alignSelf="flex-start" gap="s6" onPress={() => sheet.current?.present()}>
        <Text variant="secondary17-600-green">+ {t('forMoneyManager.settings.addNewPassword')}</Text>
      </Button>
      <BottomSheetCustom ref={sheet} header={t('forMoneyManager.settings.addNewPassword')}>
        <SheetContent gap="s20">
          <InputLock when={add.isBusy}>
            <Input
              asBottomSheet
              isSecret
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
          </InputLock>
          <Button variant="primary" size="lg" loading={add.isBusy} onPress={() => add.run()}>
            {t('forMoneyManager.settings.addPassword')}
          </Button>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
