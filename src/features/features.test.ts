import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

function featuresUsedBy(feature: string): string[] {
  const folder = join(__dirname, feature);
  const sources = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/test\.tsx?$/.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'));
  return [...new Set(sources.join('\n').match(/(?<='@\/features\/)[\w-]+/g))];
}

// The linter finds cycles between files. Two features can depend on each other without such a cycle.
it('have no circular imports between them', () => {
  const features = readdirSync(__dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  const uses = new Map(features.map(({ name }) => [name, featuresUsedBy(name)]));

  const circlesFrom = (feature: string, way: string[] = []): string[] => {
    if (way[0] === feature) return [[...way, feature].join(' > ')];
    if (way.includes(feature)) return [];
    return (uses.get(feature) ?? []).flatMap((next) => circlesFrom(next, [...way, feature]));
  };
  expect([...uses.keys()].flatMap((feature) => circlesFrom(feature))).toEqual([]);
});
