import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const compress = promisify(gzip);
const TEXT = /^text|json|javascript|svg/;
/** Below this a packet is sent anyway. */
const WORTH_COMPRESSING = 1000;

/** What goes back for a request. */
export interface Answer {
  type: string;
  body: Uint8Array | string;
  /** The address changes with the content, so nobody needs to ask again. */
  lasting?: boolean;
}

/** Sends the answer, compressed where it pays, and not at all when the client has it already. */
export async function send(request: IncomingMessage, response: ServerResponse, answer: Answer): Promise<void> {
  const tag = `"${createHash('sha1').update(answer.body).digest('base64url')}"`;
  response.setHeader('etag', tag);
  response.setHeader('cache-control', answer.lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304).end();
    return;
  }
  let body = Buffer.from(answer.body as string);
  if (TEXT.test(answer.type) && body.length > WORTH_COMPRESSING) {
    response.setHeader('vary', 'accept-encoding');
    if (request.headers['accept-encoding']?.includes('gzip')) {
      response.setHeader('content-encoding', 'gzip');
      body = await compress(body);
    }
  }
  response.writeHead(200, { 'content-type': answer.type, 'content-length': body.length });
  response.end(request.method === 'HEAD' ? undefined : body);
}
