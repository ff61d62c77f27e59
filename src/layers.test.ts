import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';

/** What the files of each layer import besides their own layer. */
const BELOW: Record<string, string[]> = {
  platform: [],
  core: ['platform', 'api', 'i18n', 'ui/theme'],
  api: ['platform', 'core', 'i18n'],
  i18n: ['platform', 'core', 'api'],
  ui: ['platform', 'core', 'api', 'i18n'],
  features: ['platform', 'core', 'api', 'i18n', 'ui', 'assets'],
  app: ['platform', 'core', 'api', 'i18n', 'ui', 'features'],
};
/** These two indexes also export what features own. */
const OPEN = ['ui/kit/index.ts', 'ui/sheets/index.ts'];

const isWithin = (path: string, folder: string) => path === folder || path.startsWith(`${folder}/`);
const featureOf = (path: string) => /^features\/([\w-]+)/.exec(path)?.[1];

const imports = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !/test\.tsx?$/.test(file))
  .flatMap((file) =>
    [
      ...readFileSync(join(__dirname, file), 'utf8').matchAll(
        /(?:from|import|require\(|import\() ?'(@\/|\.)([^']*)'/g,
      ),
    ].map(([, root, path = '']) => ({
      file,
      target: root === '@/' ? path : posix.join(posix.dirname(file), root + path),
    })),
  );

it('imports only from the same layer and those below it', () => {
  const isAllowed = ({ file, target }: (typeof imports)[number]) => {
    const [layer = ''] = file.split('/');
    return [layer, ...(BELOW[layer] ?? [])].some((folder) => isWithin(target, folder)) || OPEN.includes(file);
  };
  expect(imports.filter((one) => !isAllowed(one))).toEqual([]);
});

it('enters a feature only through its index, or its screens from `app`', () => {
  const isAllowed = ({ file, target }: (typeof imports)[number]) =>
    !featureOf(target) ||
    featureOf(file) === featureOf(target) ||
    /^features\/[\w-]+$/.test(target) ||
    (isWithin(file, 'app') && target.endsWith('/screens')) ||
    OPEN.includes(file);
  expect(imports.filter((one) => !isAllowed(one))).toEqual([]);
});

// The linter finds cycles between files. Two features can depend on each other without such a cycle.
it('has no circular imports between features', () => {
  const circlesFrom = (feature: string, way: string[] = []): string[] => {
    if (way[0] === feature) return [[...way, feature].join(' > ')];
    if (way.includes(feature)) return [];
    const next = imports
      .filter(({ file }) => featureOf(file) === feature)
      .map(({ target }) => featureOf(target));
    return [...new Set(next)].flatMap((one) =>
      one && one !== feature ? circlesFrom(one, [...way, feature]) : [],
    );
  };
  const features = new Set(imports.map(({ file }) => featureOf(file)));
  expect([...features].flatMap((feature) => (feature ? circlesFrom(feature) : []))).toEqual([]);
});
