import { createHash, randomBytes } from 'node:crypto';
import type { Clock } from './clock';
import type { Disk } from './disk/disk';

const TOKEN_BYTES = 32;

interface Grant {
  token: string;
  /** Seconds since 1970. */
  expireTime: number;
}

/** What is remembered of a grant: enough to know the token again, not to use it. */
interface Seal {
  hash: string;
  expireTime: number;
}

const hash = (token: string, name: string) => createHash('sha256').update(`${token} ${name}`).digest('hex');

/** Texts that prove for a while who somebody is. An account's newest one counts. */
export class Tokens {
  private readonly seals: Record<string, Seal>;

  constructor(
    private readonly disk: Disk,
    private readonly clock: Clock,
    private readonly file: string,
    /** In seconds. */
    private readonly lifetime: number,
  ) {
    const seals = Object.entries(disk.read<Record<string, Seal>>(file) ?? {});
    this.seals = Object.fromEntries(seals.filter(([, seal]) => seal?.expireTime > clock.seconds()));
  }

  /** It may be good only together with the name that the client uses for the account. */
  grant(account: string, name = ''): Grant {
    const token = randomBytes(TOKEN_BYTES).toString('hex');
    const expireTime = this.clock.seconds() + this.lifetime;
    this.seals[account] = { hash: hash(token, name), expireTime };
    this.disk.saveAt({ file: this.file, record: this.seals, path: [account] });
    return { token, expireTime };
  }

  /** The account that a token was granted to. */
  ownerOf(token: string, name = ''): string | undefined {
    const sought = hash(token, name);
    const [account, seal] = Object.entries(this.seals).find(([, each]) => each.hash === sought) ?? [];
    return seal && this.clock.seconds() < seal.expireTime ? account : undefined;
  }
}
