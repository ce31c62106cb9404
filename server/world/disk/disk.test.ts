/*
 * Starts a whole world on a temporary folder full of broken records and plays on in it as one
 * role. The files are written first, since the journal is replayed at the start and records are
 * read then or when a request needs them. Login, requests and a battle follow. The damage is
 * checked last, by the errors logged and the copies left on the disk.
 */
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ask, enter } from '../../../test/link';
import { createWorld } from '../../create_world';
import { pack, proto } from '../../game/protocol';

const ROLE = { roleId: 42, account: 'zhaoyun', serverId: 1, name: '子龙', job: 1, sex: 1 };
const TIMES = { created: 0, lastlogin: 0, lastlogout: 0 };

test('what is damaged is set aside or mended, and the others play on', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  const dataDir = mkdtempSync(join(tmpdir(), 'world-'));
  for (const folder of ['roles', 'battles/14', 'chat', 'accounts'])
    mkdirSync(join(dataDir, folder), { recursive: true });
  const damaged = ['roles/7', 'roles/8', 'clock', 'world', 'tokens', 'battles/14/last', 'chat/1', 'accounts/1'];
  for (const file of damaged) writeFileSync(join(dataDir, `${file}.json`), '{"roleId":');
  // Replaces the broken text with valid JSON, which `Files.read` accepts: only a check of what the
  // record holds can set it aside.
  writeFileSync(join(dataDir, 'roles/8.json'), '{"roleId":8}');
  // an older role: some currencies did not exist yet, one was spoilt, and so were a whole part and some heroes
  const team = { heroes: [{ uid: 1, id: 10_001, pos: 'first' }, null, null, { uid: 9, id: {} }] };
  // the letter with gifts that a new role begins with is gone
  const mails = [
    { mailId: 2, name: '水镜先生', time: 1, titleStr: '', str: [''], titleId: 0, txtId: 0, status: 0, state: 0 },
  ];
  const parts = { purse: { coin: 7, gold: null }, bag: 'lost', campaign: { passLv: 5, claimed: [1] }, team, mails };
  writeFileSync(join(dataDir, 'roles/42.json'), JSON.stringify({ ...ROLE, ...TIMES, parts }));
  const unlike = { ...ROLE, ...TIMES, roleId: 43, account: 'machao', parts: { team: { heroes: [] } } };
  writeFileSync(join(dataDir, 'roles/43.json'), JSON.stringify(unlike));
  // `{}` parses but is no request, so a copy of the journal is kept. The next line changes the
  // name to 赵云, as expected below, and the last one breaks off and is skipped with a warning.
  writeFileSync(join(dataDir, 'journal'), '\n{}\n[["roles/42",["name"],"赵云"]]\n[["roles/42",["na');

  const world = await createWorld({ dataDir, testers: [ROLE.account] });
  onTestFinished(() => {
    // Closing comes first: a disk that still files its records would make the removed folder anew.
    world.close();
    rmSync(dataDir, { recursive: true });
  });
  const { socket, heard } = await enter(world, ROLE.account);
  expect(heard[0]).toEqual(['MsgLoginRsp', { roleId: 42 }]);
  const [[, role], [, stage], [, bag], [, letters]] = await ask(
    socket,
    pack(proto.Role.MsgRoleDataReq, { roleId: 0 }),
    pack(proto.MainPass.MsgMainPassLvReq, {}),
    pack(proto.Bag.MsgBagDataReq, { roleId: 0 }),
    pack(proto.Mail.MsgMailListReq, { roleId: 0 }),
  );
  expect(role).toMatchObject({ name: '赵云', coin: 7, gold: expect.any(Number), medal: 0 });
  expect(stage).toEqual({ passLv: 5 });
  expect(bag).toMatchObject({ cardBag: [{ uid: 1, cardPos: 1 }, { cardPos: 2 }, { cardPos: 3 }] });
  expect(letters).toHaveProperty('list.0', mails[0]);
  const [[ranking], [battle]] = await ask(
    socket,
    pack(proto.RankList.MsgGetRankListReq, { type: 10 }),
    pack(proto.System.MsgGmReq, { gmcmd: 'battle 14 me 10001' }),
  );
  expect([ranking, battle]).toEqual(['MsgGetRankListRsp', 'MsgBattleRsp']);
  const named = log.mock.calls.map(([text]) => String(text)).join('\n');
  // Broken text is reported only when its file is read, so the requests above have to come before
  // this.
  for (const file of damaged) expect(named).toContain(`${file}.json`);
  const kept = ['', 'roles'].flatMap(folder => readdirSync(join(dataDir, folder)));
  // `7.json` was moved away, whereas `42.json` was only copied, as its role plays on.
  expect(kept).toEqual(expect.arrayContaining(['7.json.damaged', '42.json.damaged', 'journal.damaged']));
});
