import type { Common } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { seen } from '../../world/people/seen';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { place } from '../goods/effects';
import { tellAttributes } from '../goods/gains';
import { strengthen } from '../heroes/strength';
import { tellTeam } from '../heroes/team';
import { campaign } from '../main/progress';
import { afterCommands } from '../obey';
import { isFunctionOpen, opensAt } from '../openings';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

declare module '../../world/people/person' {
  interface Person {
    /** title row, 0 for none. */
    readonly title: number;
    /** wardrobe row, 0 for none. */
    readonly outfit: number;
  }
}

/** Hangs in the wardrobe from the beginning; the others come from events. */
const FIRST_OUTFIT = 1;

const appearance = part('appearance', () => ({ titles: [] as Common.Worn[], outfits: [] as Common.Worn[] }));

const wornOf = (list: readonly Common.Worn[]) => list.find(({ dressed }) => dressed)?.id ?? 0;
const titleOf = (role: Role) => wornOf(appearance(role).titles);
const outfitOf = (role: Role) => wornOf(appearance(role).outfits);

const titlesFor = (stage: number) =>
  Object.values(table('title')).flatMap(each => (each.stage && each.stage <= stage ? each.id : []));

/** Two of three of the world's people wear the best title that they have. */
seen('title', titleOf, ({ number, passLv }) => (number % 3 && titlesFor(passLv).at(-1)) || 0);

/** Every other one of them wears an outfit; who lives faster than others has more to choose from. */
seen('outfit', outfitOf, ({ number, passLv, life }) => {
  if (passLv < opensAt(BUTTON.wardrobe) || number % 2) return 0;
  return life.pace > 1 ? 1 + (number % Object.keys(table('wardrobe')).length) : FIRST_OUTFIT;
});

/** Whatever a role has makes its heroes stronger, worn or not. */
strengthen(role => {
  const { titles, outfits } = appearance(role);
  const gains = (name: 'title' | 'wardrobe', list: readonly Common.Worn[]) =>
    list.flatMap(({ id }) => table(name)[id]?.attr ?? []);
  return [...gains('title', titles), ...gains('wardrobe', outfits)];
});

// ---- what a role gets

/** Gives the titles that the campaign has earned, and the first outfit. */
function earn(player: Player): Record<'titles' | 'outfits', Common.Worn[]> {
  const { role } = player;
  const { titles, outfits } = appearance(role);
  const earned = titlesFor(campaign(role).passLv);
  const first = isFunctionOpen(player, BUTTON.wardrobe) ? [FIRST_OUTFIT] : [];
  return { titles: add(titles, earned), outfits: add(outfits, first) };
}

function add(list: Common.Worn[], ids: readonly number[]): Common.Worn[] {
  const fresh = ids.filter(id => !list.some(each => each.id === id));
  const things = fresh.map(id => ({ id, acitived: true, dressed: false }));
  list.push(...things);
  return things;
}

/** The campaign has come further: the player hears what that has earned. */
export function tellEarned(player: Player): void {
  const { titles, outfits } = earn(player);
  if (titles.length) tellTitles(player, titles);
  for (const wardrobe of outfits) player.send(proto.Wardrobe.MsgWardrobeUpdate, { wardrobe });
  if (titles.length + outfits.length) tellTeam(player);
}
afterCommands(tellEarned);

export const hasOutfit = (role: Role, id: number): boolean => appearance(role).outfits.some(each => each.id === id);

place('OUTFIT', (player, item) => {
  const [id] = table('item')[item].effectvalue!;
  const [wardrobe] = add(appearance(player.role).outfits, [id]);
  if (!wardrobe) return;
  player.send(proto.Wardrobe.MsgWardrobeUpdate, { wardrobe });
  tellTeam(player);
});

function tellTitles(player: Player, titles: readonly Common.Worn[]): void {
  player.send(proto.Title.MsgTitleUpdate, { list: titles.map(title => ({ opt: Opt.Replace, title })) });
}

answer(proto.Title.MsgTitleReq, player => {
  player.send(proto.Title.MsgTitleRsp, { titlelist: appearance(player.role).titles });
});

greet(player => {
  earn(player);
  player.send(proto.Wardrobe.MsgWardrobeRsp, { wardrobeList: appearance(player.role).outfits });
});

// ---- what it wears

/** Puts on what is not worn, in place of what is, or takes it off. Gives what has changed, the chosen thing last. */
function dress(list: readonly Common.Worn[], id = 0): Common.Worn[] {
  const chosen = list.find(each => each.id === id);
  if (!chosen) throw new Refusal(ErrorId.Missing);
  const former = list.filter(each => each.dressed && each !== chosen);
  for (const each of former) each.dressed = false;
  chosen.dressed = !chosen.dressed;
  return [...former, chosen];
}

answer(proto.Title.MsgTitleDress, (player, { id }) => {
  tellTitles(player, dress(appearance(player.role).titles, id));
  tellAttributes(player, { title: titleOf(player.role) });
});

answer(proto.Wardrobe.MsgWardrobeDressReq, (player, { id }) => {
  for (const wardrobe of dress(appearance(player.role).outfits, id))
    player.send(proto.Wardrobe.MsgWardrobeUpdate, { wardrobe });
});
