import { useEffect, useRef, useState } from 'react';
import { FlatList, type TextInput } from 'react-native';
import { api } from '@/api';
import { useDebounceValue } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import type { CallClient } from '@/platform/calls';
import { SearchInput, Text } from '@/ui/kit';
import { CallCard } from './CallCard';
import { useLastResponse } from './useLastResponse';
import { useOfferCall } from './useOfferCall';

const SEARCH_DEBOUNCE_MS = 400;

export function SearchTab({ client }: { client: CallClient }) {
  const { t } = useTranslation('common');
  const field = useRef<TextInput>(null);
  useEffect(() => field.current?.focus(), []);

  const [text, setText] = useState('');
  const search = useDebounceValue(text, SEARCH_DEBOUNCE_MS).trim();
  const { searchAsync, searchAsyncUrl } = api.user.mobile.calls;
  const { data: users } = useLastResponse('CallScreen.searchUsers', [searchAsyncUrl, search], async () =>
    search ? ((await searchAsync(search)).users ?? []) : [],
  );
  const offer = useOfferCall(client, {
    name: 'CallScreen.handleUserPress',
    reportName: 'CallScreen.sendCreatedAt',
  });

  return (
    <>
      <SearchInput
        ref={field}
        value={text}
        placeholder={t('calls.searchPlaceholder')}
        marginBottom="s16"
        onSearch={setText}
      />
      <FlatList
        data={users}
        extraData={offer.isBusy}
        keyExtractor={({ userId }) => String(userId)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item }) => (
          <CallCard gap="s4" disabled={offer.isBusy} onPress={() => offer.run(item.email, async () => item)}>
            <Text variant="secondary14-400" color="textSubtitle">{`User Id: ${item.userId}`}</Text>
            <Text variant="secondary16-500">{item.email}</Text>
            {item.isAppInstalled && (
              <Text variant="secondary14-400" color="green" alignSelf="flex-end">
                {t('calls.appInstalled')}
              </Text>
            )}
          </CallCard>
        )}
      />
    </>
  );
}
