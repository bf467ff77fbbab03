import { html } from 'hono/html';

import type { Language } from '../world/texts.ts';

/** A page of the service's own, as plain as the application around it. */
export const page = (lang: Language, title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="${lang}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          max-width: 480px;
          margin: 0 auto;
          padding: 24px 16px;
          color: #333;
          font:
            16px/22px Inter,
            Arial,
            sans-serif;
        }
        h1 {
          margin: 0 0 16px;
          font:
            700 24px/30px Manrope,
            Arial,
            sans-serif;
        }
        dl {
          display: grid;
          grid-template-columns: auto 1fr;
          gap: 8px 16px;
        }
        dt {
          color: #6d757c;
        }
        dd {
          margin: 0;
          text-align: right;
        }
        label {
          display: block;
          margin-bottom: 12px;
          font-size: 14px;
        }
        input {
          box-sizing: border-box;
          width: 100%;
          height: 48px;
          margin-top: 4px;
          padding: 0 12px;
          border: 1px solid #dbdbdb;
          border-radius: 8px;
          font: inherit;
        }
        button {
          width: 100%;
          height: 48px;
          margin: 12px 0;
          border: 0;
          border-radius: 6px;
          background: #00aad2;
          color: #fff;
          font:
            500 16px Manrope,
            Arial,
            sans-serif;
        }
        a {
          color: #00aad2;
        }
        .side {
          text-align: center;
        }
      </style>
      <h1>${title}</h1>
      ${content}
    </html>`;
