import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { type ContestSingleResult, contestApi } from '@/api';
import { areAwaited, useLocalizable, useTerms } from '@/core/hooks';
import { Box, FetchingOverlay, OutdatedNotice, QueryView, Screen } from '@/ui/kit';
import { ShareContest } from './ShareContest';

interface ContestPageProps {
  id: number;
  login?: string;
  /** Default: the contest's name. */
  title?: string;
  /** `updatedAt` is the time of the last response. */
  children: (data: ContestSingleResult, updatedAt: number) => ReactNode;
}

/** A screen of cards about one contest, whose terms the user agrees to by joining it. */
export function ContestPage({ id, login, title, children }: ContestPageProps) {
  const localize = useLocalizable();
  const query = contestApi.user.contest.useGetSingleQuery(
    id,
    { login },
    { query: { queryKey: [id, login], ...useTerms() } },
  );

  return (
    <Screen
      title={title ?? localize(query.data?.contest.displayName)}
      rightComponent={
        <Box flex={1} alignItems="flex-end">
          <ShareContest contestId={id} />
        </Box>
      }
    >
      <OutdatedNotice paths={[contestApi.user.contest.getSingleUrl]} />
      <QueryView query={query}>
        {(data) => (
          // A link may show another contest on the open screen. The key remounts the cards, so that their lists start
          // at the first page.
          <Box key={id} flex={1}>
            <ScrollView showsVerticalScrollIndicator={false}>
              <Box gap="s16" paddingTop="s8" paddingBottom="s24">
                {children(data, query.dataUpdatedAt)}
              </Box>
            </ScrollView>
            <FetchingOverlay isVisible={query.isFetching && areAwaited(query)} />
          </Box>
        )}
      </QueryView>
    </Screen>
  );
}
