import { env } from '@/core/env';

const withoutDashes = (name: string) => name.replace(/[-_]/g, '');

/** The names of trade servers are written with hyphens, with underscores or without either. */
export const isMtServersEqual = (one: string, other: string) => withoutDashes(one) === withoutDashes(other);

/**
 * Returns the origin of a trade server's web terminal. Servers without a web terminal of their own use the first one.
 */
export function getMt5Domain(server: string, terminals = env.WEB_TERMINALS): string | undefined {
  const own = terminals.find(({ name }) => isMtServersEqual(name, server));
  return (own ?? terminals[0])?.value;
}

const SYMBOLS = ['EURUSD.qj', 'GBPUSD.qj', 'USDJPY.qj', 'XAUUSD.qj'];

/** Returns the address of the web terminal for an account, or `undefined` if no web terminal is configured. */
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
