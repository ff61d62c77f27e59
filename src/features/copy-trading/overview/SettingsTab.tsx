import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { api, type CtManagerStrategy } from '@/api';
import { useAction } from '@/core/hooks';
import { type Photo, pickPhoto } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Disc, Icon, Picture, Pressable, QueryView, ReviewStatus } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { StrategyImage } from '../components/StrategyImage';
import { PasswordProtected } from './PasswordProtected';
import { useManagedStrategy } from './queries';

const LOGO_SIZE = 60;

export function SettingsTab({ strategy }: { strategy: CtManagerStrategy }) {
  const query = useManagedStrategy(strategy.id);
  return (
    <Box paddingHorizontal="s16" gap="s24">
      <UploadImage strategyId={strategy.id} />
      <QueryView query={query}>{(saved) => <PasswordProtected strategy={saved} />}</QueryView>
    </Box>
  );
}

/** Shows and replaces the strategy's logo. The broker reviews a new logo before other users see it. */
function UploadImage({ strategyId }: { strategyId: number }) {
  const { t } = useTranslation('copyTrading');
  const { application } = api.user;
  const [filed, setFiled] = useState<Photo>();
  const status = application.useTryGetLastQuery(
    { ctManagerId: strategyId, type: 'ctManagerNewLogo' },
    { query: { queryKey: ['ctManagerNewLogo', strategyId], staleTime: 0 } },
  ).data?.status;

  const upload = useAction({
    name: 'UploadStrategyLogo',
    key: strategyId,
    perform: (logo: Photo) => application.submitCtManagerNewLogo(strategyId, logo.file),
    advice: true,
    invalidates: [application.tryGetLastUrl],
    onSuccess: (_, logo) => setFiled(logo),
    onward: (_, logo) => setFiled(logo),
  });
  const pick = async () => {
    const photo = await pickPhoto('UploadImage - handleOpenImagePicker');
    if (photo) upload.run(photo);
  };

  const logo = filed ? (
    <Picture source={{ uri: filed.uri }} width={LOGO_SIZE} height={LOGO_SIZE} fit="cover" />
  ) : (
    <StrategyImage strategyId={strategyId} size={LOGO_SIZE} />
  );

  return (
    <Box alignItems="center" gap="s12" marginTop="s8">
      <Pressable
        accessibilityLabel={t('forMoneyManager.uploadPicture')}
        disabled={upload.isBusy}
        onPress={pick}
      >
        <Disc size={LOGO_SIZE} overflow="hidden">
          {upload.isBusy ? <ActivityIndicator size="large" color={COLORS.grayTitles} /> : logo}
        </Disc>
        {status === 'new' ? null : (
          <Disc size={24} backgroundColor="gray200" position="absolute" style={{ end: -4, bottom: -4 }}>
            <Icon name="PenInSquare" width={14} />
          </Disc>
        )}
      </Pressable>
      {status === 'new' || status === 'declined' ? (
        <Box>
          <ReviewStatus status={status === 'new' ? 'inReview' : 'rejected'} />
        </Box>
      ) : null}
    </Box>
  );
}
