import { TEAM_SIZE } from '../../../content/rules/economy';
import type { Node } from '../../engine';
import { getBuildDataById } from '../data';

/** The control along "view/node/node", while its view is in front. */
export function controlAt(path: string): Node | undefined {
  return kivra.ViewMgr.getNodeFromPath(path)?.at(-1);
}

/** Whether a view is open, or still opens. */
export function isViewOpen(name: string): boolean {
  return !!kivra.ViewMgr.isUIExit(name);
}

/** Whether the bag holds something of a kind, by its number in `bagitemtype`; the tutorial asks. */
export function hasSpare(kind: number | string): boolean {
  return kivra.DataMgr.getDataInst('Bag').getItemList(Number(kind)).length > 0;
}

/** Whether a building was raised, or is being raised. */
export function isRaised(building: number | string): boolean {
  const { lv, lvExpire } = getBuildDataById(Number(building)) || { lv: 1, lvExpire: 0 };
  return lv > 1 || lvExpire > 0;
}

export function isTeamFull(): boolean {
  return (kivra.NewStore.getData('groupData').list?.length ?? 0) >= TEAM_SIZE;
}
