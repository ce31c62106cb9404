/*
 * Keeps the flags of the player in one list. Activation adds a flag with its starting values, and
 * the later messages change fields of the flag with that id.
 */
import type { Common, Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeRecord } from '../shared/lists';

type Flags = Slices['FlagData'];

/**
 * A flag that is not in the list is not added, so activation has to come first.
 */
function changeFlag(flags: Flags, changes: Partial<Common.Flag>) {
  changeRecord(flags.list, changes, 'id');
  return flags;
}

export const Flag: Reducers<'Flag'> = {
  MsgFlagActiveRsp(flags: Flags, { id }) {
    if (!id) return flags;
    flags.list ??= [];
    flags.list.push({ id, flagLv: 0, skillLv: 1, strengLv: 0, strengExp: 0, groupPos: 0, skill: [] });
    return flags;
  },

  MsgFlagLvUpRsp: (flags: Flags, { id, lv }) => changeFlag(flags, { id, flagLv: lv }),
  MsgFlagSkillLvUpRsp: (flags: Flags, { id, lv }) => changeFlag(flags, { id, skillLv: lv }),
  // The lv of this message is strengLv, whereas the two messages above use lv for flagLv and
  // skillLv.
  MsgFlagUpdateExpRsp: (flags: Flags, { id, lv, exp }) => changeFlag(flags, { id, strengLv: lv, strengExp: exp }),
  MsgAddSkillRsp: (flags: Flags, { id, skill }) => changeFlag(flags, { id, skill }),
};
