import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { RootStacks } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon, Icon, Picture, Pressable, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { type FileToUpload, getDataSizeString, isPicture } from './attachments';

interface FileProps {
  title: string;
  /** The size in bytes. */
  size: number;
}

const THUMBNAIL = { width: RV(80), height: RV(50), borderRadius: RV(8) };

function FileRow({ title, size, children }: FileProps & { children: ReactNode }) {
  return (
    <Box flexDirection="row" alignItems="center" gap="s12">
      {children}
      <Box flex={1} gap="s2">
        <Text variant="secondary15-500" numberOfLines={1} ellipsizeMode="middle">
          {title}
        </Text>
        <Text variant="secondary14-400">{getDataSizeString(size)}</Text>
      </Box>
    </Box>
  );
}

export function ImageFile({ uri, ...file }: FileProps & { uri: string }) {
  const { navigate } = useNavigation();
  return (
    <FileRow {...file}>
      <Pressable
        accessibilityLabel={file.title}
        onPress={() => navigate(RootStacks.ImageGallery, { images: [uri] })}
      >
        <Picture source={{ uri }} fit="cover" style={THUMBNAIL} />
      </Pressable>
    </FileRow>
  );
}

export const NotImageFile = (file: FileProps) => (
  <FileRow {...file}>
    <Box style={THUMBNAIL} alignItems="center" justifyContent="center" backgroundColor="gray200">
      <Icon name="File" color={COLORS.iconsGrey} />
    </Box>
  </FileRow>
);

interface FileListToUploadProps {
  files: FileToUpload[];
  onChange: (files: FileToUpload[]) => void;
}

/** The picked files, the newest first. */
export function FileListToUpload({ files, onChange }: FileListToUploadProps) {
  const remove = (uri: string) => onChange(files.filter((file) => file.uri !== uri));
  return (
    <Box gap="s8">
      {[...files].reverse().map((file) => (
        <FileItemToUpload key={file.uri} file={file} onDelete={remove} />
      ))}
    </Box>
  );
}

function FileItemToUpload({ file, onDelete }: { file: FileToUpload; onDelete: (uri: string) => void }) {
  const { t } = useTranslation('common');
  const { uri, name, type, size } = file;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s12"
      padding="s8"
      borderWidth={1}
      borderColor="ticketFileItemBorder"
      borderRadius={12}
    >
      <Box flex={1}>
        {isPicture(type) ? (
          <ImageFile uri={uri} title={name} size={size} />
        ) : (
          <NotImageFile title={name} size={size} />
        )}
      </Box>
      <ButtonIcon
        variant="smallRounded"
        borderRadius={RV(15)}
        iconName="Trash"
        iconSize={RV(16)}
        hitSlop={10}
        accessibilityLabel={`${t('delete')} ${name}`}
        onPress={() => onDelete(uri)}
      />
    </Box>
  );
}
