/** Stand-ins for the pages of others that the app shows, so that the preview needs none of their addresses. */

const page = (title: string, rows: [string, string | null][]) => `<!doctype html>
<meta charset="utf-8">
<title>${title}</title>
<style>
  body { margin: 0; padding: 24px 16px; font: 16px sans-serif; color: #272f3c }
  td { padding: 10px 16px 10px 0; border-bottom: 1px solid #e3e6ec; overflow-wrap: anywhere }
</style>
<h2>${title}</h2>
<table>${rows.map(([name, value]) => `<tr><td>${name}<td>${escaped(value)}`).join('')}</table>`;

const escaped = (text: string | null) => (text ?? '').replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const widget = (name: string) => `
document.getElementById('${name}').innerHTML =
  '<h2 style="padding: 0 16px">${name}</h2><p style="padding: 0 16px">The analysis in ' + LOCALE + ' stands here.</p>';`;

/** The settings that lead to the stand-ins. */
export const outsideSettings = (address: string) => ({
  WEB_TERMINALS: `BrimoraIntl-Live2=${address}/outside`,
  ANALYSIS_VENDOR_URL: `${address}/outside`,
});

/** What an address of others answers, with its type. */
export function outsidePage({ pathname, searchParams }: URL): [type: string, text: string] | undefined {
  const script = /^\/outside\/widgets\/(\w+)\.js$/.exec(pathname)?.[1];
  if (script) return ['text/javascript; charset=utf-8', widget(script)];
  if (pathname !== '/outside/terminal') return undefined;
  const rows = ['login', 'marketwatch', 'lang'].map((name): [string, string | null] => [
    name,
    searchParams.get(name),
  ]);
  return ['text/html; charset=utf-8', page('Web terminal', rows)];
}
