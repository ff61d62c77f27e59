import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { api, type MetaAccount } from '@/api';
import { useAction, useParams } from '@/core/hooks';
import { copiesOnMt4 } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  ButtonIcon,
  HiddenButton,
  Input,
  InputLock,
  KeyboardAvoidingContainer,
  LoadingFailed,
  LoadingOverlay,
  Screen,
  useSheetFor,
} from '@/ui/kit';
import { ChangePasswordBottomSheet, type PasswordType } from './ChangePasswordBottomSheet';

/** Renames a trading account and changes its passwords. */
export function EditAccountScreen() {
  const { id, type } = useParams('EditAccount');
  const { t } = useTranslation('editAccount');
  const navigation = useNavigation();
  const {
    data: account,
    isFetchedAfterMount,
    isError,
    error,
    refetch,
  } = api.user.meta.account.useGetSingleQuery(id, {
    query: { queryKey: [id], refetchOnMount: 'always' },
  });

  const [typedName, setTypedName] = useState<string>();
  const name = typedName ?? account?.name ?? '';
  const isChanged = name.trim() !== '' && name !== account?.name;
  const rename = useAction({
    name: 'EditAccountScreen - handlePressSubmit',
    key: id,
    perform: () => api.user.meta.account.rename(id, name),
    invalidates: [api.user.meta.account.getAllUrl],
    onward: () => navigation.goBack(),
  });

  return (
    <Screen title={t('common:units.account')} backgroundColor="bgPrimary">
      {isError && !account ? (
        <LoadingFailed error={error} onRetry={refetch} />
      ) : (
        <>
          <KeyboardAvoidingContainer>
            <Box gap="s20" marginTop="s20" paddingBottom="s100">
              <InputLock when={rename.isBusy}>
                <Input
                  label={t('accountNameInput.label')}
                  placeholder={t('accountNameInput.placeholder')}
                  value={name}
                  editable={type !== 'password'}
                  onChangeText={setTypedName}
                />
              </InputLock>
              <Input
                label={t('accountCurrencyInput.label')}
                placeholder={t('accountCurrencyInput.placeholder')}
                value={account?.currency ?? ''}
                editable={false}
              />
              {account && type !== 'name' && !copiesOnMt4(account) ? (
                <PasswordButtons account={account} />
              ) : null}
            </Box>
          </KeyboardAvoidingContainer>
          <HiddenButton
            hidden={false}
            shouldAwareKeyboard
            disabled={!isChanged}
            loading={rename.isBusy}
            onPress={rename.run}
          >
            {t('submit')}
          </HiddenButton>
        </>
      )}
      <LoadingOverlay isVisible={!isFetchedAfterMount} />
    </Screen>
  );
}

function PasswordButtons({ account }: { account: MetaAccount }) {
  const { t } = useTranslation('editAccount');
  const [sheet, passwordType = 'master', open] = useSheetFor<PasswordType>();

  return (
    <>
      <ButtonIcon variant="greenTransparentButton" iconName="LockLetterT" onPress={() => open('master')}>
        {t('changeTraderPassword')}
      </ButtonIcon>
      <ButtonIcon variant="greenTransparentButton" iconName="LockLetterI" onPress={() => open('investor')}>
        {t('changeInvestorPassword')}
      </ButtonIcon>
      <ChangePasswordBottomSheet ref={sheet} account={account} passwordType={passwordType} />
    </>
  );
}
