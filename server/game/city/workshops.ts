/*
 * Runs the forge and the school: the master studies for experience, papers are learned, and things
 * are made from them and collected. Each role keeps one state for each workshop. Studies and
 * crafts only store the second at which they end; `keepUp` turns what is over into experience or
 * an outcome. Handlers that depend on this call it before they look at the state, and
 * `followClock` has it called for what ends by itself. An outcome has to be collected before the
 * next craft can start.
 */
import type { Common, MainCity as Messages } from '../../../content/made/messages';
import { BUTTON, CURRENCY } from '../../../content/names';
import { WHOLE } from '../../../content/rules/attributes';
import { MINUTE } from '../../../content/rules/time';
import { craftMinutes, STUDIES } from '../../../content/rules/workshops';
import type { PaperRow } from '../../../content/tables/city/city.rows';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { tellInTime } from '../arrival';
import { effect, place } from '../goods/effects';
import { multiplied, readRewards, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { ownHero } from '../heroes/team';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { type Outcome, school, stove, type Workshop } from './workshop_kinds';

gives(BUTTON.forge, 'paper.reward');
gives(BUTTON.school, 'studentpaper.reward');

/**
 * Stands in the state for a batch in which every try failed.
 */
const FAILED = [1];
/**
 * One object shared by all roles and both workshops, so an outcome must be replaced as a whole and
 * not changed in place.
 */
const NOTHING: Outcome = { paper: 0, made: 0, tries: 0 };

/** A time of 0, or no tries, say that there is nothing. */
interface Works {
  lv: number;
  /**
   * Grows over all studies and is not used up by a new level. Nothing can be made while it is 0.
   */
  exp: number;
  study: Messages.Study;
  /** Quality of the worker at each place. */
  places: number[];
  /**
   * Known for good, and good for as many pieces at a time as the workshop allows.
   */
  papers: number[];
  /** Forgotten once something was made by them. */
  rarePapers: number[];
  /**
   * `quality` is that of the place in use, `count` the number of tries ordered, `expired` the
   * second at which it ends.
   */
  craft: { quality: number; paper: number; count: number; expired: number };
  /** Waits to be collected. */
  outcome: Outcome;
}

const begin = ({ firstPaper }: Workshop): Works => ({
  lv: 1,
  exp: 0,
  study: { type: 0, expired: 0 },
  places: [],
  papers: [firstPaper],
  rarePapers: [],
  craft: { quality: 0, paper: 0, count: 0, expired: 0 },
  outcome: NOTHING,
});

const workshops = part('workshops', () => ({ stove: begin(stove), school: begin(school) }));
const worksOf = (role: Role, { name }: Workshop) => workshops(role)[name];

/**
 * The cast hides that an unknown id finds no row. Callers pass ids from the role's known papers,
 * its running craft or its outcome.
 */
const paperRow = ({ papers }: Workshop, id: number) =>
  Object.values(table(papers)).find(row => row.id === id) as Required<PaperRow>;

/**
 * Returning `never` lets it stand inside expressions, as after `??`.
 */
const refuse = (): never => {
  throw new Refusal();
};

// ---- what the client asks for as it comes

const workersOf = ({ places, craft }: Works): Messages.Worker[] =>
  places.map(quality => {
    // At most one place shows the work, since no quality occurs twice among the places. An idle
    // craft has quality 0.
    const { paper, expired } = craft.quality === quality ? craft : { paper: 0, expired: 0 };
    return { quality, itemId: paper, paperId: paper, expired };
  });

function tellPapers(player: Player, workshop: Workshop): void {
  const { papers, rarePapers } = worksOf(player.role, workshop);
  player.send(workshop.tells.papers, { paper: [...papers, ...rarePapers] });
}

function answerState(workshop: Workshop): void {
  const { asks } = workshop;
  answer(asks.papers, player => tellPapers(player, workshop));
  answer(asks.state, player => {
    // Without this, work that is already over would still be shown as running.
    keepUp(player, workshop);
    const works = worksOf(player.role, workshop);
    const { lv, exp, study, outcome } = works;
    // Three cases: something was made, all tries failed, or there is nothing to collect. For seven
    // of ten copies the school tells [2, paper, 7, 10]; a miss at the forge tells [1].
    const result = outcome.made ? workshop.successOf(outcome) : outcome.tries ? FAILED : [];
    workshop.tellState(player, {
      lv,
      exp,
      worker: workersOf(works),
      compose: result,
      study: study.expired ? [study] : [],
    });
  });
}

// ---- the master studies

function answerStudies(workshop: Workshop): void {
  const { button, asks, tells } = workshop;
  // Refuses a type without a row, 0 included, which stands for a request that names none.
  const studyRow = (type: number) => table(workshop.studies)[type] ?? refuse();

  answer(
    asks.study,
    whileOpen(button, (player, { type = 0 }) => {
      keepUp(player, workshop);
      const works = worksOf(player.role, workshop);
      // One study at a time, and none once the master has reached the last level in the table.
      if (works.study.expired || !masterRow(workshop, works.lv + 1)) refuse();
      trade(player, { take: [{ id: CURRENCY.coin, count: studyRow(type).cost! }] });
      // Types count from 1, the list from 0. The row for this type was already found while paying.
      works.study = { type, expired: player.realm.clock.seconds() + STUDIES[type - 1].minutes * MINUTE };
      player.send(tells.study, { study: [works.study] });
    }),
  );

  answer(asks.endStudy, player => {
    // A study that is over by now ends here for free, and the request is then refused instead of
    // charging gold.
    keepUp(player, workshop);
    const { study } = worksOf(player.role, workshop);
    if (!study.expired) refuse();
    trade(player, { take: [{ id: CURRENCY.gold, count: studyRow(study.type).quickcost! }] });
    // Ending now counts as over, so the second `keepUp` grants the experience in the same way as
    // when time runs out.
    study.expired = player.realm.clock.seconds();
    keepUp(player, workshop);
  });
}

// ---- something is made

function answerCrafts(workshop: Workshop): void {
  const { button, asks, tells, most } = workshop;
  answer(
    asks.craft,
    whileOpen(button, (player, request: Partial<Messages.MsgSTComposePaperReq>) => {
      // A request without a count means a single try.
      const { paperId: paper = 0, quality = 0, count = 1 } = request;
      keepUp(player, workshop);
      // Has to come after `keepUp`, which replaces the craft and outcome objects: older references
      // would no longer belong to the state.
      const { exp, places, papers, rarePapers, craft, outcome } = worksOf(player.role, workshop);
      // An outcome still waiting blocks new work, because the next one would overwrite it.
      const isReady = exp > 0 && places.includes(quality) && !craft.expired && !outcome.tries;
      const isRare = rarePapers.includes(paper);
      const knows = isRare || papers.includes(paper);
      // A rare paper allows one try at a time, even at the school and even if the same paper is
      // also known for good.
      if (!isReady || !knows || count < 1 || count > (isRare ? 1 : most)) refuse();
      const row = paperRow(workshop, paper);
      const pieces = row.equipitem?.map(([id, each]): Common.Reward => ({ id, count: each })) ?? [];
      const materials = [...readRewards(row.consumes), ...pieces];
      // Materials are paid for every try in advance, whether it succeeds or not.
      trade(player, { take: multiplied(materials, count) });
      const expired = player.realm.clock.seconds() + craftMinutes(row.quality) * MINUTE;
      // Writes into the stored object itself, so this alone starts the work.
      Object.assign(craft, { quality, paper, count, expired });
      player.send(tells.craft, { quality, paperId: paper, expired });
    }),
  );

  answer(asks.endCraft, player => {
    keepUp(player, workshop);
    const { craft } = worksOf(player.role, workshop);
    if (!craft.expired) refuse();
    // The price is for the whole batch, whatever its count.
    trade(player, { take: [{ id: CURRENCY.gold, count: paperRow(workshop, craft.paper).quickcost }] });
    craft.expired = player.realm.clock.seconds();
    keepUp(player, workshop);
  });

  answer(asks.collect, player => {
    const works = worksOf(player.role, workshop);
    const { paper, made, tries } = works.outcome;
    if (!tries) refuse();
    // Emptied before anything is given, and for failures too, so that the same outcome cannot be
    // collected twice and the workshop is free again.
    works.outcome = NOTHING;
    player.send(tells.collected, {});
    if (!made) return;
    const things = multiplied(readRewards(paperRow(workshop, paper).reward), made);
    trade(player, { give: things });
    showGains(player, things);
  });
}

// ---- what its items do

function useItems(workshop: Workshop): void {
  const { tells, effects } = workshop;
  // Makes the handler for one of the two lists. All checks come before the item is taken, so a
  // refused paper stays in the bag.
  const learn = (kind: 'papers' | 'rarePapers') => (player: Player, item: Common.Reward) => {
    const { [kind]: known } = worksOf(player.role, workshop);
    if (item.count !== 1 || known.includes(item.id) || !understands(player, item.id)) refuse();
    trade(player, { take: [item] });
    known.push(item.id);
    tellPapers(player, workshop);
  };
  const understands = ({ role }: Player, id: number) => {
    const { effectcondition = 0, effecttype } = table('item')[id];
    // The school's rare papers ask for the level of the player's own hero, all others for that of
    // the workshop.
    const level = effecttype === 'STUSEPAPER' ? ownHero(role).lv : worksOf(role, workshop).lv;
    return level >= effectcondition;
  };
  effect(effects.paper, learn('papers'));
  effect(effects.rarePaper, learn('rarePapers'));

  place(effects.place, (player, id) => {
    const works = worksOf(player.role, workshop);
    const { quality = 1 } = table('item')[id];
    // A second place of the same quality adds nothing. This keeps the qualities distinct, on which
    // `workersOf` relies.
    if (works.places.includes(quality)) return;
    works.places.push(quality);
    player.send(tells.places, { list: workersOf(works) });
  });
}

// ---- what ends by itself

function followClock(workshop: Workshop): void {
  tellInTime(
    ({ role, realm }) => {
      const { study, craft } = worksOf(role, workshop);
      // The latest end already reached, or 0 if there is none. At second 1000, with a study ending
      // at 900 and a craft at 1200, it is 900. The 0 in the list passes the filter, so the maximum
      // has something to choose from.
      return Math.max(...[0, study.expired, craft.expired].filter(end => end <= realm.clock.seconds()));
    },
    player => keepUp(player, workshop),
  );
}

/**
 * Undefined beyond the last level, which is how callers notice the end of the table.
 */
const masterRow = ({ masters }: Workshop, level: number) =>
  Object.values(table(masters)).find(row => row.level === level);

/** Ends what is done by now. */
function keepUp(player: Player, workshop: Workshop): void {
  const { role, realm } = player;
  const works = worksOf(role, workshop);
  // An end of 0 means that nothing is running, so it must not count as past.
  const isOver = (end: number) => end > 0 && end <= realm.clock.seconds();
  if (isOver(works.study.expired)) {
    works.exp += STUDIES[works.study.type - 1].experience;
    works.study = { type: 0, expired: 0 };
    // One study can bring several levels, as experience is compared with each level's limit in
    // turn. It stops where no higher level exists, even if experience goes on growing.
    while (works.exp >= masterRow(workshop, works.lv)!.highexp! && masterRow(workshop, works.lv + 1)) works.lv++;
    workshop.tellMaster(player, works.lv, works.exp);
  }
  if (isOver(works.craft.expired)) {
    // The tries read the craft, so they have to be made before it is emptied on the next line.
    works.outcome = tryAll(player, workshop);
    works.craft = { quality: 0, paper: 0, count: 0, expired: 0 };
    workshop.tellOutcome(player, works.outcome);
  }
}

function tryAll({ role, realm }: Player, workshop: Workshop): Outcome {
  const works = worksOf(role, workshop);
  const { paper, quality, count: tries } = works.craft;
  // The chance depends on both the quality of the place and that of the paper.
  const row = Object.values(table(workshop.chances)).find(
    each => each.quality === quality && each.paperquality === paperRow(workshop, paper).quality,
  );
  // One die for each try, scaled to `WHOLE`. With a chance of half of `WHOLE`, the dice 0.2, 0.7
  // and 0.49 make two pieces.
  const made = Array.from({ length: tries }, realm.random).filter(die => die * WHOLE < row!.success!).length;
  // A single success uses up the rare paper; after a failure it stays known and can be tried
  // again.
  if (made) works.rarePapers = works.rarePapers.filter(id => id !== paper);
  return { paper, made, tries };
}

// Importing the module is enough to register everything for both workshops.
for (const workshop of [stove, school]) {
  answerState(workshop);
  answerStudies(workshop);
  answerCrafts(workshop);
  useItems(workshop);
  followClock(workshop);
}
