import { fileURLToPath } from 'node:url';

import { renderAsync } from '@resvg/resvg-js';
import type { MiddlewareHandler } from 'hono';

/** The letters that the application brings along: this machine may have none that fit. */
const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'Inter',
  fontFiles: ['400Regular/Inter_400Regular.ttf', '700Bold/Inter_700Bold.ttf'].map((file) =>
    fileURLToPath(import.meta.resolve(`@expo-google-fonts/inter/${file}`)),
  ),
};

/** Enough for the widest phone when nobody says how large a picture is shown. */
const WIDTH = 1024;
const ROOM = 1000;

/**
 * Turns what is drawn as SVG into the PNG that its address promises, so many pixels wide as `size` says. A browser
 * draws each SVG anew on the thread that moves the page; a PNG costs it nothing there.
 */
export function sendAsPng(): MiddlewareHandler {
  const pictures = new Map<string, Buffer>();

  async function draw(svg: string, width: number) {
    const picture = await renderAsync(svg, { fitTo: { mode: 'width', value: width }, font });
    return picture.asPng();
  }

  return async (context, next) => {
    await next();
    const { req, res } = context;
    if (!req.path.endsWith('.png') || res.headers.get('Content-Type') !== 'image/svg+xml') return;
    if (pictures.size > ROOM) pictures.clear();
    const picture =
      pictures.get(req.url) ?? (await draw(await res.text(), Number(req.query('size')) || WIDTH));
    pictures.set(req.url, picture);
    const headers = new Headers(res.headers);
    headers.set('Content-Type', 'image/png');
    context.res = new Response(new Uint8Array(picture), { headers });
  };
}
