import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { MINUTE, SECOND } from '../../content/rules/time';
import type { Disk } from './disk/disk';
import { Limit } from './limit';

const derive = promisify<string, string, number, Buffer>(scrypt);
const KEY_BYTES = 32;
const SALT_BYTES = 16;
const NAME_OR_PASSWORD = /^[A-Za-z0-9]{6,32}$/;
/** Whoever comes when so many wait for their check, some two seconds, is asked to come again: in all, and from one address. */
const [MOST_WAITING, MOST_FROM_ONE] = [30, 5];

interface Account {
  /** What roles know it by: its name, except for the oldest. */
  id: string;
  name: string;
  salt: string;
  key: string;
}

/** How a sign-in has ended: with the id of the account, or with what was wrong. */
interface SignIn {
  id?: string;
  fault?: 'wrongPassword' | 'tooManyTries';
}

/** The accounts that have a password. Where somebody needs none, any other name is an account too. */
export class Accounts {
  private readonly accounts: Account[];
  /** From one address, in all and for one name: nobody can keep others from signing in. */
  private readonly tries = new Limit(60, 10 * MINUTE * SECOND);
  private readonly triesForOne = new Limit(10, 10 * MINUTE * SECOND);
  private latest: Promise<unknown> = Promise.resolve();
  /** Addresses of those whose check is not done. */
  private readonly waiting: (string | undefined)[] = [];

  /** A name that is taken gets its first password only from somebody who could use it without. */
  constructor(
    private readonly disk: Disk,
    private readonly isTaken: (name: string) => boolean,
  ) {
    this.accounts = disk.readAll<Account>('accounts', ({ id, name, salt, key }) => !!(id && name && salt && key));
  }

  hasPassword(account: string): boolean {
    return this.accounts.some(({ id, name }) => id === account || name === account);
  }

  /** An account without a password is known by its name alone. */
  nameOf(id: string): string {
    return this.accounts.find(account => account.id === id)?.name ?? id;
  }

  /**
   * The first password given for a name is set for it. One after the other: each costs the machine some work. Without an
   * address everybody may be there, so only the tries for one name count.
   */
  async signIn(name: string, password: string, address: string | undefined, isTrusted: boolean): Promise<SignIn> {
    if (!NAME_OR_PASSWORD.test(name) || !NAME_OR_PASSWORD.test(password)) return { fault: 'wrongPassword' };
    const isGuessing = !!address && !this.tries.allows(address);
    if (isGuessing || !this.triesForOne.allows(`${address} ${name}`) || this.isFull(address)) {
      return { fault: 'tooManyTries' };
    }
    this.waiting.push(address);
    const turn = this.latest
      .then(() => this.check(name, password, isTrusted))
      .finally(() => this.waiting.splice(this.waiting.indexOf(address), 1));
    this.latest = turn.catch(() => {});
    return turn;
  }

  private isFull(address?: string): boolean {
    const { waiting } = this;
    const near = address ? waiting.filter(each => each === address).length : 0;
    return waiting.length >= MOST_WAITING || near >= MOST_FROM_ONE;
  }

  private async check(name: string, password: string, isTrusted: boolean): Promise<SignIn> {
    const account = this.accounts.find(each => each.name === name);
    if (!account && !isTrusted && this.isTaken(name)) return { fault: 'wrongPassword' };
    const salt = account?.salt ?? randomBytes(SALT_BYTES).toString('hex');
    const key = await derive(password, salt, KEY_BYTES);
    if (!account) return { id: this.add(name, salt, key) };
    return timingSafeEqual(key, Buffer.from(account.key, 'hex')) ? { id: account.id } : { fault: 'wrongPassword' };
  }

  private add(name: string, salt: string, key: Buffer): string {
    const account = { id: name, name, salt, key: key.toString('hex') };
    this.accounts.push(account);
    // some disks do not tell capitals from small letters
    this.disk.save(`accounts/${Buffer.from(name).toString('hex')}`, account);
    return account.id;
  }
}
