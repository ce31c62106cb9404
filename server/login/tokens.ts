import { randomBytes, timingSafeEqual } from 'node:crypto';
import type { Clock } from '../clock';

const TOKEN_BYTES = 32;
const LIFETIME_S = 12 * 3600;

export interface Grant {
  token: string;
  /** Seconds since 1970. */
  expireTime: number;
  account: string;
}

/** Game tokens: what the login server hands out and the game server asks for. An account's newest one counts. */
export class Tokens {
  private readonly grants = new Map<string, Grant>();

  constructor(private readonly clock: Clock) {}

  grant(account: string): Grant {
    const token = randomBytes(TOKEN_BYTES).toString('hex');
    const grant = { token, expireTime: this.clock.seconds() + LIFETIME_S, account };
    this.grants.set(account, grant);
    return grant;
  }

  accepts(account: string, token: string): boolean {
    const grant = this.grants.get(account);
    if (!grant || this.clock.seconds() >= grant.expireTime) return false;
    const [given, expected] = [Buffer.from(token), Buffer.from(grant.token)];
    return given.length === expected.length && timingSafeEqual(given, expected);
  }
}
