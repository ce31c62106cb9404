import type { Bag, Common, Slices } from '../../../../content/made/messages';
import { LEADER } from '../../../global/team';
import { dataOf, deepCopyObj } from '../../../helpers/data';
import { Config } from '../../../tables/config';
import { DataClass } from '../data_class';

export type Hero = Bag.BagHero;
type Member = Common.Member;

const RED = 5;

/** Which heroes the player has, in the team and in the bag. All answers are copies, free to be changed. */
export abstract class HeroLists extends DataClass {
  // ---- the team

  getGroupData(): Slices['groupData'] {
    return deepCopyObj(kivra.NewStore.getData('groupData'));
  }

  private get team(): Member[] {
    return this.getGroupData().list ?? [];
  }

  /** The player's own character; nothing before the team has arrived. */
  getMyHeroCardData(): Member | undefined {
    const { team } = this;
    return dataOf(team, 'pos', LEADER) ?? team[0];
  }

  getcardByPos(position: number): Member | null {
    return dataOf(this.team, 'pos', position) ?? null;
  }

  getCardByUid(uid: number): Member | null {
    return dataOf(this.team, 'uid', uid) ?? null;
  }

  getUpCardAllHp(): number {
    return this.team.reduce((sum, { maxHP }) => sum + maxHP, 0);
  }

  /** Whether all heroes but the player's own character have that job. */
  isAllCardTypeTrue(job: number): boolean {
    const cards = this.team.map(({ id }) => Config('card')?.[id]);
    return cards.every(card => card?.lead || card?.type === job);
  }

  // ---- the bag

  /** Heroes outside the team, or only those that stand nowhere at all. */
  getCardData(unplaced = false): Hero[] {
    return kivra.DataMgr.getDataInst('Bag').getItemList(1, null, null, unplaced);
  }

  getBagCardByUid(uid: number): Hero | null {
    return deepCopyObj(kivra.NewStore.getData('bagInfo').cardUidData?.[uid]) ?? null;
  }

  getBagCardIdByUid(uid: number): number | null {
    return dataOf(this.getCardData(), 'uid', uid)?.id ?? null;
  }

  /** The hero of that card, in the team or else in the bag. */
  isHaveCardById(cardId: number): Member | Hero | null {
    return dataOf(this.team, 'id', cardId) ?? dataOf(this.getCardData(), 'id', cardId) ?? null;
  }

  getAllRedCard(): Hero[] {
    const heroes = Object.values(kivra.NewStore.getData('bagInfo').cardUidData ?? {});
    return deepCopyObj(heroes.filter(({ id }) => Config('card')?.[id]?.quality === RED));
  }

  // ---- heroes to choose from, the best first

  /** Heroes who may join the team, which takes one of each card. */
  getNoUpCard(): Hero[] {
    const { cardIdUp = {} } = kivra.NewStore.getData('bagInfo');
    const taken = this.team.map(({ id }) => id);
    return bestFirst(this.getCardData(true).filter(({ id }) => !taken.includes(id) && !cardIdUp[id]));
  }

  /** All that are not in the team, unsorted. */
  getNoUpCardById(): Hero[] {
    const taken = this.team.map(({ uid }) => uid);
    return this.getCardData(true).filter(({ uid }) => !taken.includes(uid));
  }

  /** To be used up for another hero; `untrained` spares those that were ever raised. */
  getCardByQuality(quality: number, untrained?: boolean): Hero[] {
    const isWanted = (hero: Hero) => Config('card')?.[hero.id]?.quality === quality;
    return bestFirst(this.getNoUpCardById().filter(hero => isWanted(hero) && (!untrained || isUntrained(hero))));
  }

  getCardById(cardId: number, untrained = false): Hero[] {
    return bestFirst(this.getNoUpCardById().filter(hero => hero.id === cardId && (!untrained || isUntrained(hero))));
  }

  /** Heroes who may join a team of the country war. */
  getNoFightCard(): Hero[] {
    return this.unplacedBut(Object.values(GroupUid).flat());
  }

  /** Heroes who may join the camp. */
  getCampNoUpCard(): Hero[] {
    return this.unplacedBut((kivra.NewStore.getData('MagicData').list ?? []).map(({ uid }) => uid));
  }

  /** Leaves out the cards of these heroes. */
  private unplacedBut(uids: readonly number[]): Hero[] {
    const heroes = this.getCardData().filter(({ uid }) => uids.includes(uid));
    const taken = heroes.map(({ id }) => id);
    return bestFirst(this.getCardData(true).filter(({ id }) => !taken.includes(id)));
  }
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
