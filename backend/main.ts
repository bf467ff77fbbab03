import { createServer, type IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { parseArgs } from 'node:util';

import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { proxyFetch, proxyUpgrade } from 'httpxy';

import { createApi } from './api.ts';
import { sendAsPng } from './pages/sendAsPng.ts';
import { createWorld } from './world/World.ts';

const rewriteRequestPath = (path: string) => path.replace('/customer/public', '');

const { values: options } = parseArgs({
  options: {
    port: { type: 'string', default: '3000' },
    host: { type: 'string', default: '127.0.0.1' }, // nobody else's machine: the accounts have one code for all
    files: { type: 'string' },
    bundler: { type: 'string' },
  },
});

const app = new Hono();
app.use(sendAsPng());
app.get('/customer/public/videos/*', serveStatic({ root: import.meta.dirname, rewriteRequestPath }));
app.route('/', createApi(createWorld()));

if (options.files) {
  app.use(serveStatic({ root: options.files }));
  // A page's address that is no file belongs to the application itself; a missing file stays missing.
  app.get('*', async (context, next) =>
    /\.\w+$/.test(context.req.path)
      ? next()
      : serveStatic({ root: options.files, path: 'index.html' })(context, next),
  );
}

const { bundler } = options;
if (bundler) app.all('*', ({ req }) => proxyFetch(bundler, req.raw));

const server = createServer(getRequestListener(app.fetch));
if (bundler)
  server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    // A page that is being reloaded closes its connection; the next one opens another.
    proxyUpgrade(bundler, request, socket, head).catch(() => socket.destroy());
  });

let port = Number(options.port);
server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  server.listen(++port, options.host);
});
server.on('listening', () => console.log(`Listening on http://localhost:${port}`));
server.listen(port, options.host);
