import type { Alliance } from '../../../../content/made/messages';
import { capacityOf } from '../../../helpers/ways/legions';

export const role = () => kivra.DataMgr.getDataInst('Role');

/** The best of the server come first. */
export function rankedLegions(): Alliance.Legion[] {
  const { list = [] } = kivra.NewStore.getData('allianceListinfo');
  return list.sort((one, other) => other.lv - one.lv || one.id - other.id);
}

export const Post = { leader: 1, deputy: 2, elite: 3, member: 4 } as const;

/** Leader and deputies decide who comes, and what is written over the gate. */
export function isOfficer(): boolean {
  const post = role().getRoleData()?.allipos ?? 0;
  return post > 0 && post <= Post.deputy;
}

/** How many more the own legion can take. */
export function roomLeft(): number {
  const legion = role().getMyAliData();
  return legion ? capacityOf(legion) - legion.num : 0;
}
