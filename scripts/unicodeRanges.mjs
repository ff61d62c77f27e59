// Writes the table of letters, marks and numbers that the validation of typed names and addresses uses. A phone's own
// `\p{…}` depends on the Unicode version of its engine. Run: node scripts/unicodeRanges.mjs
import { writeFileSync } from 'node:fs';

const VERSION = '17.0.0';
const TABLE = new URL('../src/features/market/user-text/unicodeRanges.ts', import.meta.url);

async function entry(key, category) {
  const { default: ranges } = await import(
    `@unicode/unicode-${VERSION}/General_Category/${category}/ranges.mjs`
  );
  const edges = ranges.flatMap(({ begin, end }) => [begin, end]);
  const steps = edges.map((edge, at) => (edge - (edges[at - 1] ?? 0)).toString(36)).join(' ');
  return `  ${key}: \`\n${steps.replace(/(.{1,100})( |$)/g, '    $1\n')}  \`,`;
}

writeFileSync(
  TABLE,
  `// Written by scripts/unicodeRanges.mjs from Unicode ${VERSION}. Do not edit.

/** The first code point of each range and the first one after it, as distances from the previous edge in base 36. */
export const RANGES = {
${await entry('L', 'Letter')}
${await entry('M', 'Mark')}
${await entry('N', 'Number')}
};
`,
);
