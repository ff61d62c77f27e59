import { useNavigation } from '@react-navigation/native';
import { api, type Ticket } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useListResetKey } from '@/core/stores/listResets';
import { useTranslation } from '@/i18n';
import {
  AddInBar,
  Box,
  EmptyState,
  FetchingOverlay,
  Icon,
  List,
  OutdatedNotice,
  Pagination,
  QueryView,
  Screen,
} from '@/ui/kit';
import { TicketCard } from './TicketCard';
import { TicketFilters } from './TicketFilters';
import { TAKE_VALUES, useTicketList } from './useTicketList';

const renderTicket = ({ item }: { item: Ticket }) => (
  <Box paddingBottom="s12">
    <TicketCard ticket={item} />
  </Box>
);

export const TicketsScreen = () => <TicketList key={useListResetKey(api.user.ticket.getRangeUrl)} />;

function TicketList() {
  const { t } = useTranslation('tickets');
  const { navigate } = useNavigation();
  const { tickets, isRefreshing, isFirstUse, filter, changeFilter, pager } = useTicketList();
  const addTicket = () => navigate(MainStackScreens.AddTicket);

  return (
    <Screen
      title={t('tickets')}
      rightComponent={<AddInBar label={t('addTicket.addNewTicket')} onPress={addTicket} />}
    >
      {isFirstUse ? null : <TicketFilters filter={filter} onChange={changeFilter} />}
      <OutdatedNotice paths={[api.user.ticket.getRangeUrl]} />
      <Box flex={1}>
        <QueryView query={tickets}>
          {(items) => (
            <List
              // The key makes every page start at the top.
              key={JSON.stringify([pager.page, pager.take, filter])}
              data={items}
              keyExtractor={({ id }) => String(id)}
              renderItem={renderTicket}
              ListEmptyComponent={<EmptyTickets withControls={isFirstUse} onAdd={addTicket} />}
              maintainVisibleContentPosition={{ disabled: true }}
              refreshing={isRefreshing}
              onRefresh={tickets.refetch}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="on-drag"
              showsVerticalScrollIndicator={false}
            />
          )}
        </QueryView>
        <FetchingOverlay isVisible={isRefreshing} />
      </Box>
      {/* Also shown for a single page if the user has changed the page size, to change it back. */}
      {pager.pages > 1 || pager.page > 0 || pager.take !== TAKE_VALUES[0] ? (
        <Pagination
          marginTop="0"
          paddingVertical="s12"
          pages={Math.max(pager.pages, pager.page + 1)}
          {...pager.bar}
        />
      ) : null}
    </Screen>
  );
}

function EmptyTickets({ withControls, onAdd }: { withControls: boolean; onAdd: () => void }) {
  const { t } = useTranslation('tickets');
  const look = { paddingTop: 's100', picture: <Icon name="EmptyTickets" /> } as const;
  if (!withControls) return <EmptyState {...look} text={t('emptyTickets.noData')} />;

  return (
    <EmptyState
      {...look}
      title={t('emptyTickets.youHaveNoTicketsYet')}
      text={t('emptyTickets.textWhyYouCanCreateTicket')}
      action={{ label: t('emptyTickets.addNewTicket'), onPress: onAdd }}
    />
  );
}
