import { readdirSync, readFileSync } from 'node:fs';
import { NAMES_BY_PATH } from '../services';
import { AREAS } from '.';

const NAMES = new Set<string>(NAMES_BY_PATH.values());

/**
 * Returns the members of `api` and `contestApi` that a file uses, directly or through `const { funds } = api.user`.
 */
function membersIn(file: string) {
  const source = readFileSync(file, 'utf8').replace(/\s+\./g, '.');
  const known = new Map([
    ['api', ''],
    ['contestApi', ''],
  ]);
  const spelledOut = (chain: string) => {
    const [head = '', ...rest] = chain.split('.');
    return known.has(head) ? [known.get(head), ...rest].filter(Boolean).join('.') : undefined;
  };

  for (const [, name, taken, chain = ''] of source.matchAll(/const (?:(\w+)|\{([^}]+)\}) = ([\w.]+);/g)) {
    const owner = spelledOut(chain);
    if (!owner) continue;
    if (name) known.set(name, owner);
    for (const [, member = '', alias = member] of taken?.matchAll(/(\w+)(?:: (\w+))?/g) ?? []) {
      known.set(alias, `${owner}.${member}`);
    }
  }
  return (source.match(/(?<![\w.])\w[\w.]*/g) ?? []).flatMap((chain) => spelledOut(chain) ?? []);
}

/**
 * Returns the operation that a member belongs to: "getAll" for `useGetAllQuery` and `getAllUrl`, "delete" for
 * `delete_`.
 */
const operationOf = (member: string) =>
  NAMES.has(member)
    ? member
    : member
        .replace(/_?(Url|InfiniteQuery|Query|Mutation)?$/, '')
        .replace(/\.use([A-Z])(?=\w*$)/, (_, first: string) => `.${first.toLowerCase()}`);

test('handle every operation that the app calls', () => {
  const called = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!test)\.tsx?$/.test(file) && !file.startsWith('api'))
    .flatMap((file) => membersIn(`src/${file}`).map(operationOf))
    .filter((name) => NAMES.has(name));
  const answered = Object.values(AREAS).flatMap((area) =>
    Object.keys({ ...area.handlers, ...area.resources }),
  );

  // The app calls this operation only through a constant. Without it in the list, `membersIn` has missed such calls.
  expect(called).toContain('user.funds.fromPspToMeta');
  expect([...new Set(called)].filter((name) => !answered.includes(name))).toEqual([]);
});
