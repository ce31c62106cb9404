import { beforeAll, expect, it } from 'vitest';
import { pass, startClient, until } from '../../../../test/client';
import { useWorld } from '../../../../test/world';
import type { loading_login_sys } from '../login/loading_login_sys';
import type { login_story_sys } from './login_story_sys';

const stage = useWorld();
const open = async <T>(name: string, data?: object) => {
  kivra.ViewMgr.showUI(name, null, 0, data);
  await until(() => kivra.ViewMgr.getUIJsByName(name));
  return kivra.ViewMgr.getUIJsByName(name) as T;
};

beforeAll(() => startClient(stage.world));

it('types a story to its last character, and closes without a creation', async () => {
  const story = await open<login_story_sys>('login_story_sys', { content: '"<b>天下</b>\n大乱"' });
  await until(() => story.rtTxt.string);
  expect(story.rtTxt.string).toBe('<b>天</b>');
  await pass(1);
  expect(story.rtTxt.string).toBe('<b>天下</b>\n大乱');
  story.didClickJump();
  await pass(0.5);
  expect(kivra.ViewMgr.isUIExit('role_create')).toBeFalsy();
});

it('tells a new account the prologue, and leads on to the creation', async () => {
  const story = await open<login_story_sys>('login_story_sys');
  await until(() => story.rtTxt.string);
  expect(story.rtTxt.string).toMatch(/^汉/);
  story.didClickJump();
  await until(() => kivra.ViewMgr.getUIByName('role_create'));
  expect(kivra.ViewMgr.isUIExit('login_story_sys')).toBeFalsy();
});

it('fills the loading bar in two seconds', async () => {
  const loading = await open<loading_login_sys>('loading_login_sys');
  await until(() => loading.loginNode.width > 300);
  expect([loading.loginNode.width, loading.txtPercent.string]).toEqual([330, '55%']);
  await pass(2);
  expect([loading.loginNode.width, loading.txtPercent.string]).toEqual([600, '100%']);
});
