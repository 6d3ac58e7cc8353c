/*
 * Starts the local HTTP service and returns its origin, its ledger and a way to stop it. Each
 * request is admitted first, then answered by the API under `/api/` or by the control and site
 * routes, and the ledger is saved before the answer goes out. One ledger and one phone live as
 * long as the service and are shared by all its requests. The inbox is the exception to this path:
 * its response stays open and is written to as rows arrive.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { URL } from 'node:url';

import { answerApi } from './api';
import { controlRoutes } from './controls';
import { admit, readBody, send } from './http';
import { Ledger } from './ledger';
import { Phone, type Row } from './phone';
import { Answer, answerFrom } from './router';
import { siteRoutes } from './site';

type Options = {
  /** 0 takes any free port. */
  port: number;
  ledgerFile?: string;
  devOrigin?: string;
};

export type RunningService = Awaited<ReturnType<typeof startService>>;

function streamInbox(phone: Phone, response: ServerResponse) {
  // The blank line after each row ends one event; without it the client would keep waiting for the
  // rest.
  const listener = (row: Row) => response.write(`data: ${JSON.stringify(row)}\n\n`);
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  // Sends the headers at once. Otherwise they would wait for the first row, and the client could
  // not tell that the stream is open.
  response.flushHeaders();
  phone.listeners.add(listener);
  // Without this the phone would keep a listener for each client that has gone.
  response.on('close', () => phone.listeners.delete(listener));
}

export async function startService({ port, ledgerFile, devOrigin }: Options) {
  const ledger = new Ledger(ledgerFile);
  const phone = new Phone();
  const routes = [...controlRoutes, ...siteRoutes(devOrigin)];

  async function serve(request: IncomingMessage, response: ServerResponse) {
    // Stands before everything else, so a request it turns away by throwing has not had its body
    // read or reached a route.
    admit(request, response, devOrigin);
    const { method = 'GET', headers } = request;
    // Taken from the request's own Host header, so links in the answer use the address the caller
    // used.
    const origin = `http://${headers.host}`;
    const { pathname, searchParams } = new URL(origin + request.url);
    if (method === 'OPTIONS') return send(response, new Answer(200, ''));
    // The app's question whether the service can be reached.
    if (method === 'HEAD' && pathname === '/api') return send(response, new Answer(200, ''));
    // Returns before the body is read and the ledger saved, as this response is not finished here.
    if (method === 'GET' && pathname === '/_local/inbox') return streamInbox(phone, response);

    const query = Object.fromEntries(searchParams);
    const call = { query, headers, body: await readBody(request), origin, ledger, phone };
    // The API's paths are written without the prefix: `/api/leader/wallet/cms` is looked up as
    // `/leader/wallet/cms`.
    const answer = pathname.startsWith('/api/')
      ? await answerApi(method, pathname.slice('/api'.length), call)
      : await answerFrom(routes, method, pathname, call);
    // Saved before sending, so an error thrown while saving is answered with 500 and not hidden
    // behind a success.
    ledger.save();
    send(response, answer ?? new Answer(404, { message: 'There is no such page.' }));
  }

  // `serve` is async, so anything thrown in it arrives in this one `catch`: an `Answer` is sent as
  // it is, any other error as status 500.
  const server = createServer((request, response) =>
    serve(request, response).catch((error) =>
      send(response, error instanceof Answer ? error : new Answer(500, { message: String(error) })),
    ),
  );

  // A busy client may still write to a connection that was closed for being idle, and lose its call.
  server.keepAliveTimeout = 0;

  await once(server.listen(port, '127.0.0.1'), 'listening').catch((error) => {
    const why = error.code === 'EADDRINUSE' ? 'is in use' : `can't be opened (${error.code})`;
    throw new Error(`Port ${port} ${why}: stop what holds it, or choose another with PORT.`);
  });

  // The port is read back from the server because with port 0 the system picks it.
  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    ledger,
    async stop() {
      server.close();
      // `close` alone waits for open connections, and an inbox stream would hold it up for as long
      // as its client stays.
      server.closeAllConnections();
      await once(server, 'close');
    },
  };
}
