import type { UserInfo } from '@/api';
import { analyticsLogEvent, setAnalyticsUserProps } from '@/core/utils';

/** Tells the analytics that someone got in, and by what. */
export function logLogin({ countryId, status }: UserInfo, method: 'password' | 'pin' | 'biometry'): void {
  setAnalyticsUserProps({ country_id: String(countryId), kyc_status: status });
  analyticsLogEvent('login', { country_id: countryId, kyc_status: status, method });
}
