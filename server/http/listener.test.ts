/*
 * Checks which address `listener` hands to its parts, given the socket's address, the forwarding
 * header and the known proxies.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { expect, test, vi } from 'vitest';
import { listener } from './listener';

const PROXIES = ['10.0.0.1', '10.0.0.2'];

test.each([
  ['who comes straight here', '10.0.0.8', undefined, '10.0.0.8'],
  ['who only says to be somewhere else', '::ffff:10.0.0.8', '1.2.3.4', '10.0.0.8'],
  ['who comes by two proxies', '10.0.0.1', '1.2.3.4, 5.6.7.8, 10.0.0.2', '5.6.7.8'],
  ['who comes by one that tells nothing', '10.0.0.1', undefined, undefined],
  ['who comes by one on this machine that nobody named', '127.0.0.1', '1.2.3.4', undefined],
  ['who has a whole network', '2001:db8:1:2:3:4:5:6', undefined, '2001:db8:1:2'],
])('%s is known by the address that is sure', async (_who, remoteAddress, forwarded, address) => {
  const part = vi.fn();
  const request = { method: 'GET', url: '/', headers: { 'x-forwarded-for': forwarded }, socket: { remoteAddress } };
  // `writeHead` has to return the response, since the 404 that follows a silent part chains `end`
  // to it.
  const response = { writeHead: () => response, end: () => {} };
  await listener([part], PROXIES)(
    request as unknown as IncomingMessage,
    response as unknown as ServerResponse<IncomingMessage> & { req: IncomingMessage },
  );
  expect(part.mock.lastCall![0].address).toBe(address);
});
