/*
 * Connects the client to a local world and checks how the link behaves: what is sent, held back or
 * dropped, and what happens when the server falls silent or cannot be reached. The tests share one
 * client and its globals, so their order matters: the test of the beat makes the connection that
 * the later ones use, and the last one closes it.
 */
import { beforeAll, expect, it } from 'vitest';
import { engine } from '../src/engine';
import { Step } from '../src/global/session';
import { pass, startClient, until } from './client';
import { useWorld } from './world';

const stage = useWorld();

beforeAll(() => startClient(stage.world));

it('has every manager in its place', () => {
  // The order counts too, since the names are joined into one text.
  expect(Object.keys(kivra).join(' ')).toBe(
    'Game Http CountMgr ResMgr SdkMgr CodeBase NewStore ViewMgr SceneMgr EntityMgr Net LoginMgr DataMgr ' +
      'AnimMgr GuideMgr SkillMgr CombatMgr SoundMgr RPMgr TimeMgr PreStartMgr TaskMgr',
  );
});

it('keeps no request that cannot be encoded: it would spoil those that are sent again', () => {
  const { request } = kivra.Net;
  expect(() => request.call(kivra.Net, Proto_MAP.Gift.MsgCDKReq, { key: 7 } as object)).toThrow('Gift.MsgCDKReq.key');
  const { saved } = kivra.Net as unknown as { saved: { takeAgain(): object[] } };
  expect(saved.takeAgain()).toEqual([]);
});

it('beats every five seconds once a role is signed in', async () => {
  const answers: number[] = [];
  kivra.NewStore.addStateLister(({ servtime }) => {
    expect(servtime).toBeGreaterThan(0);
    answers.push(engine.time);
  }, 'MsgTickRsp');
  kivra.Net.connect({ url: location.host });
  await until(() => answers.length);
  // Longer than two beats of five seconds, yet without a role nothing follows the first answer.
  await pass(12);
  expect(answers).toHaveLength(1);
  globalThis.RoleId = 1;
  await until(() => answers.length === 3);
  // Measured from the second answer, as the first came long before a role was set. Zero digits
  // allow a difference of less than half a second.
  expect(answers[2] - answers[1]).toBeCloseTo(5, 0);
});

it('keeps ordinary requests back until the game server knows who is there', async () => {
  const heard: string[] = [];
  for (const name of ['MsgError', 'MsgTickRsp'] as const) kivra.NewStore.addStateLister(() => heard.push(name), name);
  const ask = async (step: Step) => {
    globalThis.LoginStep = step;
    // Empties the same array that the listeners push into.
    heard.length = 0;
    kivra.Net.request(Proto_MAP.Bag.MsgBagDataReq, { roleId: 1 });
    kivra.Net.request(Proto_MAP.System.MsgTickReq, { roleId: 1 });
    // The tick goes out last, so its answer closes the round: an error for the bag request is
    // expected before it.
    await until(() => heard.includes('MsgTickRsp'));
    return heard.join();
  };
  expect(await ask(Step.Returning)).toBe('MsgTickRsp');
  expect(await ask(Step.Out)).toBe('MsgError,MsgTickRsp');
});

it('notices a silent server, and heals when it speaks again', async () => {
  const shown: (boolean | undefined)[] = [];
  kivra.Game.showReconnect = waiting => shown.push(waiting);
  kivra.Game.hideReconnect = () => shown.push(undefined);
  stage.world.silent = true;
  const seconds = await until(() => !kivra.Net._isNetLink);
  expect(seconds).toBeLessThan(10.5);
  await until(() => shown.length);
  stage.world.silent = false;
  // the socket that opened while the server was silent will never say a word: it has to go first
  stage.world.dropLinks();
  await until(() => shown.length === 2);
  expect(shown).toEqual([true, undefined]);
});

it('goes back through the login screen, once, when a link that should end there breaks', async () => {
  let presses = 0;
  kivra.Game.pressEnter = () => presses++;
  kivra.Net.close();
  await until(() => !kivra.Net._isNetLink);
  // Nothing is expected to listen on this port, so the connection fails.
  const nobody = 'localhost:1';
  kivra.Net._relink = true;
  let failures = 0;
  kivra.Net.connect({ url: nobody, fail: () => failures++ });
  await until(() => failures);
  // A second more would bring a repeated failure or press to light.
  await pass(1);
  expect([presses, failures]).toEqual([1, 1]);
});
