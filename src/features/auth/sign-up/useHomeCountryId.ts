import { getLocales } from 'expo-localization';
import { api } from '@/api';

/** The country that the phone is set to, once the list of countries is there and if it stands on it. */
export function useHomeCountryId(): number | undefined {
  const { data } = api.guest.country.useGetSnapshotQuery();
  const region = getLocales()[0]?.regionCode;
  return data?.countries.find(({ alfa2 }) => alfa2 === region)?.id;
}
