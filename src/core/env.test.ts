import { readFileSync } from 'node:fs';
import { env } from './env';

it('is described setting by setting in .env.example, from which builds take the names', () => {
  const names = [...readFileSync('.env.example', 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(
    ([, name]) => name,
  );
  expect(names).toEqual(Object.keys(env));
});
