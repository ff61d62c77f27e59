import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { type ContestSingleResult, contestApi } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { Box, FetchingOverlay, QueryView, Screen } from '@/ui/kit';
import { ShareContest } from './ShareContest';

interface ContestPageProps {
  id: number;
  login?: string;
  /** The contest's name unless given. */
  title?: string;
  children: (data: ContestSingleResult) => ReactNode;
}

/** A screen of cards about one contest, which is asked for anew each time. */
export function ContestPage({ id, login, title, children }: ContestPageProps) {
  const localize = useLocalizable();
  const query = contestApi.user.contest.useGetSingleQuery(
    id,
    { login },
    { query: { queryKey: [id, login], staleTime: 0 } },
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
      <QueryView query={query}>
        {(data) => (
          // A link may put another contest on the open screen: its cards begin at their first pages.
          <Box key={id} flex={1}>
            <ScrollView showsVerticalScrollIndicator={false}>
              <Box gap="s16" paddingTop="s8" paddingBottom="s24">
                {children(data)}
              </Box>
            </ScrollView>
            <FetchingOverlay isVisible={query.isFetching} />
          </Box>
        )}
      </QueryView>
    </Screen>
  );
}
