import { expect, test } from 'vitest';
import { HOUR, SECOND } from '../../content/rules/time';
import { useWorld } from '../../test/world';
import { chore, rolesOn } from './chores';
import { happens } from './diary';
import { post } from './goods/mail';

const EVENING = Date.parse('2030-01-01T22:00+08:00');
const TITLE = '晚安';
const stage = useWorld();

const sayGoodNight = chore<string>('goodNight', ({ game, realm }, roleId, titleStr) => {
  post(game, realm.roles.byId(roleId)!, { titleStr });
});
happens({ at: [22 * HOUR], act: server => sayGoodNight(server, rolesOn(server), TITLE) });

test('what is done for everybody is done once, for who asks first at once, and after a restart, too', async () => {
  const { clock } = stage.world;
  clock.set(EVENING - 60 * SECOND);
  const names = ['甘宁', '凌统', '周泰', '蒋钦'];
  for (const name of names) await stage.startRole(name);
  const last = await stage.startRole('徐盛');
  clock.set(EVENING);
  expect(await last.letters(TITLE)).toMatchObject([{ time: EVENING / SECOND }]);
  await stage.restart();
  for (const name of [...names, '徐盛']) {
    const role = await stage.startRole(name);
    expect(await role.letters(TITLE), name).toMatchObject([{ time: EVENING / SECOND }]);
  }
});
