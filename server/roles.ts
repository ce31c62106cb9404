import type { Disk } from './disk';

/** A player's character on one server. */
export interface Role {
  roleId: number;
  account: string;
  serverId: number;
  /** Seconds since 1970. */
  lastlogin: number;
  lastlogout: number;
}

/** Every role of this world, one file each. */
export class Roles {
  private readonly roles: Role[];

  constructor(private readonly disk: Disk) {
    this.roles = disk.readAll<Role>('roles');
  }

  /** The account's roles on all servers. */
  of(account: string): Role[] {
    return this.roles.filter(role => role.account === account);
  }

  find(account: string, serverId: number): Role | undefined {
    return this.roles.find(role => role.account === account && role.serverId === serverId);
  }

  /** To be called after every change of a role. */
  save(role: Role): void {
    this.disk.save(`roles/${role.roleId}`, role);
  }
}
