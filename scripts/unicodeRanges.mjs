// Writes the table of letters, marks and numbers by which typed names and addresses are judged. A phone's own
// `\p{…}` follows whichever version of Unicode its engine was built with. Run: node scripts/unicodeRanges.mjs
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
  `// Written by scripts/unicodeRanges.mjs from Unicode ${VERSION}; not to be changed by hand.

/** Where each range of a category begins and where it is over, as steps from the edge before, in base 36. */
export const RANGES = {
${await entry('L', 'Letter')}
${await entry('M', 'Mark')}
${await entry('N', 'Number')}
};
`,
);
