import { isIP } from 'node:net';
import type { FastifyRequest } from 'fastify';

const hostOf = (address: string): string => {
  try {
    return new URL(address).hostname.replace(/^\[|\]$/g, '');
  } catch {
    return '';
  }
};

const isThisMachine = (address: string) => /^(localhost$|127\.|::1$|::ffff:127\.)/.test(address);

/**
 * Whoever owns a name on the internet can point it at this machine once the page has loaded, and the
 * browser takes the service for a part of that page. `localhost` and plain numbers cannot be moved.
 */
const isFixed = (host: string) => host === 'localhost' || isIP(host) !== 0;

const isAskedByOwnPage = ({ method, headers }: FastifyRequest) => {
  const { origin, referer, 'sec-fetch-site': site, 'sec-fetch-mode': mode } = headers;
  // Any page may lead to one of ours, as a mail does, or frame it: it cannot look inside.
  if (method === 'GET' && mode === 'navigate') return true;
  const page = origin ?? referer;
  if (page !== undefined) return isThisMachine(hostOf(page));
  // No browser, or the service's own page.
  return site === undefined || site === 'same-origin' || site === 'none';
};

/**
 * Whether a request comes from a program on this machine or from one of its own pages. Every other page
 * that is open in the same browser reaches the service too.
 */
export const isOwnRequest = (request: FastifyRequest) =>
  isThisMachine(request.ip) &&
  isFixed(hostOf(`http://${request.headers.host}`)) &&
  isAskedByOwnPage(request);
