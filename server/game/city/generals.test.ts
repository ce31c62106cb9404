import { expect, test } from 'vitest';
import { HERO } from '../../../content/names';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { trade } from '../goods/trade';
import { power, team } from '../heroes/team';
import { campaign } from '../main/progress';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './generals';

const { MainCity } = proto;

test('a group that was together once counts for good', () => {
  const player = fakePlayer();
  const { role } = player;
  campaign(role).passLv = 26;
  const activate = () => askFor(player, MainCity.MsgFamousCardReq, { id: 1 });
  trade(player, { give: [{ id: HERO.yanLiang, count: 1 }] });
  expect(activate).toThrow(Refusal);
  trade(player, { give: [{ id: HERO.wenChou, count: 1 }] });
  const before = power(role);
  activate();
  const { uid } = team(role).heroes.find(({ id }) => id === HERO.wenChou)!;
  trade(player, { take: [{ id: HERO.wenChou, uid, count: 1 }] });
  askFor(player, MainCity.MsgFamousCardInfoReq, {});
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgFamousCardRsp, {
    list: expect.arrayContaining([
      { id: 1, status: 2 },
      { id: 2, status: 0 },
    ]),
  });
  expect(power(role)).toBeGreaterThan(before);
  expect(activate).toThrow(Refusal);
});
