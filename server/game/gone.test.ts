/*
 * One role leaves traces that others can see: a team on the march, a city it has won and a
 * banquet. A second role looks at the three lists that show them, before and after a restart in
 * which the first role's file is spoiled.
 */
import { writeFile } from 'node:fs/promises';
import { expect, test, vi } from 'vitest';
import { ITEM } from '../../content/names';
import { useWorld } from '../../test/world';
import { proto } from './protocol';

const { Banquet, CountryFight } = proto;
const stage = useWorld({ testers: ['费祎', '董允'] });

test('whose role is lost is left out, and the others play on', async () => {
  // Set anew after the restart: isSeen reads this variable when it is called, so it then asks
  // through the new player.
  let other = await stage.startRole('董允');
  await other.command('setpass 150');
  const lost = await stage.startRole('费祎');
  const commands = ['setpass 150', `additem ${ITEM.invitation} 1`, 'addcard 0', 'zerorefresh 15', 'settime 10:00'];
  for (const command of commands) await lost.command(command);

  const { country, citylist } = (await lost.ask(CountryFight.MsgEnterReq)).MsgFightInfoRsp!;
  const { id: cityId } = citylist!.find(city => city.country === country && !city.yellow && !city.owner)!;
  for (const command of ['warteams', `warmarch 1 ${cityId}`]) await lost.command(command);
  const { MsgCityOwnerBattleRsp } = await lost.ask(CountryFight.MsgCityOwnerBattleReq, { cityId });
  expect(MsgCityOwnerBattleRsp).toMatchObject({ win: true });
  await lost.ask(Banquet.MsgHoldBanquetReq, { id: 1 });

  const isSeen = async () => {
    const { mapteamlist: teams, citylist: cities } = (await other.ask(CountryFight.MsgEnterReq)).MsgFightInfoRsp!;
    const { list: banquets } = (await other.ask(Banquet.MsgBanquetInfoReq)).MsgBanquetInfoRsp!;
    return [teams, cities, banquets].map(seen => JSON.stringify(seen).includes('费祎'));
  };
  // Without this check, the three false values at the end would prove nothing: the name might
  // never have been there.
  expect(await isSeen()).toEqual([true, true, true]);

  const { roleId } = (await lost.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!;
  vi.spyOn(console, 'error').mockReturnValue();
  // A lone brace is no complete JSON, so this role's file cannot be parsed.
  await stage.restart(() => writeFile(`${stage.dataDir}/roles/${roleId}.json`, '{'));
  other = await stage.startRole('董允');
  expect(await isSeen()).toEqual([false, false, false]);
});
