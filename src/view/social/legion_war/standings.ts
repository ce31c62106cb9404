import type { AllianceWar } from '../../../../content/made/messages';
import { lang } from '../../../tables/lang_cn';

export const pointsText = (point: number) => point + lang.MINUTE;

/** Legions tell no id in the war: the list of all legions has it. */
export const idOfLegion = (name: string): number =>
  kivra.NewStore.getData('allianceListinfo').list?.find(legion => legion.name === name)?.id ?? 0;

/** The place of the player, from 1, and the entry; place 0 for who is not listed. */
export function ownEntry<Entry extends Pick<AllianceWar.PlayerPoints, 'roleId'>>(list: readonly Entry[] = []) {
  const index = list.findIndex(({ roleId }) => roleId === RoleId);
  return { place: index + 1, entry: list[index] as Entry | undefined };
}
