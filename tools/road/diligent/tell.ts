/*
 * Prints how the player is doing: a table row for each day, the errands whose weekly income has
 * dropped, and the goods left over. The daily row is read from the live role and server, while the
 * other two reports need a history, which comes as a list of incomes or is gathered by noting the
 * stock day after day.
 */
import { MEASURE_POWER, TEAM_SIZE } from '../../../content/rules/economy';
import { ownHero, power } from '../../../server/game/heroes/team';
import { campaign } from '../../../server/game/main/progress';
import { proto } from '../../../server/game/protocol';
import { ranked, type SharedBoss } from '../../../server/game/war/shared_boss';
import { reading } from '../../../server/world/disk/looks';
import type { Person } from '../../../server/world/people/person';
import { places } from '../../../server/world/people/ranking';
import { table } from '../../../server/world/tables';
import { one } from '../../../test/errands';
import { worthOf } from '../materials';
import type { Player } from './player';
import { type Stock, spareOf, stockOf } from './stock';

const tell = (cells: readonly (string | number)[]) => console.log(`| ${cells.join(' | ')} |`);

// ---- a line a day

const RANKINGS: Record<string, (person: Person) => number> = {
  power: each => each.power,
  passes: ({ riselv }) => riselv,
  ladder: ({ ladderPoints }) => ladderPoints,
  hegemony: ({ hegemony }) => hegemony.points,
  pasture: ({ horselv }) => horselv,
};

/**
 * These titles must keep the order in which tellDay fills its cells. The last ones come from
 * RANKINGS in both places, so a ranking added there gets its title and its value together.
 */
export const tellTitles = () =>
  tell(['day', 'stage', 'level', 'measures', 'taps', 'income', 'arena', 'giant', ...Object.keys(RANKINGS)]);

export async function tellDay(player: Player): Promise<void> {
  const { role, server, day, taps, income } = player;
  // Asked for ahead of the reading below, whose callback does not wait for answers. A refusal
  // leaves the cell blank.
  const arena = (await player.does(one(proto.Race.MsgBattleListInfoReq)))?.MsgBattleListInfoRsp?.rank ?? '';
  tell(
    reading(() => {
      const people = server.realm.people.on(role.serverId);
      // Places count from 1. Somebody who is not found has index -1 and so shows as 0.
      const placeBy = (value: (person: Person) => number) =>
        1 + places(people, value).findIndex(({ person }) => person.roleId === role.roleId);
      const measures = (power(role) / TEAM_SIZE / MEASURE_POWER).toFixed(1);
      const gold = Object.values(income).reduce((sum, each) => sum + each, 0);
      const boss = server.realm.disk.open<SharedBoss>(`giants/${role.serverId}`, () => ({ hp: 0, roleList: [] }));
      const giant = 1 + ranked(boss).findIndex(({ roleId }) => roleId === role.roleId);
      const progress = [campaign(role).passLv, ownHero(role).lv, measures, taps, Math.round(gold), arena, giant];
      return [day, ...progress, ...Object.values(RANKINGS).map(placeBy)];
    }),
  );
}

// ---- what brings less than before

const WEEK = 7;
/** An errand that brings so much less than in its best week is told of. */
const LESS = 0.9;

export function tellFallen(incomes: readonly Record<string, number>[]): void {
  console.log('In gold by week, what brings a tenth less than it once did:');
  for (const name of Object.keys(incomes.at(-1) ?? {})) {
    // Only whole weeks count: of 20 days the first 14 make two weeks, and the last six are left
    // out.
    const weeks = Array.from({ length: Math.floor(incomes.length / WEEK) }, (_, week) =>
      incomes.slice(WEEK * week, WEEK * (week + 1)).reduce((sum, { [name]: brought = 0 }) => sum + brought, 0),
    );
    // The last whole week is held against the best one: after a best of 100, 89 is told of and 90
    // is not. With less than a week of incomes nothing is printed.
    if (weeks.at(-1)! < LESS * Math.max(...weeks)) console.log(`  ${name}: ${weeks.map(Math.round).join(' ')}`);
  }
}

// ---- what nobody has a use for

/** Gold that the rest of something has to be worth before it is told of. */
const MUCH = 1000;

/** Keeps in mind when there was less of something than the day before. */
export class Uses {
  private readonly days = new Map<number, number>();
  private before: Stock = new Map();

  /**
   * Has to be called day by day, since it compares with the stock of the call before. The first
   * call only stores the stock. Something that is gone altogether counts as 0, so falling from 3
   * to nothing is noted too.
   */
  note({ role, day }: Player): void {
    const stock = stockOf(role);
    for (const [id, count] of this.before) if ((stock.get(id) ?? 0) < count) this.days.set(id, day);
    this.before = stock;
  }

  tellRest({ role }: Player): void {
    // Counts only what is spare, whereas the days were noted from the whole stock, worn gear and
    // placed heroes included.
    const rest = [...spareOf(role)].map(([id, count]) => ({ id, count, gold: count * worthOf(id) }));
    const much = rest.filter(({ gold }) => gold > MUCH).sort((one, other) => other.gold - one.gold);
    console.log('What is left, and the last day on which it became less:');
    for (const { id, count } of much) {
      const name = (table('item')[id] ?? table('currency')[id]).name;
      console.log(`  ${name} ${count}: ${this.days.get(id) ?? 'never'}`);
    }
  }
}
