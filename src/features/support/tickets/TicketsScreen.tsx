import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import type { Ticket } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, FetchingOverlay, Icon, Pagination, QueryView, Screen, Text } from '@/ui/kit';
import { AddInBar } from '@/ui/kit/NavigationBar';
import { TicketCard } from './TicketCard';
import { TicketFilters } from './TicketFilters';
import { TAKE_VALUES, useTicketList } from './useTicketList';

const renderTicket = ({ item }: { item: Ticket }) => (
  <Box paddingBottom="s12">
    <TicketCard ticket={item} />
  </Box>
);

export function TicketsScreen() {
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
      <Box flex={1}>
        <QueryView query={tickets}>
          {(items) => (
            <FlashList
              // Another page begins at its top.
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
      {/* With another size the pager stays for a single page too: the size is changed back there. */}
      {pager.pages > 1 || pager.page > 0 || pager.take !== TAKE_VALUES[0] ? (
        <Pagination
          marginTop="0"
          paddingVertical="s12"
          pages={Math.max(pager.pages, pager.page + 1)}
          currentPage={pager.page}
          takeValues={TAKE_VALUES}
          take={pager.take}
          onChangePage={pager.setPage}
          onChangeTake={pager.setTake}
        />
      ) : null}
    </Screen>
  );
}

function EmptyTickets({ withControls, onAdd }: { withControls: boolean; onAdd: () => void }) {
  const { t } = useTranslation('tickets');
  return (
    <Box alignItems="center" gap="s12" paddingTop="s100">
      <Icon name="EmptyTickets" />
      {withControls ? (
        <>
          <Text variant="primary20-600" textAlign="center">
            {t('emptyTickets.youHaveNoTicketsYet')}
          </Text>
          <Text variant="secondary14-400" textAlign="center">
            {t('emptyTickets.textWhyYouCanCreateTicket')}
          </Text>
          <Button variant="primary" size="lg" marginTop="s12" onPress={onAdd}>
            {t('emptyTickets.addNewTicket')}
          </Button>
        </>
      ) : (
        <Text variant="secondary17-400">{t('emptyTickets.noData')}</Text>
      )}
    </Box>
  );
}
