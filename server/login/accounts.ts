import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { Disk } from '../world/disk';

const derive = promisify<string, string, number, Buffer>(scrypt);
const KEY_BYTES = 32;
const SALT_BYTES = 16;
const ID_BYTES = 16;
const NAME_OR_PASSWORD = /^[A-Za-z0-9]{6,32}$/;

interface Account {
  /** Random: in an open world, knowing it is the proof that the password was given. */
  id: string;
  name: string;
  salt: string;
  key: string;
}

/** Who may play. Accounts with a password are kept; on a private machine any other name will do as well. */
export class Accounts {
  private readonly accounts: Account[];

  constructor(
    private readonly disk: Disk,
    private readonly isPrivate: boolean,
  ) {
    this.accounts = disk.readAll<Account>('accounts', ({ id, name, salt, key }) => !!(id && name && salt && key));
  }

  admits(id: string): boolean {
    return id !== '' && (this.isPrivate || this.accounts.some(account => account.id === id));
  }

  /** An account without a password is known by its name alone. */
  nameOf(id: string): string {
    return this.accounts.find(account => account.id === id)?.name ?? id;
  }

  /** The account's id, or nothing when the password is wrong. The first password given for a name is set for it. */
  async signIn(name: string, password: string): Promise<string | undefined> {
    if (!NAME_OR_PASSWORD.test(name) || !NAME_OR_PASSWORD.test(password)) return;
    const salt = this.find(name)?.salt ?? randomBytes(SALT_BYTES).toString('hex');
    const key = await derive(password, salt, KEY_BYTES);
    const account = this.find(name) ?? this.add(name, salt, key);
    return timingSafeEqual(key, Buffer.from(account.key, 'hex')) ? account.id : undefined;
  }

  private find(name: string): Account | undefined {
    return this.accounts.find(account => account.name === name);
  }

  private add(name: string, salt: string, key: Buffer): Account {
    const account = { id: randomBytes(ID_BYTES).toString('hex'), name, salt, key: key.toString('hex') };
    this.accounts.push(account);
    this.disk.save(`accounts/${account.id}`, account);
    return account;
  }
}
