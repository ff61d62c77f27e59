/**
 * Parses a fixed list with one option per line: the code, a space and the name. A code without a name is its own
 * name.
 * The lists are written as text, because records would take many times the space in the app's bundle.
 */
export const table = (lines: string) =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      const [code = '', ...name] = line.split(' ');
      return { code, name: name.join(' ') || code };
    });
