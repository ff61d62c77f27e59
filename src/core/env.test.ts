import { readdirSync, readFileSync } from 'node:fs';
import { env } from './env';

it('has the same settings in the same order as .env.example, from which builds read the names', () => {
  const names = [...readFileSync('.env.example', 'utf8').matchAll(/^([A-Z0-9_]+)=/gm)].map(
    ([, name]) => name,
  );
  expect(names).toEqual(Object.keys(env));
});

it('has no unused setting', () => {
  const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!test)\.tsx?$/.test(file) && file !== 'core/env.ts')
    .map((file) => readFileSync(`src/${file}`, 'utf8'))
    .join('\n');
  expect(
    Object.keys(env).filter((name) => !new RegExp(`\\benv\\.${name}\\b|\\b${name} } = env;`).test(code)),
  ).toEqual([]);
});
