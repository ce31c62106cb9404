import { BUTTON, COUNTER, CURRENCY, SETTING } from '../../../content/names';
import { outcome } from '../../../content/rules/draws';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { appointment } from '../appointments';
import { readRewards, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { inherit } from '../legacies';
import { spend } from '../main/counts';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { CHANCES, findOthers, isDigging, mine, ownOres, targets } from './ore_mines';
import { raid } from './ore_robberies';

gives(BUTTON.ore, 'digore.reward0', 'digore.reward1', 'digore.reward2', 'digore.reward3');

const { DigOre } = proto;
/** Another draw, and the end at once, cost what stands second. */
const [DRAW, AT_ONCE] = [SETTING.oreDrawPrice, SETTING.oreAtOncePrice].map(row => numbersIn(row)[1]);
const CLAIMED = 1;

answer(DigOre.MsgOreInfoReq, player => {
  const { quality, refresh } = mine(player.role);
  player.send(DigOre.MsgOreInfoRsp, { quality, refresh, oreList: ownOres(player), tarList: targets(player) });
});

answer(DigOre.MsgOnTimeRefreshReq, player => player.send(DigOre.MsgOnTimeRefreshRsp, { list: targets(player) }));

answer(DigOre.MsgRefreshOreReq, player => {
  findOthers(player);
  player.send(DigOre.MsgRefreshOreRsp, { list: targets(player) });
});

answer(
  DigOre.MsgRefreshQualityReq,
  whileOpen(BUTTON.ore, player => {
    const { role, realm } = player;
    if (mine(role).work.id) throw new Refusal(ErrorId.Busy);
    if (mine(role).refresh) trade(player, { take: [{ id: CURRENCY.gold, count: DRAW }] });
    const quality = outcome(CHANCES, realm.random());
    Object.assign(mine(role), { quality, refresh: 1 });
    player.send(DigOre.MsgRefreshQualityRsp, { quality });
  }),
);

/** The ore is dug out: who is there hears of it, and of who came by meanwhile. */
const end = appointment('ore', (server, roleId) => {
  const role = server.realm.roles.byId(roleId);
  if (!role) return;
  raid(server, role);
  const { id, robList } = mine(role).work;
  server.game.playing(roleId)?.send(DigOre.MsgDigOreExpireRsp, { id, robList });
});

inherit((server, roles) => {
  for (const role of roles) {
    const { id, expired } = mine(role).work;
    if (id && expired > server.realm.clock.seconds()) end.set(server, role.roleId, expired);
  }
});

function begin(player: Player, id: number): void {
  const { role, realm } = player;
  const row = table('digore')[id];
  if (!row || mine(role).work.id) throw new Refusal(ErrorId.Busy);
  spend(player, COUNTER.ore);
  const begun = realm.clock.seconds();
  const expired = begun + (row.expired ?? 0);
  mine(role).work = { id, begun, expired, robList: [] };
  end.set(player, role.roleId, expired);
  player.send(DigOre.MsgUpdateDigOreRsp, { list: ownOres(player), type: 0 });
}

answer(
  DigOre.MsgDigOreReq,
  whileOpen(BUTTON.ore, (player, { id = 0 }) => {
    if (id !== mine(player.role).quality) throw new Refusal(ErrorId.NothingChosen);
    begin(player, id);
  }),
);

answer(
  DigOre.MsgCostDigOreReq,
  whileOpen(BUTTON.ore, (player, { id = 0 }) => {
    trade(player, { take: [{ id: CURRENCY.gold, count: table('digore')[id]?.costgold ?? 0 }] });
    begin(player, id);
  }),
);

answer(DigOre.MsgQuickDigReq, player => {
  const { role } = player;
  const { work } = mine(role);
  const now = player.realm.clock.seconds();
  if (!isDigging(player) || 2 * (work.expired - now) < work.expired - work.begun) {
    throw new Refusal();
  }
  trade(player, { take: [{ id: CURRENCY.gold, count: AT_ONCE }] });
  work.expired = now;
  end.cancel(player, role.roleId);
  raid(player, role);
  player.send(DigOre.MsgUpdateDigOreRsp, { list: ownOres(player), type: 0 });
});

answer(DigOre.MsgGetOreRewardReq, player => {
  const { role } = player;
  const { id, robList } = mine(role).work;
  if (!id || isDigging(player)) throw new Refusal(ErrorId.NoReward);
  const { reward0, reward1, reward2, reward3 } = table('digore')[id];
  const list = readRewards([reward0, reward1, reward2, reward3][robList.length]!);
  trade(player, { give: list });
  const work = { id: 0, begun: 0, expired: 0, robList: [] };
  Object.assign(mine(role), { quality: 0, refresh: 0, work });
  player.send(DigOre.MsgUpdateDigOreRsp, { list: [], type: CLAIMED });
  showGains(player, list);
});
