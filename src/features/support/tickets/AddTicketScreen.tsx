import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useController } from 'react-hook-form';
import type { z } from 'zod';
import { api } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, FormInput, FormPage, InputLock } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { getFilesFromPath, MAX_TICKET_FILES_TOTAL_SIZE } from '../attachments/attachments';
import { TicketFilePicker, useFilePickers } from '../attachments/FilePickers';
import { FileListToUpload } from '../attachments/FileRows';
import { ticketSchema } from './schemas';

type TicketForm = z.output<typeof ticketSchema>;

const resolver = zodResolver(ticketSchema);

export function AddTicketScreen() {
  const { t } = useTranslation('tickets');
  const navigation = useNavigation();
  const { control, getValues, handleSubmit, reset } = useValidatedForm(
    resolver,
    { subject: '', body: '', files: [] },
    'onSubmit',
  );
  const { value: files, onChange: setFiles } = useController({ control, name: 'files' }).field;
  const pickers = useFilePickers(files, setFiles);

  const create = useAction({
    name: 'AddTicketScreen',
    perform: async ({ subject, body, files }: TicketForm) =>
      api.user.ticket.create({ subject, body, files: await getFilesFromPath(files) }),
    addsTo: api.user.ticket.getRangeUrl,
    lookUp: { label: t('tickets'), open: () => navigation.navigate(MainStackScreens.Tickets) },
    invalidates: [api.user.ticket.getRangeUrl],
    // If the response arrives late, the form may already contain the next ticket, which must not be cleared.
    onSuccess: (_, { body }) => {
      if (getValues('body') === body) reset();
    },
    doneText: t('common:statuses.success'),
    onward: () => navigation.goBack(),
  });

  const handlePressSubmit = async (ticket: TicketForm) => {
    if (ticket.files.reduce((total, { size }) => total + size, 0) < MAX_TICKET_FILES_TOTAL_SIZE) {
      await create.run(ticket);
      return;
    }
    showToastMessage({
      type: 'error',
      title: t('common:commonToastsErrors.errorTitle'),
      subtitle: t('common:commonToastsErrors.fileTooLarge'),
    });
  };

  return (
    <FormPage title={t('addTicket.addNewTicket')} backgroundColor="mainBackground" bottomOffset={RV(20)}>
      <Box flexGrow={1} gap="s16" marginTop="s16" opacity={create.isBusy ? 0.5 : 1}>
        <InputLock when={create.isBusy}>
          <FormInput
            control={control}
            name="subject"
            label={t('addTicket.title')}
            placeholder={t('addTicket.enterTitle')}
            autoCapitalize="sentences"
            returnKeyType="done"
          />
          <FormInput
            control={control}
            name="body"
            label={t('addTicket.comment')}
            placeholder={t('addTicket.enterYourQuestion')}
            autoCapitalize="sentences"
            multiline
            style={{ height: RV(124) }}
          />
          <TicketFilePicker pickers={pickers} />
          <FileListToUpload files={files} onChange={setFiles} />
        </InputLock>
      </Box>
      <Button
        variant="primary"
        size="lg"
        marginVertical="s20"
        loading={create.isBusy || pickers.isAwaiting}
        onPress={handleSubmit(handlePressSubmit)}
      >
        {t('addTicket.createTicket')}
      </Button>
    </FormPage>
  );
}
