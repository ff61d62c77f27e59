/**
 * A fixed list, one row a line: the code, a blank, the name. A code alone is its own name.
 * As one text a long list takes a fraction of the room that its records would in the app's bundle.
 */
export const table = (lines: string) =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      const [code = '', ...name] = line.split(' ');
      return { code, name: name.join(' ') || code };
    });
