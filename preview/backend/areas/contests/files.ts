import type { Resource } from '../../area';

const svg = (viewBox: string, shapes: string): Resource => ({
  type: 'image/svg+xml',
  data: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" font-family="sans-serif">${shapes}</svg>`,
});

const hue = (id: number, lightness: number) => `hsl(${(id * 47) % 360},60%,${lightness}%)`;

export const contestPicture = (id: number, name: string) =>
  svg(
    '0 0 460 200',
    `<rect width="460" height="200" fill="${hue(id, 18)}"/>
<path d="M220 200v-50h70v-45h70v65h70v30z" fill="${hue(id, 45)}"/><circle cx="325" cy="72" r="22" fill="#FFD24C"/>
<text x="50" y="60" font-size="24" font-weight="700" fill="#fff">${name}</text>`,
  );

export const rivalAvatar = (id: number) =>
  svg(
    '0 0 40 40',
    `<rect width="40" height="40" fill="${hue(id, 45)}"/><g fill="#fff"><circle cx="20" cy="16" r="7"/><circle cx="20" cy="40" r="14"/></g>`,
  );

/** Returns a PDF with one page of text. It keeps only plain letters, digits, spaces, dots and colons. */
export function certificate(lines: string[]): Resource {
  const text = `BT /F1 24 Tf 72 460 Td 40 TL ${lines.map((line) => `(${line.replace(/[^\w .:]/g, '')}) '`).join(' ')} ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 842 595]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>\nstream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let data = '%PDF-1.4\n';
  let table = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    table += `${String(data.length).padStart(10, '0')} 00000 n \n`;
    data += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  data += `xref\n0 ${size}\n${table}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${data.length}\n%%EOF`;
  return { type: 'application/pdf', data };
}
