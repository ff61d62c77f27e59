interface Texts {
  readonly [name: string]: string | Texts;
}

/** A table's texts in one level, each under its path joined by dots. */
export function flattenObject(table: Texts): Record<string, string> {
  const flat: Record<string, string> = {};
  const collect = (texts: Texts, prefix: string) => {
    for (const [name, text] of Object.entries(texts)) {
      if (typeof text === 'string') flat[prefix + name] = text;
      else collect(text, `${prefix}${name}.`);
    }
  };
  collect(table, '');
  return flat;
}
