import { ActivityIndicator } from 'react-native';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon, Pressable, Text } from '@/ui/kit';
import { decodedSize, isPicture, saveAttachment } from './attachments';
import { ImageFile, NotImageFile } from './FileRows';

/**
 * An attachment of a comment. It is downloaded only when the user presses it. A picture is then displayed, and a
 * document is saved.
 */
export function TicketFileToDownload({ id }: { id: number }) {
  const { t } = useTranslation('tickets');
  const { data: file, refetch } = api.user.ticket.comment.file.useGetSingleRefQuery(id, {
    query: { queryKey: [id], enabled: false },
  });
  const save = useAction({
    name: 'TicketFileToDownload.save',
    key: id,
    takesItsTime: true,
    perform: saveAttachment,
  });
  const download = useAction({
    name: 'TicketFileToDownload',
    key: id,
    takesItsTime: true,
    perform: async () => {
      const { data } = await refetch({ throwOnError: true });
      if (!data?.data) throw new Error('The attachment came without content');
      return data;
    },
    onward: (came) => {
      if (came.fileName && came.type && !isPicture(came.type)) save.run(came);
    },
  });

  if (!file?.data) {
    return (
      <Box alignItems="flex-start" justifyContent="center" minHeight={32}>
        {download.isBusy ? (
          <ActivityIndicator />
        ) : (
          <ButtonIcon iconName="File" iconColor="icons" gap="s8" hitSlop={6} onPress={() => download.run()}>
            <Text variant="secondary15-400" textDecorationLine="underline">
              {t('attachedFile')}
            </Text>
          </ButtonIcon>
        )}
      </Box>
    );
  }

  const { data, fileName, type } = file;
  const size = decodedSize(data);
  if (isPicture(type)) {
    return (
      <ImageFile uri={`data:${type};base64,${data}`} title={`${id}.${type.split('/').at(-1)}`} size={size} />
    );
  }
  if (!fileName || !type) return null;
  return (
    <Pressable onPress={() => save.run(file)}>
      <NotImageFile title={fileName} size={size} />
    </Pressable>
  );
}
