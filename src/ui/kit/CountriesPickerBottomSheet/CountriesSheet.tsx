import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type Ref, useMemo, useState } from 'react';
import { api, type Country } from '@/api';
import { useTranslation } from '@/i18n';
import { RV } from '@/ui/theme';
import { BottomSheetCustomHeaderAsHandle, type BottomSheetRef, useSheet } from '../BottomSheetCustom';
import { Box } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { QueryView } from '../QueryView/QueryView';
import { SearchInputWithCancel } from '../SearchInput';
import { Text } from '../Text';

const ROW_HEIGHT = RV(58);
const FLAG_SIZE = 26;
const HEIGHT = ['90%'];

interface CountriesSheetProps {
  ref?: Ref<BottomSheetRef>;
  withPhoneCodes?: boolean;
  onPick: (country: Country) => void;
}

/** The backend's countries with a search by name. The search text is kept when the sheet closes. */
export function CountriesSheet({ ref, withPhoneCodes = false, onPick }: CountriesSheetProps) {
  const { t } = useTranslation();
  const snapshot = api.guest.country.useGetSnapshotQuery();
  const countries = snapshot.data?.countries;
  const [search, setSearch] = useState('');
  const sheet = useSheet(ref);

  // Not `toLocaleLowerCase`: Android searches 800 locales for each call, and the registration would stand still.
  const found = useMemo(() => {
    const sought = search.trim().toLowerCase();
    return countries?.filter(({ name }) => name.toLowerCase().includes(sought)) ?? [];
  }, [countries, search]);

  const pick = (country: Country) => {
    onPick(country);
    sheet.current?.dismiss();
  };

  return (
    <BottomSheetCustomHeaderAsHandle
      ref={sheet}
      header={t('common:countriesTitle')}
      enableDynamicSizing={false}
      snapPoints={HEIGHT}
      wrapperProps={{ flex: 1 }}
    >
      <Box paddingHorizontal="sz16" paddingBottom="sz16">
        <SearchInputWithCancel
          asBottomSheet
          value={search}
          placeholder={t('common:searchCountry')}
          onSearch={setSearch}
          data={found}
        />
      </Box>
      <BottomSheetFlatList
        data={found}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: index * ROW_HEIGHT, index })}
        windowSize={5}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: RV(24), paddingBottom: RV(16) }}
        ListEmptyComponent={
          <QueryView query={snapshot}>
            {() => (
              <Box alignItems="center" paddingTop="sz64" gap="sz20">
                <Icon name="NoCountriesFound" />
                <Text variant="secondary17-400" color="textSubtitle">
                  {t('common:noCountriesFound')}
                </Text>
              </Box>
            )}
          </QueryView>
        }
        renderItem={({ item }) => (
          <Box justifyContent="center" style={{ height: ROW_HEIGHT }}>
            <Button
              paddingVertical="sz8"
              accessibilityLabel={withPhoneCodes ? `${item.name} ${item.phoneCode}` : item.name}
              onPress={() => pick(item)}
            >
              <Box flex={withPhoneCodes ? 1 : undefined} flexDirection="row" alignItems="center" gap="sz16">
                <Icon name={item.alfa2} width={FLAG_SIZE} height={FLAG_SIZE} />
                {withPhoneCodes ? <Text variant="secondary18-400">{item.phoneCode}</Text> : null}
              </Box>
              <Text
                flex={withPhoneCodes ? 3 : 1}
                marginStart="sz16"
                variant="secondary18-400"
                numberOfLines={1}
              >
                {item.name}
              </Text>
            </Button>
          </Box>
        )}
      />
    </BottomSheetCustomHeaderAsHandle>
  );
}
