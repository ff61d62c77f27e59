import { env } from '@/core/env';

/** The backends in the menu: the name of each in the setting `BACKENDS`, and the label of its button. */
const LABELS = [
  ['dev', 'dev'],
  ['stage', 'stage'],
  ['prod', 'prod'],
  ...Array.from({ length: 8 }, (_, index) => [`test${index + 1}`, `testEnv${index + 1}`] as const),
] as const;

interface Backend {
  label: string;
  address: string;
}

const addressOf = (name: string) => env.BACKENDS.find((backend) => backend.name === name)?.value;

/** The last entry returns to the build's own backend. */
export const ENV_PRESETS: Backend[] = [
  ...LABELS.flatMap(([name, label]) => {
    const address = addressOf(name);
    return address ? [{ label, address }] : [];
  }),
  { label: 'clear', address: '' },
];

/**
 * Returns a short name for the ribbon: the one in `BACKENDS`, or the address without the parts that all addresses
 * share.
 */
export const shortNameOf = (address: string) =>
  env.BACKENDS.find(({ value }) => value === address)?.name ??
  address.replace('https://', '').replace(env.TEST_DOMAIN_SUFFIX, '');

export const isDebugBuild = env.ENV !== 'prod';
