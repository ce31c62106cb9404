/*
 * Keeps two lists in one slice, the machines by id and their bonds by type. Level and star
 * messages change machines that are known; the other two messages also add what is new.
 */
import type { Gear as Messages, Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeRecord } from '../shared/lists';

type Machines = Slices['GearData'];

function changeMachine(machines: Machines, changes: Partial<Messages.Gear>) {
  changeRecord(machines.list, changes, 'id');
  return machines;
}

/** War machines, and the bonds between them. */
export const Gear: Reducers<'Gear'> = {
  MsgGearLvUpRsp: changeMachine,
  MsgGearStarUpRsp: changeMachine,

  MsgGearFettersRsp(machines: Machines, message) {
    machines.fetters ??= [];
    if (!changeRecord(machines.fetters, message, 'type')) machines.fetters.push(message);
    return machines;
  },

  MsgGearDressRsp(machines: Machines, { list = [] }) {
    machines.list ??= [];
    for (const machine of list) {
      // A known machine takes over just these two fields, so lv 0 in the message does not undo its
      // level 2. An unknown one is added whole.
      const { id, dressed } = machine;
      if (!changeRecord(machines.list, { id, dressed }, 'id')) machines.list.push(machine);
    }
    return machines;
  },
};
