const HTML_ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => HTML_ENTITIES[character] ?? character);

const PAGE_CSS = `:root{color-scheme:light dark}body{font:16px/1.5 system-ui,sans-serif;max-width:60rem;margin:2rem auto;padding:0 1rem}
a.button,button{display:inline-block;margin:.25rem .25rem .25rem 0;padding:.5rem 1rem;border:1px solid;border-radius:.5rem;
color:inherit;background:none;font:inherit;text-decoration:none;cursor:pointer}
form{display:flex;flex-wrap:wrap;align-items:end;gap:.5rem 1rem;margin:1rem 0}label{display:grid;font-size:.875rem}h2{margin:2.5rem 0 .5rem}
input,select,form button{box-sizing:border-box;height:2.5rem;margin:0;padding:0 .75rem;font:inherit}input[type=number]{width:6rem}
table{border-collapse:collapse}td{padding:.1rem 1rem .1rem 0;vertical-align:top}`;

/** Renders a plain page. `body` is HTML, so untrusted text in it must be escaped first. */
export const renderPage = (title: string, body: string) =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title><style>${PAGE_CSS}</style><h1>${escapeHtml(title)}</h1>${body}</html>`;
