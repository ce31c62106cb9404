import type { Banquet as Messages } from '../../../../content/made/messages';
import type { Person } from '../../../world/people/person';
import { table } from '../../../world/tables';

/** Somebody who has come, and when. */
export interface Visit {
  since: number;
  guest: Messages.Guest;
}

export interface Banquet {
  key: number;
  /** `banquet` row. */
  type: number;
  host: number;
  begun: number;
  /** Of roles: which of the world's people come follows from the key. */
  visits: Visit[];
}

export const rowOf = ({ type }: Pick<Banquet, 'type'>) => table('banquet')[type];

export const endOf = (banquet: Banquet): number => banquet.begun + (rowOf(banquet).time ?? 0);

export const guestWith = (
  { roleId, name: roleName, prestige }: Person,
  { uid, id, lv }: Pick<Messages.Guest, 'uid' | 'id' | 'lv'>,
): Messages.Guest => ({ roleId, roleName, uid, id, lv, prestige });
