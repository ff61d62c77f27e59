import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import type { Ticket } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatDateUtc } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, Card, Pill, Separator, Text } from '@/ui/kit';

const STATUS_COLORS = { open: 'greenTag', pending: 'inactiveStepsBackground', closed: 'blueTag' } as const;

export const TicketCard = memo(function TicketCard({ ticket }: { ticket: Ticket }) {
  const { t } = useTranslation('tickets');
  const { navigate } = useNavigation();
  return (
    <Card gap="s12">
      <TicketStatus ticket={ticket} />
      <Text variant="secondary17-600">
        <Text variant="secondary17-600" color="textSubtitle">{`${ticket.id}.`}</Text> {ticket.subject}
      </Text>
      <Separator />
      <TicketDateRow title={t('createdAt')} date={ticket.createdAt} />
      <TicketDateRow title={t('modifiedAt')} date={ticket.modifiedAt} />
      <Button
        variant="greyButton"
        size="md"
        accessibilityLabel={`${t('details')}: ${ticket.subject}`}
        onPress={() => navigate(MainStackScreens.TicketDetails, { id: ticket.id })}
      >
        {t('details')}
      </Button>
    </Card>
  );
});

function TicketStatus({ ticket }: { ticket: Ticket }) {
  const { t } = useTranslation('tickets');
  const status = ticket.status === 'open' || ticket.status === 'pending' ? ticket.status : 'closed';
  return (
    <Pill
      alignSelf="flex-start"
      text={t(`ticketStatus.${status}`)}
      color="mainForeground"
      backgroundColor={STATUS_COLORS[status]}
    />
  );
}

const TicketDateRow = ({ title, date }: { title: string; date?: string }) => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="s12">
    <Text variant="secondary14-400">{title}</Text>
    <Text variant="secondary14-500" color="mainForeground">
      {date ? formatDateUtc(date, 'DD.MM.YYYY HH:mm') : '—'}
    </Text>
  </Box>
);
