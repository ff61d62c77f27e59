import { api } from '@/api';
import { OutdatedNotice } from '@/ui/kit/LoadingFailed';

const BALANCES = [api.user.meta.account.getAllUrl, api.user.wallet.getAllUrl];

/** Stands above accounts and balances, which stay on screen after a payment, because many screens need them. */
export const OldBalancesNotice = () => <OutdatedNotice paths={BALANCES} />;
