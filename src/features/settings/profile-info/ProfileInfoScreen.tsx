import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { api } from '@/api';
import { useRegulation } from '@/core/hooks';
import { formatDay, logNavigation } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, combineQueries, FormPage, Input, LoadingFailed, Spinner, Tabs } from '@/ui/kit';
import { DefaultAvatar } from '@/ui/sheets';
import { RV } from '@/ui/theme';
import { ShippingAddress } from './ShippingAddress';

const TABS = [
  { id: 'Information', title: 'profileInformation.title' },
  { id: 'Shipping Address', title: 'shipping' },
] as const;

/** Shows the personal data and, once the profile is confirmed, the shipping address. */
export function ProfileInfoScreen() {
  const { t } = useTranslation('settings');
  const { isVerified } = useRegulation();
  const [activeTab, setActiveTab] = useState(0);
  const { width } = useWindowDimensions();

  return (
    <FormPage title={t('profileInformation.title')} backgroundColor="mainBackground" bottomOffset={300}>
      {isVerified ? (
        <Box alignItems="center" marginTop="s16">
          <Tabs
            tabs={TABS.map(({ id, title }) => ({ id, title: t(title) }))}
            activeTab={activeTab}
            // A longer title makes its tab wider, and the tabs can then be scrolled.
            minTabWidth={(width - RV(16)) / 2 - RV(26)}
            onChangeTab={(index) => {
              logNavigation('user_icon', 'Profile Information', TABS[index]?.id);
              setActiveTab(index);
            }}
          />
        </Box>
      ) : null}
      {isVerified && activeTab === 1 ? <ShippingAddress /> : <ProfileInfoBlock />}
    </FormPage>
  );
}

function ProfileInfoBlock() {
  const { t } = useTranslation('settings');
  const profile = api.user.profile.useGetCurrentUserProfileQuery();
  const confirmed = api.user.confirmation.profile.useGetSingleQuery();
  const both = combineQueries(profile, confirmed);
  if (profile.isLoading || confirmed.isLoading) return <Spinner />;

  const birthDate = confirmed.data?.birthDate;
  const fields = [
    ['fullNameLabel', confirmed.data?.localName],
    ['dateOfBirthLabel', birthDate ? formatDay(birthDate, 'DD.MM.YYYY') : 'Birth date'],
    ['phoneNumberLabel', profile.data?.phone],
    ['emailLabel', profile.data?.email],
  ] as const;

  return (
    <Box gap="s16" paddingVertical="s24">
      <Box alignItems="center">
        <DefaultAvatar
          size={70}
          textVariant="secondary23-400"
          textColor="defaultSettingsAvatarText"
          innerBackgroundColor="settingsDefaultAvatarInnerBackground"
        />
      </Box>
      {both.isError ? <LoadingFailed error={both.error} onRetry={both.refetch} /> : null}
      {fields.map(([label, value]) => (
        <Input
          key={label}
          label={t(`profileInformation.${label}`)}
          value={value ?? ''}
          editable={false}
          multiline
        />
      ))}
    </Box>
  );
}
