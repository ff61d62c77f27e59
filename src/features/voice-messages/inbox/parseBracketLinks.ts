type Segment =
  { type: 'text'; text: string } | { type: 'link'; title: string; url: string; isInternal: boolean };

/** An address may contain pairs of round brackets, but no spaces. */
const LINK = /\[([^[\]]+)\]\(((?:[^\s()]|\([^\s()]*\))+)\)/g;

/** Splits a text at its links, which are written as `[title](address)`. Everything else stays text. */
export function parseBracketLinks(text: string, { internalRoutePattern }: { internalRoutePattern: RegExp }) {
  const segments: Segment[] = [];
  let done = 0;
  const addTextUpTo = (end: number) => {
    if (end > done) segments.push({ type: 'text', text: text.slice(done, end) });
  };
  for (const { 0: whole, 1: title = '', 2: url = '', index } of text.matchAll(LINK)) {
    addTextUpTo(index);
    segments.push({ type: 'link', title, url, isInternal: internalRoutePattern.test(url) });
    done = index + whole.length;
  }
  addTextUpTo(text.length);
  return { segments };
}
