import { ActivityIndicator } from 'react-native';
import { formatBytes } from '@/core/files/fileContent';
import { useTranslation } from '@/i18n';
import { PdfPage } from '@/platform/pdf-page';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Picture } from '@/ui/kit/Picture';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';

const THUMBNAIL = { width: 80, height: 50 };

interface UploadedImageProps {
  /** The address of a picked file, or a data URL. */
  uri?: string | null;
  fileName?: string;
  /** The size in bytes. */
  size?: number;
  isPdf?: boolean;
  loading?: boolean;
}

/** A file that the user has picked or submitted, with its picture or first page, its name and its size. */
export function UploadedImage({ uri, fileName, size = 0, isPdf, loading }: UploadedImageProps) {
  const { t } = useTranslation('kyc');
  if (!uri && !loading) return null;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s12"
      padding="s12"
      borderWidth={1}
      borderColor="iconsLight"
      borderRadius={RV(10)}
    >
      <Box {...THUMBNAIL} alignItems="center" justifyContent="center" borderRadius={2} overflow="hidden">
        {loading || !uri ? null : isPdf ? (
          <PdfPage uri={uri} {...THUMBNAIL} fallback={<Icon name="File" width={32} />} />
        ) : (
          <Picture source={{ uri }} {...THUMBNAIL} />
        )}
      </Box>
      {loading ? (
        <ActivityIndicator />
      ) : (
        <Box flex={1} gap="s4">
          <Text variant="secondary14-500" numberOfLines={1} ellipsizeMode="middle">
            {fileName || t('document')}
          </Text>
          <Text variant="secondary12-400">{formatBytes(size)}</Text>
        </Box>
      )}
    </Box>
  );
}
