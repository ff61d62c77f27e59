import { useNavigation } from '@react-navigation/native';
import { createContext, type Dispatch, type SetStateAction, useContext, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { api } from '@/api';
import { type Photo, pickPhoto } from '@/core/files/pickPhoto';
import { useAction } from '@/core/hooks/useAction';
import { useCreateLinkWithToken } from '@/core/hooks/useCreateLinkWithToken';
import { getIsConnectionLost } from '@/core/http/queryClient';
import { MainStackScreens, RootStacks } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { useTranslation } from '@/i18n';
import { MAX_FILE_SIZE } from '@/ui/constants/maxFileSize';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { LoadingFailed } from '@/ui/kit/LoadingFailed';
import { Picture } from '@/ui/kit/Picture';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';

/** Only the 5 MB are enforced, as `MAX_FILE_SIZE`. */
const SIZE_ADVICE = { size: '1290x2800px, 5MB' };
const THUMBNAIL = { width: 80, height: 50 };

interface ProofProps {
  transId: number;
  /** Whether the payment went through the broker's own depository. */
  isQd?: boolean;
}

/**
 * The picked photos by the id of the payment that they prove. The sheet may show another one by the time a photo has
 * been read.
 */
export type Proofs = Record<number, { photo: Photo; isSent?: boolean }>;

/**
 * Provided by a sheet that shows the proof of a payment. The sheet would cover the image gallery, so `stepAside`
 * closes it until the gallery is closed. `proofs` keeps the picked photo until then.
 */
export const ProofSheet = createContext<{
  proofs: [Proofs, Dispatch<SetStateAction<Proofs>>];
  stepAside(): void;
} | null>(null);

const confirmationsOf = (isQd?: boolean) => (isQd ? api.user.qd : api.user.ld).payment.confirmation;

function Thumbnail({ uri, onError }: { uri: string; onError?: () => void }) {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  const sheet = useContext(ProofSheet);
  const enlarge = () => {
    sheet?.stepAside();
    navigate(RootStacks.ImageGallery, { images: [uri] });
  };
  return (
    <Button accessibilityLabel={t('transaction.payment_confirmation')} onPress={enlarge}>
      <Picture source={{ uri }} {...THUMBNAIL} style={{ borderRadius: 2 }} onError={onError} />
    </Button>
  );
}

/** Lets the user pick the photo that proves a payment, and sends it. */
export function LocalDepositorAttachDocument({ transId, isQd }: ProofProps) {
  const { t } = useTranslation('common');
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const sheet = useContext(ProofSheet);
  const own = useState<Proofs>({});
  const [proofs, setProofs] = sheet?.proofs ?? own;
  const { photo, isSent } = proofs[transId] ?? {};
  const keep = (photo: Photo, isSent?: boolean) =>
    setProofs((others) => ({ ...others, [transId]: { photo, isSent } }));
  const [isPicking, setIsPicking] = useState(false);

  const sending = useAction({
    name: 'LocalDepositorAttachDocument',
    key: transId,
    perform: ({ file }: Photo) => confirmationsOf(isQd).create(transId, file),
    // The backend accepts one proof only, and the details of the payment show it.
    advice: t('commonToastsErrors.checkHistory'),
    // The sheet belongs to the history.
    lookUp: sheet
      ? undefined
      : { label: t('funds:payment_history'), open: () => navigate(MainStackScreens.PaymentHistory) },
    invalidates: [api.user.funds.trans.getRangeUrl],
    // A late response must not replace a photo that was picked since.
    onSuccess: (_, photo) =>
      setProofs((now) =>
        now[transId]?.photo === photo ? { ...now, [transId]: { photo, isSent: true } } : now,
      ),
    onward: (_, photo) => keep(photo, true),
  });

  async function pick() {
    if (isPicking || sending.isBusy) return;
    setIsPicking(true);
    const picked = await pickPhoto();
    setIsPicking(false);
    if (!picked) return;
    if (picked.size <= MAX_FILE_SIZE) keep(picked);
    else showToastMessage({ type: 'error', title: t('payments:document_size_error', SIZE_ADVICE) });
  }

  if (!photo) {
    return (
      <Button alignSelf="flex-start" gap="s10" loading={isPicking || sending.isBusy} onPress={pick}>
        <Icon name="Clip" width={24} color={colors.greenTextButton} />
        <Box flexShrink={1}>
          <Text variant="secondary17-400" color="greenTextButton">
            {t('payments:attach_confirmation')}
          </Text>
          <Text variant="secondary12-400" color="grayTitles">
            {t('max_image_size', SIZE_ADVICE)}
          </Text>
        </Box>
      </Button>
    );
  }

  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s12">
      {isPicking ? <ActivityIndicator style={THUMBNAIL} /> : <Thumbnail uri={photo.uri} />}
      {isSent ? (
        <Box flexDirection="row" alignItems="center" gap="s6">
          <Icon name="Check" height={20} color={colors.green} />
          <Text variant="secondary16-500" color="green">
            {t('sent')}
          </Text>
        </Box>
      ) : (
        <Box flexDirection="row" alignItems="center" gap="s16">
          <Button gap="s6" opacity={sending.isBusy ? 0.5 : 1} hitSlop={10} onPress={pick}>
            <Icon name="ChangeCircleBold" height={20} color={colors.grayTitles} />
            <Text variant="secondary14-500">{t('replace')}</Text>
          </Button>
          <Button
            variant="greyButton"
            size="md"
            paddingHorizontal="s20"
            loading={isPicking || sending.isBusy}
            onPress={() => sending.run(photo)}
          >
            {t('send')}
          </Button>
        </Box>
      )}
    </Box>
  );
}

/**
 * Shows the proof that the backend has stored. Renders nothing if the picture cannot be loaded, except for lack of a
 * connection: the user may be looking whether the proof has arrived.
 */
export function LocalDepositorPaymentConfirmation({ transId, isQd }: ProofProps) {
  const { t } = useTranslation('funds');
  const uri = useCreateLinkWithToken({
    baseUrl: confirmationsOf(isQd).getContentUrl,
    queryParams: { transId },
  });
  const [hasFailed, setHasFailed] = useState(false);
  if (!uri || hasFailed) return null;
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s12">
      <Text variant="secondary17-500" color="grayTitles" flexShrink={1}>
        {t('transaction.payment_confirmation')}
      </Text>
      <Thumbnail uri={uri} onError={() => setHasFailed(!getIsConnectionLost())} />
    </Box>
  );
}

/** The picture may contain the account to which the user has to pay, so it offers a retry after a failure. */
export function LocalDepositorImage({ imageId }: { imageId: number }) {
  const { t } = useTranslation('payments');
  const uri = useCreateLinkWithToken({
    baseUrl: api.user.qd.payment.method.getImageUrl,
    queryParams: { depositoryImageId: imageId },
  });
  const [aspectRatio, setAspectRatio] = useState(1);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  if (!uri) return null;
  return (
    <Box
      width="100%"
      aspectRatio={aspectRatio}
      maxHeight={RV(500)}
      alignSelf="center"
      borderRadius={12}
      overflow="hidden"
      backgroundColor="mainBackground"
    >
      {/* Stays mounted after a failure, so that its automatic attempts go on. */}
      <Picture
        key={attempt}
        source={{ uri }}
        width="100%"
        height="100%"
        label={t('additional_info')}
        onLoad={({ width, height }) => {
          setAspectRatio(width / height || 1);
          setState('shown');
        }}
        onError={() => setState('failed')}
      />
      {state === 'loading' && <ActivityIndicator style={StyleSheet.absoluteFill} />}
      {state === 'failed' && (
        <Box style={StyleSheet.absoluteFill} justifyContent="center">
          <LoadingFailed onRetry={retry} />
        </Box>
      )}
    </Box>
  );
}
