/**
 * Somebody on a server, as others meet them: nobody needs to know who is played and who belongs to the world. All else
 * that is seen of them is named by the feature that owns it, see `seen`.
 */
export interface Person {
  readonly roleId: number;
  readonly serverId: number;
  readonly name: string;
  /** 1 male, 2 female. */
  readonly sex: number;
  /** 1 to 4. */
  readonly job: number;
  /** Seconds since 1970; 0 while it is in the game. */
  readonly lastlogout: number;
  /** Not made up by the world. */
  readonly isPlayed: boolean;
}

/** `seen` gives to whoever extends it what `Person` names besides. */
export const Somebody = class {} as new () => Person;
