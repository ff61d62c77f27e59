import { env } from '@/core/env';

const withoutDashes = (name: string) => name.replace(/[-_]/g, '');

/** Trade servers are written with either dash, or with none. */
export const isMtServersEqual = (one: string, other: string) => withoutDashes(one) === withoutDashes(other);

/** The origin of a trade server's web terminal; the first one serves all that have none of their own. */
export function getMt5Domain(server: string, terminals = env.WEB_TERMINALS): string | undefined {
  const own = terminals.find(({ name }) => isMtServersEqual(name, server));
  return (own ?? terminals[0])?.value;
}

const SYMBOLS = ['EURUSD.qj', 'GBPUSD.qj', 'USDJPY.qj', 'XAUUSD.qj'];

/** Where an account is traded in the browser; nothing when no web terminal is known. */
export function terminalAddress(account: { login: number; server: string }, language: string) {
  const domain = getMt5Domain(account.server);
  if (!domain) return undefined;
  const query = new URLSearchParams({
    mode: 'connect',
    marketwatch: SYMBOLS.join(','),
    utm_campaign: 'webterminal',
    utm_source: 'site',
    login: String(account.login),
    lang: language,
  });
  return `${domain}/terminal?${query}`;
}
