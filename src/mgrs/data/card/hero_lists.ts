import type { Bag, Common, Slices } from '../../../../content/made/messages';
import { LEADER } from '../../../global/team';
import { dataOf, deepCopyObj } from '../../../helpers/data';
import { Config } from '../../../tables/config';

/** Which heroes the player has, in the team and in the bag. All answers are copies, free to be changed. */

export type Hero = Bag.BagHero;
type Member = Common.Member;

const RED = 5;

// ---- the team

export const getGroupData = (): Slices['groupData'] => deepCopyObj(kivra.NewStore.getData('groupData'));

const team = (): Member[] => getGroupData().list ?? [];

/** The player's own character; nothing before the team has arrived. */
export function getMyHeroCardData(): Member | undefined {
  const members = team();
  return dataOf(members, 'pos', LEADER) ?? members[0];
}

export const getcardByPos = (position: number): Member | null => dataOf(team(), 'pos', position) ?? null;

export const getCardByUid = (uid: number): Member | null => dataOf(team(), 'uid', uid) ?? null;

export const getUpCardAllHp = (): number => team().reduce((sum, { maxHP }) => sum + maxHP, 0);

/** Whether all heroes but the player's own character have that job. */
export function isAllCardTypeTrue(job: number): boolean {
  const cards = team().map(({ id }) => Config('card')?.[id]);
  return cards.every(card => card?.lead || card?.type === job);
}

// ---- the bag

/** Heroes outside the team, or only those that stand nowhere at all. */
export const getCardData = (unplaced = false): Hero[] =>
  kivra.DataMgr.getDataInst('Bag').getItemList(1, null, null, unplaced);

export const getBagCardByUid = (uid: number): Hero | null =>
  deepCopyObj(kivra.NewStore.getData('bagInfo').cardUidData?.[uid]) ?? null;

export const getBagCardIdByUid = (uid: number): number | null => dataOf(getCardData(), 'uid', uid)?.id ?? null;

/** The hero of that card, in the team or else in the bag. */
export const isHaveCardById = (cardId: number): Member | Hero | null =>
  dataOf(team(), 'id', cardId) ?? dataOf(getCardData(), 'id', cardId) ?? null;

export function getAllRedCard(): Hero[] {
  const heroes = Object.values(kivra.NewStore.getData('bagInfo').cardUidData ?? {});
  return deepCopyObj(heroes.filter(({ id }) => Config('card')?.[id]?.quality === RED));
}

// ---- heroes to choose from, the best first

/** Heroes who may join the team, which takes one of each card. */
export function getNoUpCard(): Hero[] {
  const { cardIdUp = {} } = kivra.NewStore.getData('bagInfo');
  const taken = team().map(({ id }) => id);
  return bestFirst(getCardData(true).filter(({ id }) => !taken.includes(id) && !cardIdUp[id]));
}

/** All that are not in the team, unsorted. */
export function getNoUpCardById(): Hero[] {
  const taken = team().map(({ uid }) => uid);
  return getCardData(true).filter(({ uid }) => !taken.includes(uid));
}

/** To be used up for another hero; `untrained` spares those that were ever raised. */
export function getCardByQuality(quality: number, untrained?: boolean): Hero[] {
  const isWanted = (hero: Hero) => Config('card')?.[hero.id]?.quality === quality;
  return bestFirst(getNoUpCardById().filter(hero => isWanted(hero) && (!untrained || isUntrained(hero))));
}

export const getCardById = (cardId: number, untrained = false): Hero[] =>
  bestFirst(getNoUpCardById().filter(hero => hero.id === cardId && (!untrained || isUntrained(hero))));

/** Heroes who may join a team of the country war. */
export const getNoFightCard = (): Hero[] => unplacedBut(Object.values(GroupUid).flat());

/** Heroes who may join the camp. */
export const getCampNoUpCard = (): Hero[] =>
  unplacedBut((kivra.NewStore.getData('MagicData').list ?? []).map(({ uid }) => uid));

/** Leaves out the cards of these heroes, wherever they stand. */
function unplacedBut(uids: readonly number[]): Hero[] {
  const heroes = [...getCardData(), ...team()].filter(({ uid }) => uids.includes(uid));
  const taken = heroes.map(({ id }) => id);
  return bestFirst(getCardData(true).filter(({ id }) => !taken.includes(id)));
}

const isUntrained = ({ lv, star, rank }: Hero) => lv === 1 && !star && !rank;

function bestFirst(heroes: Hero[]): Hero[] {
  return heroes.sort((a, b) => qualityOf(b) - qualityOf(a) || a.id - b.id);
}

function qualityOf({ id }: Hero): number {
  const card = Config('card')?.[id];
  if (!card) console.error('card表没有这个id', id);
  return card?.quality ?? 0;
}
