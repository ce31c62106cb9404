/*
 * Small lookups shared by the war machine views: the data instance that holds the player's
 * machines, the table rows for a level, a star or a link, and a sum of attribute lists. Callers
 * ask for the row one step ahead and take a missing one as the end of the line.
 */
import type { RatedAttributes } from '../../../../content/tables/forms';
import { merged } from '../../../helpers/things/attributes';
import { rowWith } from '../../../tables/row_with';

/**
 * A function and not a constant, so the instance is asked for at each use and not while the module
 * loads.
 */
export const machines = () => kivra.DataMgr.getDataInst('Mechanism');

export const levelRow = (id: number, level: number) => rowWith('jiguanshulv', { itemid: id, level });
export const starRow = (id: number, star: number) => rowWith('jiguanshustar', { itemid: id, star });
export const linkRow = (type: number, star: number) => rowWith('jiguanshulink', { type, star });

/** What several things bring together. */
export const gainsOf = (...lists: (RatedAttributes | undefined)[]): RatedAttributes =>
  merged(lists.flatMap(list => list ?? []));
