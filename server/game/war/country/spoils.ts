import type { Common } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import { part, partOfDay } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { readRewards, showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import type { Turn } from './war';

gives(BUTTON.countryWar, 'vampire.reward');

const { MsgLookYellowRewardReq, MsgGetYellowRewardReq, MsgLookYellowRewardRsp } = proto.CountryFight;

/** So many teams of raiders a day leave something behind. */
const PAID = 20;

/** What raiders have left behind, until it is fetched. */
const spoils = part('raiderSpoils', () => ({ waiting: [] as Common.Reward[] }));
const beaten = partOfDay('raidersBeaten', () => ({ teams: 0 }));

/** A role has beaten a team of raiders, by its `vampire` row */
export function keepSpoils({ realm }: Turn['server'], roleId: number, raiders: number): void {
  const role = realm.roles.byId(roleId);
  if (!role || beaten({ role, realm }).teams >= PAID) return;
  beaten({ role, realm }).teams++;
  const { waiting } = spoils(role);
  for (const { id, count } of readRewards(table('vampire')[raiders].reward ?? [])) {
    const earlier = waiting.find(each => each.id === id);
    if (earlier) earlier.count += count;
    else waiting.push({ id, count });
  }
}

const tellSpoils = (player: Player) => player.send(MsgLookYellowRewardRsp, { list: spoils(player.role).waiting });

answer(MsgLookYellowRewardReq, tellSpoils);

answer(MsgGetYellowRewardReq, player => {
  const own = spoils(player.role);
  const give = own.waiting;
  if (!give.length) throw new Refusal(ErrorId.NoReward);
  own.waiting = [];
  trade(player, { give });
  showGains(player, give);
  tellSpoils(player);
});
