/*
 * Lays out hero cards, gear slots and star rows in their various states on one page. The prefab
 * binds them by index, and onLoad then puts each into its state through setHero, setSlot and
 * setStars. Taps on a card come back to didChoose, which onLoad also calls once for a first
 * choice.
 */
import { GEAR, HERO } from '../../../content/names';
import type { RedPoint } from '../../core/component/redpoint';
import { Component, prefab } from '../../engine';
import { Badge } from '../badge';
import { full } from '../full';
import { Panel } from '../panel';
import { GearSlot } from './gear';
import type { gear_slot } from './gear_slot';
import type { CardHero, hero_card } from './hero_card';
import { HeroCard, StarRow } from './heroes';
import type { star_row } from './star_row';

const BADGE = 1;
/**
 * One entry for each card, by index; undefined leaves an empty place. A rank of 0 still shows as
 * "+0", since just a missing rank is left out.
 */
const HEROES: (CardHero | undefined)[] = [
  { id: HERO.ownSpear, name: '白马听风云起时', rank: 12, star: 5, level: 48 },
  { id: HERO.lvBu, rank: 6, star: 4, awaken: 1, level: 46 },
  { id: HERO.sunShangxiang, rank: 0, star: 1, level: 12 },
  { id: HERO.guanYu, rank: 5, star: 10, lv: 80 },
  { id: HERO.simaYi, name: '白马听风', rank: 7, lv: 98 },
  undefined,
];

export class heroes_sheet extends Component {
  cards!: hero_card[];
  slots!: gear_slot[];
  stars!: star_row[];
  badge!: RedPoint;

  override onLoad(): void {
    this.cards.forEach((card, i) => {
      card.setHero(HEROES[i]);
    });
    this.cards[1].setMark('上阵');
    this.didChoose(this.cards[1]);
    // In the order of binding: six high slots, then the two wide ones.
    const [worn, raised, empty, open, locked, chosen, weapon, mount] = this.slots;
    worn.setSlot({ id: GEAR.qilinSword });
    raised.setSlot({ id: GEAR.clothArmour, level: 96 });
    empty.setSlot();
    open.setSlot({ canFill: true });
    locked.setSlot({ locked: '校尉·一' });
    chosen.setSlot({ id: GEAR.bronzeHook });
    chosen.setChosen(true);
    weapon.setSlot({ id: GEAR.twinSwords });
    mount.setSlot({ canFill: true });
    // Four stars lit as star-2 and six unlit. They stand 0.86 * 52 = 44.72 apart, just under the
    // (460 - 52) / 9 = 45.33 that the width allows.
    this.stars[0].setStars(4, 1, 10);
    this.stars[1].setStars(3);
    this.stars[2].setStars(5, 5);
  }

  override start(): void {
    this.badge.rpKey = BADGE;
    this.badge.setRPData(BADGE, true);
  }

  /**
   * Goes through all cards, so that the earlier choice loses its halo. An empty card can be chosen
   * too, as its tap is passed on without asking for a hero.
   */
  didChoose(chosen: hero_card): void {
    for (const card of this.cards) card.setChosen(card === chosen);
  }
}

export const title = '武将';

export default prefab(heroes_sheet, ui => (
  <node {...full}>
    {[0, 1, 2, 3, 4, 5].map(i => (
      <HeroCard bind={ui.cards[i]} click={ui.didChoose} left={8 + i * 118} top={20}>
        {i === 1 && <Badge id={0} bind={ui.badge} />}
      </HeroCard>
    ))}
    {['武器', '头盔', '铠甲', '战靴', '饰品', '锦囊'].map((text, i) => (
      <GearSlot bind={ui.slots[i]} kind={[1, 2, 3, 4, 5, 8][i]} text={text} left={18 + i * 117} top={240} />
    ))}
    <GearSlot bind={ui.slots[6]} kind={7} text="神兵" shape="wide" left={120} top={356} />
    <GearSlot bind={ui.slots[7]} kind={6} text="坐骑" shape="wide" left={366} top={356} />
    <Panel heading="星级" height={260} top={460}>
      <StarRow bind={ui.stars[0]} size={52} width={460} top={70} centerX={0} />
      <StarRow bind={ui.stars[1]} top={150} x={-160} />
      <StarRow bind={ui.stars[2]} top={150} x={160} />
    </Panel>
  </node>
));
