/*
 * Finds the badge of a group button by asking its open members one after another, then the group's
 * own entries, and stops at the first that calls.
 */
import { Config } from '../../../../tables/config';
import type { RedPointEntry, RedPointValue } from '../../../redpoint/keys';

/** A group calls while one of its open members does. */
export function actBtnsRed(groupId: number): RedPointValue {
  const { RPMgr } = kivra;
  const buttons = kivra.DataMgr.getDataInst('MainBtn');
  const entries = RPMgr.getRedCfgs();
  const ask = (id: number, entry?: RedPointEntry) => {
    if (entry && !RPMgr.isKnown(entry)) return false;
    // When the entry evaluates to nothing, the first-view flag of the day can still call; a button
    // without an entry has only that flag.
    return (entry && RPMgr.evaluate(entry, id)) || FirstRedBtnIds[id];
  };
  const members = Object.values(buttons.getPosBtnCfgs(Config('buttonsort')?.[groupId]?.viewpos ?? 0));
  for (const { id } of members) {
    const value = buttons.getBtnOpen(id) && ask(id, entries[id]);
    if (value) return value;
  }
  for (const own of entries[groupId]?.own ?? []) {
    const value = ask(groupId, own);
    if (value) return value;
  }
  return false;
}
