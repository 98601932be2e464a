import { createHash } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { makeTinyModel } from './tinyModel';

/** Stands in for the place from which `npm start -- --model` fetches, with a tiny model. */
export async function openModelHub() {
  const weights = makeTinyModel();
  const folder = mkdtempSync(join(tmpdir(), 'kovani-model-'));
  const hub = {
    weights,
    folder,
    /** From which byte on each was asked for. */
    asked: [] as number[],
    /** Gives what is missing. */
    give: (response: ServerResponse, rest: Buffer): unknown => response.end(rest),
    settings: {} as Record<string, string | undefined>,
    stop() {
      server.closeAllConnections();
      server.close();
      rmSync(folder, { recursive: true, force: true });
    },
  };
  const server = createServer(({ url, headers }, response) => {
    if (url !== '/tiny.gguf') {
      response.writeHead(404).end();
      return;
    }
    const start = Number(/^bytes=(\d+)-$/.exec(headers.range ?? '')?.[1]);
    hub.asked.push(start);
    response.statusCode = 206;
    hub.give(response, weights.subarray(start));
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  hub.settings = {
    // A server that only paints: whoever runs these tests may have a model of their own at the usual port.
    AI_URL: address,
    AI_IMAGE_MODEL: 'painter',
    AI_WEIGHTS: JSON.stringify({
      name: 'Tiny talker',
      url: `${address}/tiny.gguf`,
      size: weights.length,
      sum: createHash('sha256').update(weights).digest('hex'),
      memory: 0,
    }),
    AI_FOLDER: folder,
    AI_FETCH: '1',
    // Threads that wait for each other on a busy computer take many times as long.
    AI_THREADS: '1',
    CI: undefined,
    EXPO_NO_DOTENV: '1',
  };
  return hub;
}
