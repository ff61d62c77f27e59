import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { api, type MetaAccount } from '@/api';
import { invalidate } from '@/core/http/invalidate';
import type { MainStackParams } from '@/core/navigation/params';
import { reportFailure } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Box,
  ButtonIcon,
  Container,
  HiddenButton,
  Input,
  LoadingFailed,
  LoadingOverlay,
  NavigationBar,
} from '@/ui/kit';
import { copiesOnMt4 } from '../copiesOnMt4';
import { ChangePasswordBottomSheet, type PasswordType } from './ChangePasswordBottomSheet';

/** Renames a trading account and changes its passwords. */
export function EditAccountScreen() {
  const { id, type } = useRoute<RouteProp<MainStackParams, 'EditAccountScreen'>>().params;
  const { t } = useTranslation('editAccount');
  const navigation = useNavigation();
  const {
    data: account,
    isFetching,
    isError,
    refetch,
  } = api.user.meta.account.useGetSingleQuery(id, {
    query: { queryKey: [id], refetchOnMount: 'always' },
  });

  const [typedName, setTypedName] = useState<string>();
  const name = typedName ?? account?.name ?? '';
  const isChanged = name.trim() !== '' && name !== account?.name;
  const rename = api.user.meta.account.useRenameMutation();

  const handlePressSubmit = async () => {
    try {
      await rename.mutateAsync({ params: { id, newName: name } });
      invalidate(api.user.meta.account.getAllUrl);
      // A late answer finds the person elsewhere.
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      reportFailure('EditAccountScreen - handlePressSubmit', error);
    }
  };

  return (
    <Container backgroundColor="bgPrimary">
      <NavigationBar title={t('common:units.account')} backgroundColor="bgPrimary" />
      {isError && !account ? (
        <LoadingFailed onRetry={refetch} />
      ) : (
        <>
          <Box gap="s20" marginTop="s20">
            <Input
              label={t('accountNameInput.label')}
              placeholder={t('accountNameInput.placeholder')}
              value={name}
              editable={type !== 'password'}
              onChangeText={setTypedName}
            />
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
          <HiddenButton
            hidden={false}
            shouldAwareKeyboard
            containerStyle={{ start: 0 }}
            disabled={!isChanged}
            loading={rename.isPending}
            onPress={handlePressSubmit}
          >
            {t('submit')}
          </HiddenButton>
        </>
      )}
      <LoadingOverlay isVisible={isFetching} />
    </Container>
  );
}

function PasswordButtons({ account }: { account: MetaAccount }) {
  const { t } = useTranslation('editAccount');
  const sheet = useRef<BottomSheetRef>(null);
  const [passwordType, setPasswordType] = useState<PasswordType>('master');
  const open = (chosen: PasswordType) => () => {
    setPasswordType(chosen);
    sheet.current?.present();
  };

  return (
    <>
      <ButtonIcon variant="greenTransparentButton" iconName="LockLetterT" onPress={open('master')}>
        {t('changeTraderPassword')}
      </ButtonIcon>
      <ButtonIcon variant="greenTransparentButton" iconName="LockLetterI" onPress={open('investor')}>
        {t('changeInvestorPassword')}
      </ButtonIcon>
      <ChangePasswordBottomSheet ref={sheet} account={account} passwordType={passwordType} />
    </>
  );
}
