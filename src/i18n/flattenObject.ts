interface Texts {
  readonly [name: string]: string | Texts;
}

/** Returns the table's texts as one flat object, with each path joined by dots. */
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
