import { html } from 'hono/html';

type Markup = ReturnType<typeof html>;

/** A plain page. `report` hands a message to the app that shows it: to the native web view, else to the framing window alone. */
export const document = (title: string, content: Markup, language = 'en') =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          body {
            margin: 0;
            font:
              18px/1.5 system-ui,
              sans-serif;
            color: #1f2a37;
            background: #fff;
          }
          main {
            max-width: 36rem;
            margin: auto;
            padding: 24px 16px;
          }
          h1 {
            font-size: 26px;
            line-height: 1.25;
          }
          a {
            color: #14548c;
          }
          button {
            min-height: 48px;
            padding: 0 24px;
            border: 0;
            border-radius: 24px;
            color: #fff;
            background: #14548c;
            font: inherit;
          }
          li,
          p {
            overflow-wrap: anywhere;
          }
        </style>
        <script>
          function report(message) {
            const text = JSON.stringify(message);
            if (window.ReactNativeWebView) return window.ReactNativeWebView.postMessage(text);
            if (parent === window) return;
            const framing = location.ancestorOrigins ? location.ancestorOrigins[0] : new URL(document.referrer).origin;
            parent.postMessage(text, framing);
          }
        </script>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
