import type { Clock } from './clock';
import type { Disk } from './disk';

const FIRST_ID = 100_000;

/** A player's character on one server. */
export interface Role {
  roleId: number;
  account: string;
  serverId: number;
  name: string;
  /** 1 to 4. */
  job: number;
  /** 1 male, 2 female. */
  sex: number;
  /** Seconds since 1970. */
  created: number;
  lastlogin: number;
  lastlogout: number;
  /** What the features keep of it, by their names: see `part`. */
  parts: Record<string, object>;
}

export type NewRole = Pick<Role, 'account' | 'serverId' | 'name' | 'job' | 'sex'>;

const names = new Set<string>();

/**
 * What one feature keeps of a role: called with the role it gives that piece, which is made when it is first asked for.
 * So a role may be older than the feature. What a request changes is saved when its handler has ended.
 */
export function part<Piece extends object>(name: string, make: (role: Role) => Piece): (role: Role) => Piece {
  if (names.has(name)) throw new Error(`two features keep a part "${name}"`);
  names.add(name);
  return role => {
    role.parts[name] ??= make(role);
    return role.parts[name] as Piece;
  };
}

/** Every role of this world, one file each. */
export class Roles {
  private readonly roles: Role[];

  constructor(
    private readonly disk: Disk,
    private readonly clock: Clock,
  ) {
    this.roles = disk.readAll<Role>('roles');
  }

  /** The account's roles on all servers. */
  of(account: string): Role[] {
    return this.roles.filter(role => role.account === account);
  }

  find(account: string, serverId: number): Role | undefined {
    return this.roles.find(role => role.account === account && role.serverId === serverId);
  }

  byId(roleId: number): Role | undefined {
    return this.roles.find(role => role.roleId === roleId);
  }

  /** All roles of a server. */
  on(serverId: number): Role[] {
    return this.roles.filter(role => role.serverId === serverId);
  }

  create(traits: NewRole): Role {
    const now = this.clock.seconds();
    const roleId = Math.max(FIRST_ID, ...this.roles.map(role => role.roleId)) + 1;
    const role = { roleId, ...traits, created: now, lastlogin: now, lastlogout: 0, parts: {} };
    this.roles.push(role);
    this.save(role);
    return role;
  }

  /** Requests save the role that makes them by themselves; call this for every other one they change. */
  save(role: Role): void {
    this.disk.save(`roles/${role.roleId}`, role);
  }
}
