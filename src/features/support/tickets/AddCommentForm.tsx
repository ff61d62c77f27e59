import { zodResolver } from '@hookform/resolvers/zod';
import { useController } from 'react-hook-form';
import { ActivityIndicator, Keyboard, ScrollView } from 'react-native';
import type { z } from 'zod';
import { api } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, Icon, Input, InputLock, Pressable } from '@/ui/kit';
import { getFilesFromPath } from '../attachments/attachments';
import { CommentFilePicker, useFilePickers } from '../attachments/FilePickers';
import { FileListToUpload } from '../attachments/FileRows';
import { commentSchema } from './schemas';

const resolver = zodResolver(commentSchema);

/** The height of the field with one line of text. The buttons beside the field have the same height. */
const LINE_HEIGHT = 48;
const FIVE_LINES = { minHeight: LINE_HEIGHT, maxHeight: 128, paddingEnd: 12 };

interface AddCommentFormProps {
  id: number;
  /** A hidden form keeps its text and attachments. */
  isHidden: boolean;
}

export function AddCommentForm({ id, isHidden }: AddCommentFormProps) {
  const { t } = useTranslation('tickets');
  const { control, getValues, handleSubmit, reset } = useValidatedForm(resolver, { body: '', files: [] });
  const { value: files, onChange: setFiles } = useController({ control, name: 'files' }).field;
  const pickers = useFilePickers(files, setFiles);
  const { field: body, fieldState } = useController({ control, name: 'body' });

  const send = useAction({
    name: 'AddCommentForm',
    key: id,
    perform: async ({ body, files }: z.output<typeof commentSchema>) => {
      Keyboard.dismiss();
      await api.user.ticket.comment.create(id, { body, files: await getFilesFromPath(files) });
    },
    advice: true,
    invalidates: [api.user.ticket.getSingleUrl],
    // If the response arrives late, the form may already contain the next comment, which must not be cleared.
    onSuccess: (_, { body }) => {
      if (getValues('body') === body) reset();
    },
  });

  const isBusy = send.isBusy || pickers.isAwaiting;

  return (
    <InputLock when={send.isBusy}>
      <Box
        flexShrink={1}
        gap="s16"
        padding="s10"
        backgroundColor="greyCards"
        style={{ display: isHidden ? 'none' : 'flex' }}
      >
        {files.length > 0 ? (
          <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
            <FileListToUpload files={files} onChange={setFiles} />
          </ScrollView>
        ) : null}
        <Box flexDirection="row" alignItems="flex-start" gap="s6">
          <Box height={LINE_HEIGHT} width={32} alignItems="center" justifyContent="center">
            <CommentFilePicker pickers={pickers} />
          </Box>
          {/* `onBlur` is not passed on: an empty field is only an error when the comment is sent. */}
          <Input
            containerProps={{ flex: 1 }}
            style={FIVE_LINES}
            multiline
            autoCapitalize="sentences"
            placeholder={t('writeHere')}
            value={body.value}
            onChangeText={body.onChange}
            errorText={fieldState.error}
          />
          <Pressable
            height={LINE_HEIGHT}
            width={36}
            alignItems="center"
            justifyContent="center"
            hitSlop={6}
            accessibilityLabel={t('common:send')}
            aria-busy={isBusy}
            disabled={isBusy}
            onPress={handleSubmit((comment) => send.run(comment))}
          >
            {isBusy ? <ActivityIndicator /> : <Icon name="SendTop" />}
          </Pressable>
        </Box>
      </Box>
    </InputLock>
  );
}
