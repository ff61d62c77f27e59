import type { Resource } from './area';

const escaped = (text = '') => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const html = (data: string): Resource => ({ type: 'text/html; charset=utf-8', data });

export const redirect = (location: string): Resource => ({ ...html(''), status: 303, headers: { location } });

/**
 * Returns a page that replaces a page of another service. It shows `rows`, usually what the page received, and a link
 * for each action.
 */
export const standIn = (
  title: string,
  rows: Record<string, string | undefined>,
  links: Record<string, string> = {},
  /** Links that open a new window. */
  windows: Record<string, string> = {},
) =>
  html(`<!doctype html>
<meta charset="utf-8">
<title>${escaped(title)}</title>
<style>
  body { margin: 0; padding: 24px 16px; font: 16px sans-serif; color: #272f3c; background: #fff }
  td { padding: 10px 16px 10px 0; border-bottom: 1px solid #e3e6ec; overflow-wrap: anywhere }
  a { display: block; margin-top: 16px; padding: 14px; border: 1px solid; border-radius: 8px; color: inherit;
      text-align: center; text-decoration: none }
</style>
<h2>${escaped(title)}</h2>
<table>${Object.entries(rows)
    .map(([name, value]) => `<tr><td>${escaped(name)}<td>${escaped(value)}`)
    .join('')}</table>
${Object.entries({ ...links, ...windows })
  .map(([label, address]) => {
    const press = label in windows ? `parent.postMessage({ window: this.href }, '*'); return false` : '';
    return `<a href="${escaped(address)}" onclick="${press}">${escaped(label)}</a>`;
  })
  .join('')}`);
