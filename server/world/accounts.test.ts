import { expect, test } from 'vitest';
import { DAY, SECOND } from '../../content/rules/time';
import { useWorld } from '../../test/world';
import { Accounts } from './accounts';
import type { Disk } from './disk/disk';

const stage = useWorld({ testers: ['machao'], proxies: ['127.0.0.1'] });
const PROXY = { 'x-forwarded-for': '10.0.0.7' };

async function ask(query: string, headers = {}) {
  const options = { headers: { connection: 'close', ...headers } };
  const reply = await fetch(`${stage.world.url}/login/?module=${query}`, options);
  // A refused request becomes an empty object, so `isAdmitted` reads it as false instead of
  // failing on the body.
  return reply.ok ? reply.json() : {};
}

const signIn = (account: string, password: string, headers = {}) =>
  ask(`Notice&func=getValidationInfo&account=${account}&password=${password}`, headers);
const isAdmitted = async (account: string, headers = {}) =>
  !!(await ask(`Auth&func=Login&account=${account}`, headers)).authinfo;

test('only a password opens an account that has one, and who comes from elsewhere needs one', async () => {
  expect([await isAdmitted('guanyu'), await isAdmitted('guanyu', PROXY)]).toEqual([true, false]);
  // both at the very first visit
  const [one, other] = await Promise.all([1, 2].map(() => signIn('zhaoyun', 'changshan', PROXY)));
  // Checks run one after the other: the first sets the password, the second finds the account and
  // matches its key.
  expect([one.result, other.result]).toEqual([true, true]);
  expect([await isAdmitted('zhaoyun'), await isAdmitted(other.data.accid, PROXY)]).toEqual([false, true]);

  await stage.restart();
  expect(await isAdmitted(other.data.accid, PROXY)).toBe(true);
  expect((await signIn('zhaoyun', 'changban')).result).toBe(false);
  stage.world.clock.set(stage.world.clock.now() + 8 * DAY * SECOND);
  // Asked from this machine, where a plain name would do: the ended pass is refused because it is
  // longer than a name may be.
  expect(await isAdmitted(other.data.accid)).toBe(false);
});

test('a name that has rights, or a role, gets its password on this machine', async () => {
  (await stage.startRole('caocao')).leave();
  for (const name of ['machao', 'caocao']) {
    // Both names are taken, so a first password from elsewhere is refused. Once set from here, it
    // works from anywhere.
    expect((await signIn(name, 'xiliang', PROXY)).result).toBe(false);
    expect((await signIn(name, 'xiliang')).result).toBe(true);
    expect((await signIn(name, 'xiliang', PROXY)).result).toBe(true);
  }
});

test('nobody can go on guessing, or keep others out by it', async () => {
  await signIn('diaochan', 'lianhuan');
  // The last address counts; the one before it is what a client could have written itself.
  const from = (address: string) => ({ 'x-forwarded-for': `1.2.3.4, ${address}` });
  const guess = (name: string, times: number) =>
    Promise.all(Array.from({ length: times }, (_, index) => signIn(name, `guess${index}`, from('10.0.0.8'))));
  // All ten count, even those turned away because five are waiting: the tries are counted before
  // the queue is looked at.
  await guess('diaochan', 10);
  const isIn = async (name: string, address: string) => (await signIn(name, 'lianhuan', from(address))).result;
  expect([await isIn('diaochan', '10.0.0.8'), await isIn('diaochan', '10.0.0.9')]).toEqual([false, true]);
  // Fifty more tries, after eleven from the same address, use up its 60. A name never tried before
  // is then refused there, but not from the next address.
  for (let name = 0; name < 5; name++) await guess(`stranger${name}`, 10);
  expect([await isIn('daqiao', '10.0.0.8'), await isIn('daqiao', '10.0.0.9')]).toEqual([false, true]);
});

test('whoever comes with many names leaves others a place in the queue', async () => {
  const accounts = new Accounts({ readAll: () => [], save: () => {} } as unknown as Disk, () => false);
  const enter = (name: string, address: string) => accounts.signIn(name, 'lianhuan', address, false);
  const crowd = Array.from({ length: 40 }, (_, index) => enter(`stranger${index}`, '10.0.0.8'));
  expect(await enter('xiaoqiao', '10.0.0.9')).toEqual({ id: 'xiaoqiao' });
  // Five of the forty get a place, as many as one address may hold; the other 35 are turned away
  // at once.
  expect((await Promise.all(crowd)).filter(({ id }) => id)).toHaveLength(5);
});

test('another website sets no password for a name', async () => {
  await signIn('sunjian', 'jiangdong', { 'sec-fetch-site': 'cross-site' });
  // Had the password been set, the name alone would no longer do.
  expect(await isAdmitted('sunjian')).toBe(true);
});

test.each([
  ['cross-site', false],
  ['same-site', false],
  ['same-origin', true],
  ['none', true],
])('a page that asks from %s opens accounts without a password: %s', async (site, isOpen) => {
  expect(await isAdmitted('sunquan', { 'sec-fetch-site': site })).toBe(isOpen);
});
