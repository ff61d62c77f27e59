import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { api, type Ticket } from '@/api';
import { useAction, useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Box,
  Button,
  ConfirmQuestion,
  ConfirmSheet,
  Icon,
  OutdatedNotice,
  QueryView,
  Screen,
  Separator,
  Text,
} from '@/ui/kit';
import { AddCommentForm } from './AddCommentForm';
import { Conversation } from './Conversation';

export function TicketDetailsScreen() {
  const { id } = useParams('TicketDetails');
  const { t } = useTranslation('tickets');
  const ticket = api.user.ticket.useGetSingleQuery(id, { query: { queryKey: [id], staleTime: 0 } });
  const isClosed = ticket.data?.status === 'closed';
  useEffect(() => {
    if (isClosed) Keyboard.dismiss();
  }, [isClosed]);
  useEffect(() => () => Keyboard.dismiss(), []);

  return (
    <Screen title={t('ticketDetails')} edgeToEdge>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <Box paddingHorizontal="s16">
          <OutdatedNotice paths={[api.user.ticket.getSingleUrl]} />
        </Box>
        {ticket.data && <CloseTicket details={ticket.data} />}
        {/* The files of a comment may take all of this room, but none above it. */}
        <Box flex={1}>
          <QueryView query={ticket}>
            {({ comments }) => <Conversation comments={comments ?? []} onRefresh={ticket.refetch} />}
          </QueryView>
        </Box>
        {/* The support team can close the ticket while the user is writing, who can then reopen it and go on. */}
        <AddCommentForm key={id} id={id} isHidden={isClosed} />
      </KeyboardAvoidingView>
    </Screen>
  );
}

/** Lets the user close an open ticket and reopen a closed one. Only the support team can change a pending ticket. */
function CloseTicket({ details: { id, status } }: { details: Ticket }) {
  const { t } = useTranslation('tickets');
  const navigation = useNavigation();
  const sheet = useRef<BottomSheetRef>(null);
  const invalidates = [api.user.ticket.getRangeUrl, api.user.ticket.getSingleUrl];
  const close = useAction({
    name: 'CloseTicket.close',
    key: id,
    perform: () => api.user.ticket.close(id),
    invalidates,
    onward: () => navigation.goBack(),
  });
  const reopen = useAction({
    name: 'CloseTicket.reopen',
    key: id,
    perform: () => api.user.ticket.reopen(id),
    invalidates,
  });

  if (status !== 'open' && status !== 'closed') return null;
  const isOpen = status === 'open';
  return (
    <Box paddingHorizontal="s16">
      <Box flexDirection="row" alignItems="center" gap="s12" paddingVertical="s12">
        <Text flex={1} variant="secondary15-400">
          {t(isOpen ? 'close.didWeSolve' : 'reopen.description')}
        </Text>
        <Button
          variant="primary"
          size="md"
          paddingHorizontal="s16"
          loading={close.isBusy || reopen.isBusy}
          onPress={() => (isOpen ? sheet.current?.present() : reopen.run())}
        >
          {t(isOpen ? 'close.closeTicket' : 'reopen.title')}
        </Button>
      </Box>
      <Separator />
      <ConfirmSheet
        ref={sheet}
        isBusy={close.isBusy}
        // The row above shows the outcome, also if the ticket is closed and only the response is missing.
        onConfirm={close.run}
        confirmText={t('close.close')}
        cancelText={t('common:alerts.cancel')}
      >
        <ConfirmQuestion
          picture={<Icon name="MessageCheckCircle" />}
          title={t('close.closeTicket')}
          text={t('close.areYouSureYouWantToClose')}
        />
      </ConfirmSheet>
    </Box>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
