import { useState } from 'react';
import { ScrollView } from 'react-native';
import { api } from '@/api';
import { VerificationInfo } from '@/features/kyc';
import { useTranslation } from '@/i18n';
import {
  Box,
  MaintenanceBanner,
  type PlatformTab,
  PlatformTabs,
  QueryView,
  RadioGroupFormItem,
  Screen,
} from '@/ui/kit';
import { UNITS } from '@/ui/theme';
import type { AccountKind } from '../list/accountKind';
import { AddAccountOptionCard } from './AddAccountOptionCard';
import { kindsOn, offeredTypes } from './openableTypes';

export function AddAccountTypeScreen() {
  const { t } = useTranslation('addAccount');
  const info = api.user.meta.useGetInfoQuery();
  const types = info.data?.accountTypes ?? [];
  const [platform, setPlatform] = useState<PlatformTab>('meta5');
  const [kind, setKind] = useState<AccountKind>('real');

  const kindLabels = { real: t('options.realAccount'), demo: t('options.demoAccount') };
  const offered = offeredTypes(platform, kind, types);
  const inMaintenance = offered.filter((type) => type.canOpenAccount && !type.metaServerEnabled);

  return (
    <Screen title={t('title')} backgroundColor="bgPrimary">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: UNITS.s40 }}>
        {inMaintenance.length > 0 ? (
          <MaintenanceBanner
            marginTop="s12"
            text={t('common:maintenanceAlerts.addAccount', {
              accounts: inMaintenance.map(({ displayName }) => displayName).join(', '),
            })}
          />
        ) : null}
        <VerificationInfo screenName="AddAccountTypeScreen" />
        <Box marginVertical="s20">
          <PlatformTabs activeTab={platform} onPress={setPlatform} />
        </Box>
        <QueryView query={info}>
          {() => (
            <>
              <RadioGroupFormItem
                title={t('chooseAccountType')}
                radioButtons={kindsOn(platform, types).map((id) => ({ id, label: kindLabels[id] }))}
                selectedId={kind}
                onPress={setKind}
              />
              <Box gap="s16" marginTop="s24">
                {offered.map((type) => (
                  <AddAccountOptionCard key={type.id} accountType={type} />
                ))}
              </Box>
            </>
          )}
        </QueryView>
      </ScrollView>
    </Screen>
  );
}
