import type { Accounts } from './accounts';
import type { Battles } from './battles';
import type { ChatLog } from './chat';
import type { Clock } from './clock';
import type { Disk } from './disk/disk';
import type { People } from './people/people';
import type { Roles } from './roles';
import type { Servers } from './servers';
import type { Tokens } from './tokens';

/** What the login server and the game server both work on. */
export interface Realm {
  disk: Disk;
  clock: Clock;
  /** The next throw of the world's dice: from 0 up to, but not, 1. */
  random: () => number;
  accounts: Accounts;
  /** Whether everybody needs a password, or nobody. Else only who does not sit at this machine. */
  passwords?: 'on' | 'off';
  /** What a sign-in with a password gives: the login server takes it for the account. */
  passes: Tokens;
  /** What the login server gives for the game server. */
  tokens: Tokens;
  servers: Servers;
  roles: Roles;
  people: People;
  chat: ChatLog;
  battles: Battles;
  /** Names of the accounts whose roles may give test commands. */
  testers: string[];
  /** Who plays without a password may buy without paying. */
  freePurchases: boolean;
}
