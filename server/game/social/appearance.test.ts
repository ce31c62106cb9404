/*
 * Puts one role through titles, outfits, a new name and a new head by sending requests and
 * comparing the messages that come back. The role is made once for the whole file, so the tests
 * share its state and depend on their order: the stage set in the first still holds in the later
 * ones.
 */
import { beforeAll, expect, test } from 'vitest';
import { HERO } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['阿蒙'] });
let player: Role;

beforeAll(async () => {
  player = await stage.startRole('阿蒙');
});

/**
 * Attributes travel as text, so a head's numeric id is compared as a string.
 */
const attribute = (name: string, value: string | number) => ({
  MsgRoleAttrUpdate: { data: [{ name, value: String(value) }] },
});

test('victories bring titles, of which one is worn at a time', async () => {
  const { MsgTitleUpdate: earned, MsgRoleAttrUpdate: strength } = await player.command('setpass 100');
  expect(earned?.list?.map(({ title }) => title.id)).toEqual([1, 2, 3]);
  // Titles strengthen the heroes whether worn or not, so power is told before any title is put on.
  expect(strength?.data?.map(({ name }) => name)).toContain('power');
  // A refusal holds no title update and would come out as undefined, so the refused request below
  // is sent without this helper.
  const dress = async (id: number) => {
    const { MsgTitleUpdate: told } = await player.ask(proto.Title.MsgTitleDress, { id });
    return told?.list?.map(({ title }) => [title.id, title.dressed]);
  };
  expect(await dress(1)).toEqual([[1, true]]);
  // What is taken off is told first and the chosen title last.
  expect(await dress(3)).toEqual([
    [1, false],
    [3, true],
  ]);
  // Asking for the worn title again takes it off, and nothing replaces it.
  expect(await dress(3)).toEqual([[3, false]]);
  expect(await player.ask(proto.Title.MsgTitleDress, { id: 4 })).toEqual(refused(ErrorId.Missing));
});

test('the own hero fights in the outfit that is worn', async () => {
  const fighter = async () => {
    const { MsgBattleRsp: report } = await player.ask(proto.MainPass.MsgMainPassFightReq);
    return report?.ownGroup?.find(({ owner }) => owner)?.imageId;
  };
  expect(await fighter()).toBe(HERO.ownSpear);
  await player.ask(proto.Wardrobe.MsgWardrobeDressReq, { id: 1 });
  expect(await fighter()).toBe(HERO.ownSpear + 10);
});

test('a new name and a new head are seen by everybody, if nobody else has the name and the hero is there', async () => {
  await stage.startRole('子明');
  const rename = (name: string) => player.ask(proto.Role.MsgChangeNameReq, { name });
  expect(await rename('子明')).toEqual(refused(ErrorId.NameTaken));
  for (const name of ['代充', '系统公告', '管理員', 'gm001'])
    expect(await rename(name)).toEqual(refused(ErrorId.NameRefused));
  expect(await rename('白衣渡江')).toMatchObject(attribute('name', '白衣渡江'));
  await player.command('roledata gold 99');
  // This name is free and allowed, so only the 99 gold stand in the way.
  expect(await rename('吕子明')).toMatchObject(refused(ErrorId.TooPoor));

  const show = (id: number) => player.ask(proto.Role.MsgChangeHeadReq, { id });
  expect(await show(HERO.lvBu)).toEqual(refused(ErrorId.NoHero));
  expect(await show(HERO.ganNing)).toMatchObject(attribute('head', HERO.ganNing));
  const { MsgRoleDataRsp: role } = await player.ask(proto.Role.MsgRoleDataReq);
  const { MsgOtherPeopleDataRsp: seen } = await player.ask(proto.OtherPeople.MsgOtherPeopleDataReq, {
    roleId: role!.roleId,
  });
  for (const each of [role, seen]) expect(each).toMatchObject({ name: '白衣渡江', head: HERO.ganNing });
});
