import { isWebAddress } from '@/core/links/openOutside';

export interface Span {
  text: string;
  marks: string[];
  href?: string;
}

/**
 * A paragraph or a heading. In a list, `depth` is at least 1, and the first line of an item has its bullet or number
 * as its `marker`.
 */
interface Line {
  spans: Span[];
  depth: number;
  marker?: string;
}

/** A node of the rich-text document: `{ type: 'doc', content: [{ type: 'paragraph', content: [{ text }] }] }`. */
interface Node {
  type?: string;
  text?: string;
  content?: Node[];
  attrs?: { start?: number; href?: string };
  marks?: Node[];
}

/** "bullet_list" and "bulletList" are the same type. */
const kindOf = ({ type = '' }: Node) => type.replaceAll('_', '').toLowerCase();

function spansOf(node: Node): Span[] {
  if (kindOf(node) === 'hardbreak') return [{ text: '\n', marks: [] }];
  if (typeof node.text !== 'string') return (node.content ?? []).flatMap(spansOf);
  const marks = node.marks ?? [];
  const href = marks.find((mark) => kindOf(mark) === 'link')?.attrs?.href;
  return [{ text: node.text, marks: marks.map(kindOf), href: isWebAddress(href) ? href : undefined }];
}

function linesOf(node: Node, depth: number): Line[] {
  const kind = kindOf(node);
  const content = node.content ?? [];
  if (kind === 'bulletlist' || kind === 'orderedlist') {
    return content.flatMap((item, index) => {
      const marker = kind === 'bulletlist' ? '•' : `${(node.attrs?.start ?? 1) + index}.`;
      return linesOf(item, depth + 1).map((line, at) => (at === 0 ? { ...line, marker } : line));
    });
  }
  if (['doc', 'listitem', 'blockquote'].includes(kind))
    return content.flatMap((child) => linesOf(child, depth));
  const spans = spansOf(node).map((span) =>
    kind === 'heading' ? { ...span, marks: [...span.marks, 'bold'] } : span,
  );
  return [{ spans, depth }];
}

/** Falls back to the plain text if the formatted document cannot be read or contains no text. */
export function readGreeting(formatted?: string | null, plain?: string | null): Line[] {
  try {
    const lines = linesOf(JSON.parse(formatted ?? ''), 0);
    if (lines.some(({ spans }) => spans.length > 0)) return lines;
  } catch {
    // The plain text is returned below.
  }
  return [{ spans: [{ text: plain || 'Invalid message', marks: [] }], depth: 0 }];
}
