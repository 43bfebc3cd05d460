import type { Context } from 'hono';
import { html } from 'hono/html';

/** A small web page of the backend's own. What `html` fills in is escaped. */
export function page(c: Context, title: string, content: ReturnType<typeof html>) {
  return c.html(
    html`<!doctype html>
      <html lang="en">
        <head>
          <title>${title}</title>
          <meta name="viewport" content="width=device-width" />
          <style>
            body {
              font: 16px/1.5 system-ui;
              max-width: 24rem;
              margin: 2rem auto;
              padding: 0 1rem;
            }
            form {
              margin: 0.5rem 0;
            }
            input,
            button {
              font: inherit;
              width: 100%;
              padding: 0.75rem;
              box-sizing: border-box;
            }
          </style>
        </head>
        <body>
          <h1>${title}</h1>
          ${content}
        </body>
      </html>`,
  );
}
