import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Clock } from '../world/clock';
import type { Disk } from '../world/disk';

const TOKEN_BYTES = 32;
const LIFETIME_S = 12 * 3600;
const FILE = 'tokens';

export interface Grant {
  token: string;
  /** Seconds since 1970. */
  expireTime: number;
  account: string;
}

/** What is remembered of a grant: enough to know the token again, not to use it. */
interface Seal {
  hash: string;
  expireTime: number;
}

const hash = (token: string) => createHash('sha256').update(token).digest('hex');

/** Game tokens: what the login server hands out and the game server asks for. An account's newest one counts. */
export class Tokens {
  private readonly seals: Record<string, Seal>;

  constructor(
    private readonly disk: Disk,
    private readonly clock: Clock,
  ) {
    const seals = Object.entries(disk.read<Record<string, Seal>>(FILE) ?? {});
    this.seals = Object.fromEntries(seals.filter(([, seal]) => seal?.expireTime > clock.seconds()));
  }

  grant(account: string): Grant {
    const token = randomBytes(TOKEN_BYTES).toString('hex');
    const expireTime = this.clock.seconds() + LIFETIME_S;
    this.seals[account] = { hash: hash(token), expireTime };
    this.disk.save(FILE, this.seals);
    return { token, expireTime, account };
  }

  accepts(account: string, token: string): boolean {
    const seal = Object.hasOwn(this.seals, account) && this.seals[account];
    if (!seal || this.clock.seconds() >= seal.expireTime) return false;
    return timingSafeEqual(Buffer.from(hash(token)), Buffer.from(seal.hash));
  }
}
