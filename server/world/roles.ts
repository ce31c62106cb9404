import type { Clock } from './clock';
import type { Disk } from './disk/disk';
import { newId } from './disk/ids';
import { isReading, lookAt } from './disk/looks';
import { mended } from './disk/mended';
import { isUntouched, type Place, watch, watchFields, watchNew } from './disk/unit';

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
  /** When the last message of its player came. Without one for a while the player is gone, however the link ended. */
  lastlogout: number;
  /** What the features keep of it, by their names: see `part`. */
  parts: Record<string, object>;
}

type NewRole = Pick<Role, 'account' | 'serverId' | 'name' | 'job' | 'sex'>;

const names = new Set<string>();
/** Parts that fit today's code. */
const checked = new WeakSet<object>();
/** Where roles are kept. */
const disks = new WeakMap<Role, Disk>();

export const placeIn = (role: Role, ...path: string[]): Place => ({ file: `roles/${role.roleId}`, record: role, path });

/**
 * What one feature keeps of a role: called with the role it gives that piece, which is made when it is first asked for.
 * So a role may be older than the feature, and a piece older than some of its fields. Those are filled in: a field that
 * a new piece has can never be deleted. What a request changes is saved with it, whoever's role it is. Keep no piece
 * between two requests.
 */
export function part<Piece extends object>(name: string, make: (role: Role) => Piece): (role: Role) => Piece {
  if (names.has(name)) throw new Error(`two features keep a part "${name}"`);
  names.add(name);
  return role => {
    lookAt(name);
    const piece = role.parts[name];
    if (piece && checked.has(piece) && !isUntouched(piece)) return piece as Piece;
    return take(role, name, make) as Piece;
  };
}

/** The same for a single day: it begins anew with the next one. `before` is what was there on the last one, if any. */
export function partOfDay<Piece extends object>(name: string, make: (before?: Piece) => Piece) {
  const kept = part(name, () => ({ day: 0, ...make() }));
  return ({ role, realm }: { role: Role; realm: { clock: Clock } }): Piece => {
    const piece = kept(role);
    const day = realm.clock.day();
    if (piece.day !== day) Object.assign(piece, { day, ...make(piece) });
    return piece;
  };
}

/** What an older version has kept of a role under a name, just as it is. What is changed in it is saved. */
export function formerPart<Piece extends object>(role: Role, name: string): Piece | undefined {
  const piece = role.parts[name];
  if (piece && isUntouched(piece)) watch(piece, placeIn(role, 'parts', name));
  return piece as Piece | undefined;
}

/** The same, and takes it away. */
export function removePart<Piece extends object>(role: Role, name: string): Piece | undefined {
  const piece = formerPart<Piece>(role, name);
  delete role.parts[name];
  return piece;
}

function take(role: Role, name: string, make: (role: Role) => object): object {
  const { parts } = role;
  const place = placeIn(role, 'parts', name);
  const isNew = !Object.hasOwn(parts, name);
  // who is only looked at gets nothing by it
  if (isNew && isReading()) return make(role);
  if (isNew || !checked.has(parts[name])) {
    const keep = () => disks.get(role)?.keepCopy(place.file);
    parts[name] = isNew ? make(role) : mended(parts[name], make(role), `${place.file}.json: ${name}`, keep);
    checked.add(parts[name]);
  }
  if (isNew) watchNew(parts[name], place, () => delete parts[name]);
  else if (isUntouched(parts[name])) watch(parts[name], place);
  return parts[name];
}

const isSound = ({ roleId, account, serverId, name, parts }: Partial<Role>) =>
  !!roleId && typeof account === 'string' && !!serverId && typeof name === 'string' && typeof parts === 'object';

const ownerOf = (account: string, serverId: number) => `${serverId} ${account}`;

/** Every role of this world. */
export class Roles {
  private readonly roles = new Map<number, Role>();
  private readonly owned = new Map<string, Role>();

  constructor(
    private readonly disk: Disk,
    private readonly clock: Clock,
  ) {
    for (const role of disk.readAll<Role>('roles', isSound)) this.add(role);
  }

  /** The account's roles on all servers. */
  of(account: string): Role[] {
    return this.all(role => role.account === account);
  }

  find(account: string, serverId: number): Role | undefined {
    const role = this.owned.get(ownerOf(account, serverId));
    return role && touched(role);
  }

  byId(roleId: number): Role | undefined {
    const role = this.roles.get(roleId);
    return role && touched(role);
  }

  on(serverId: number): Role[] {
    return this.all(role => role.serverId === serverId);
  }

  /** The servers on which somebody has a role, each with the second in which the first one came. */
  begun(): Map<number, number> {
    const servers = new Map<number, number>();
    for (const { serverId, created } of this.roles.values()) {
      servers.set(serverId, Math.min(created, servers.get(serverId) ?? created));
    }
    return servers;
  }

  /** The last second in which somebody was there; 0 when nobody ever was. */
  lastSeen(): number {
    let latest = 0;
    for (const { created, lastlogout } of this.roles.values()) latest = Math.max(latest, created, lastlogout);
    return latest;
  }

  create(traits: NewRole): Role {
    const now = this.clock.seconds();
    const roleId = newId(this.disk, 'role', Math.max(FIRST_ID, ...this.roles.keys()));
    const role = { roleId, ...traits, created: now, lastlogin: now, lastlogout: 0, parts: {} };
    this.add(role);
    if (isUntouched(role)) watchNew(role, placeIn(role), () => this.remove(role));
    else this.save(role);
    return role;
  }

  /** Requests save by themselves whatever they change. This is for what happens between them. */
  save(role: Role): void {
    this.disk.save(placeIn(role).file, role);
  }

  private all(fits: (role: Role) => boolean): Role[] {
    return [...this.roles.values()].filter(fits).map(touched);
  }

  private add(role: Role): void {
    disks.set(role, this.disk);
    this.roles.set(role.roleId, role);
    this.owned.set(ownerOf(role.account, role.serverId), role);
  }

  private remove(role: Role): void {
    this.roles.delete(role.roleId);
    this.owned.delete(ownerOf(role.account, role.serverId));
  }
}

/** Whoever gets hold of a role may change its name, say. */
function touched(role: Role): Role {
  if (isUntouched(role)) watchFields(placeIn(role).file, role);
  return role;
}
