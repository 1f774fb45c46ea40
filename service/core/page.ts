/** A page of somebody outside the app, such as the bank: just enough to play the way to its end. */
export const page = (title: string, link?: { href: string; text: string }) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { font: 18px system-ui; display: grid; place-content: center; gap: 24px; height: 90vh }
  a { background: #1a5fc4; color: white; padding: 14px; border-radius: 12px; text-align: center }
</style>
<h1>${title}</h1>${link ? `<a href="${link.href}">${link.text}</a>` : ''}`;
