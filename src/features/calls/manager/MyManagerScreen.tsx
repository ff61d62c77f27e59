import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { api } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';
import { copyText, warn } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { links } from '@/platform/links';
import { Avatar, Box, Button, Icon, Input, Screen, Text } from '@/ui/kit';

export function MyManagerScreen() {
  const { t } = useTranslation('settings');
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { data: accountManager } = api.user.account.manager.my.useTryGetQuery();
  const { data: bdManager } = api.user.bd.manager.my.useTryGetQuery();
  const manager = user?.isBdManager ? bdManager : accountManager;
  const photo = useCreateLinkWithToken({
    baseUrl: api.user[user?.isBdManager ? 'bd' : 'account'].manager.my.tryGetPhotoUrl,
  });

  return (
    <Screen title={t('myManager.title')}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s16" paddingVertical="s16">
          <Box alignItems="center">
            <Avatar image={photo ?? undefined} size={70} backgroundColor="blueTag" />
          </Box>
          <Input label={t('myManager.fullName')} value={manager?.fullName ?? ''} editable={false} />
          <CopyField label={t('myManager.email')} value={manager?.email ?? ''} />
          {manager?.contact ? <WhatsApp contact={manager.contact} /> : null}
          {/* Only account managers can be reached by phone, even if the fields above show another manager. */}
          {accountManager?.phone ? (
            <CopyField label={t('myManager.phoneNumber')} value={accountManager.phone} />
          ) : null}
          <Input
            label={t('myManager.additionalInfo')}
            value={manager?.info ?? ''}
            editable={false}
            multiline
            style={{ minHeight: 80 }}
          />
        </Box>
      </ScrollView>
    </Screen>
  );
}

function CopyField({ label, value }: { label: string; value: string }) {
  const { t } = useTranslation('settings');
  return (
    <Input
      label={label}
      value={value}
      editable={false}
      multiline
      icon="CopyIconSmall"
      iconLabel={`Copy ${label}`}
      onIconPress={() => value && copyText(value, { title: t('copiedSuccess') })}
    />
  );
}

function WhatsApp({ contact }: { contact: string }) {
  const { t } = useTranslation('settings');
  // True until the system has responded, so that an early press still tries to open the app.
  const [canOpen, setCanOpen] = useState(true);
  const [isMarked, setIsMarked] = useState(false);
  useEffect(() => {
    links.canOpen('whatsapp://send').then(setCanOpen, (error) => warn('WhatsApp was not looked for:', error));
  }, []);

  const open = () => {
    if (!canOpen) return setIsMarked(true);
    const digits = contact.replace(/\D/g, '');
    if (digits) links.open(`https://wa.me/${digits}`).catch((error) => warn('WhatsApp did not open:', error));
  };

  return (
    <Box gap="s8">
      <Input
        label={t('myManager.whatsApp')}
        value={contact}
        editable={false}
        errorText={isMarked ? { message: t('myManager.whatsAppNotInstalled') } : undefined}
      />
      <Button variant="greyButton" size="md" gap="s8" onPress={open}>
        <Icon name="Whatsapp" />
        <Text variant="secondary14-500" color="textPrimary">
          {t('myManager.openWhatsApp')}
        </Text>
      </Button>
    </Box>
  );
}
