/*
 * Plays the country war on a throwaway disk with nobody online, by setting the clock and calling
 * the functions of the war directly. The tests share one clock and one disk and run in order, so
 * each begins with the time and the wars that the one before has left. The first lives through
 * many evenings in two zones; the others arrange a siege and a change of month by hand.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { WHOLE } from '../../../../content/rules/attributes';
import { DAY, HOUR, SECOND } from '../../../../content/rules/time';
import { Battles } from '../../../world/battles';
import { ChatLog } from '../../../world/chat';
import { Clock } from '../../../world/clock';
import { Disk } from '../../../world/disk/disk';
import { People } from '../../../world/people/people';
import { dice } from '../../../world/random';
import type { Realm } from '../../../world/realm';
import { Roles } from '../../../world/roles';
import { Servers } from '../../../world/servers';
import { loadFeatures } from '../../features';
import type { Game } from '../../game';
import { mails } from '../../goods/mail';
import { live } from './course';
import { join as enter, keepMonth } from './season';
import { besiege, garrison, goOn } from './sieges';
import { stir } from './teams';
import { COUNTRIES, State, teamsOf, turnOf, type War } from './war';

const ZONES = [1, 2];
const dataDir = mkdtempSync(join(tmpdir(), 'war-'));
const disk = new Disk(dataDir);
const clock = new Clock(disk);
const servers = new Servers(disk, clock);
const roles = new Roles(disk, clock);
const people = new People(roles, servers, clock, disk);
const world = { disk, clock, servers, roles, people, battles: new Battles(disk), chat: new ChatLog(disk) };
/**
 * The cast hides that this realm has only the parts listed here; a feature that reaches for
 * another one finds undefined.
 */
const realm = { ...world, random: dice(7) } as unknown as Realm;
/** Nobody plays. */
const game = { realm, playing: () => undefined, playingAll: () => [] as unknown[] } as unknown as Game;
const today = clock.midnight(clock.day());

beforeAll(loadFeatures);
afterAll(() => {
  // The disk is closed first, so that nothing is still open in the directory when it goes.
  disk.close();
  rmSync(dataDir, { recursive: true });
});

const held = ({ cities }: War, country: number) =>
  Object.values(cities).filter(city => city.country === country).length;

// At 20:00 the war is open, and live with HOUR runs the steps from 19:00:10 to 20:00:00: 360 of
// them, 60 on a full minute, when raids and commanders have their turn. The hours before are
// skipped.
test('for sixty days the map moves, and no country owns everything', () => {
  for (const zone of ZONES) {
    const seen = new Set<string>();
    const counts: number[] = [];
    for (let day = 15; day < 75; day++) {
      clock.set(today + day * DAY * SECOND + 20 * HOUR * SECOND);
      const turn = turnOf({ game, realm }, zone);
      live(turn, HOUR);
      const all = COUNTRIES.map(country => held(turn.war, country));
      seen.add(JSON.stringify(Object.values(turn.war.cities).map(({ country }) => country)));
      counts.push(...all);
    }
    // Sixty evenings must show more than fifty different maps, and on each evening a country holds
    // from 3 to 23 cities.
    expect(seen.size).toBeGreaterThan(50);
    expect(Math.min(...counts)).toBeGreaterThan(2);
    expect(Math.max(...counts)).toBeLessThan(24);
  }
});

test('who wins his city back from raiders leaves its governor on the seat', () => {
  const turn = turnOf({ game, realm }, ZONES[0]);
  const [team] = Object.values(turn.war.teams);
  const city = Object.values(turn.war.cities).find(({ country }) => country === team.country)!;
  stir(team, turn.now, State.Idle);
  team.hp = WHOLE;
  const raiders = [garrison(20_001, 0.01, 0)];
  // The city stays with the team's own country but is in the hands of raiders, weak enough to
  // lose.
  Object.assign(city, { siege: undefined, yellow: 10, raiders, governor: team.roleId });
  besiege(turn, city, team);
  // Rounds are asked for directly, so the clock need not move. The loop relies on goOn to remove
  // the siege once it is decided.
  while (city.siege) goOn(turn, city);
  expect(city).toMatchObject({ country: team.country, yellow: 0, governor: team.roleId });
});

test('who stays away for a month is left out of the next war; all others hear whom they fight for, and why seats are free', () => {
  const role = roles.create({ account: '费祎', serverId: 1, name: '费祎', job: 1, sex: 1 });
  role.lastlogout = clock.seconds();
  const war = () => turnOf({ game, realm }, ZONES[0]);
  enter(war(), people.byId(role.roleId)!);
  Object.assign(war().war.cities[1], { governor: role.roleId, seated: clock.seconds() });
  // From any date 31 days reach into another month. After the first step he has been away for 31
  // days and still gets three teams, after the second for 62 and gets none.
  for (const teams of [3, 0]) {
    clock.set(clock.now() + 31 * DAY * SECOND);
    keepMonth(war());
    expect(teamsOf(war().war, role.roleId)).toHaveLength(teams);
  }
  const letters = mails(role).filter(({ titleStr }) => ['太守卸任', '国战新月'].includes(titleStr ?? ''));
  const texts = letters.map(({ str }) => str?.[0]);
  // Exactly two letters, so the second month sends him neither kind. Sorting makes the order of
  // arrival irrelevant: the texts first differ where one has a full stop and the other a comma,
  // and the full stop sorts first.
  expect(texts.sort()).toEqual([
    expect.stringMatching(/^新月伊始，天下重开。本月主公效力于[魏蜀吴]国/),
    expect.stringMatching(/^新月伊始，天下重开，主公不再镇守/),
  ]);
});
