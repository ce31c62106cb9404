/*
 * Takes bosses one at a time: each replaces the one with its id, or joins the list.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { replaceOrAdd } from '../shared/lists';

/** Bosses that are to be arrested. */
export const WorldBoss: Reducers<'WorldBoss'> = {
  MsgUpdateOneBossDataPsp(bosses: Slices['BossInfo'], { bossInfo }) {
    bosses.bossInfo ??= [];
    replaceOrAdd(bosses.bossInfo, bossInfo, 'id');
    return bosses;
  },
};
