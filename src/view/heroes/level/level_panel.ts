import { VIEW } from '../../../../content/names';
import { attributesOf, UNTRAINED, WHOLE } from '../../../../content/rules/attributes';
import { VexaButton } from '../../../core/buttons/vexa_button';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type TouchEvent } from '../../../engine';
import { LEADER } from '../../../global/team';
import { tell } from '../../../helpers/tell';
import { attributeTexts } from '../../../helpers/things/attributes';
import { monthCardBonus } from '../../../helpers/things/items';
import { getItemDataAtStr, thingText } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { progress_bar } from '../../../kit/progress_bar';
import { pulse } from '../../../kit/pulse';
import type { cost_line } from '../../../kit/things/cost_line';
import { Config } from '../../../tables/config';
import { type HeroRecord, levelOf } from '../detail/hero_record';

/** Of the team or of the bag. */
export type Trainee = HeroRecord & { uid: number };

const TEXT = { short: 1001001, full: 1001062, tooPoor: 1001065, leader: 1001071 };
const EXPERIENCE = 2;
/** Seconds between two tries. */
const REST = 0.5;
/** What a level raises, in the order in which it is told. */
const GAINS = [2, 1, 5, 6];

const bag = () => kivra.DataMgr.getDataInst('Bag');

/** The way to a hero's next level: its chance, its price and what it brings. */
export class level_panel extends BaseComponent {
  rate!: progress_bar;
  lbLoss!: Label;
  lbGains!: Label;
  cost!: cost_line;
  lbPills!: Label;
  /** All that is gone at the highest level. */
  ndSteps!: Node;
  /** Says so there. */
  ndTop!: Node;
  ndUse!: Node;
  ndLevelUp!: Node;
  /** Told of each hero for whom a level is asked. */
  asked: ((hero: Trainee) => void) | undefined;
  private hero: Trainee | undefined;
  /** The finger on the button, and what was in front when it came. */
  private held: { press: TouchEvent; front: Node | undefined } | undefined;
  private rest = 0;
  private shownRate = -1;

  override onLoad(): void {
    this.ndUse.on('click', () => this.didUseItem(), this);
    this.ndLevelUp.getComponent(VexaButton)?.setBtnCallfunc(event => this.hold(event));
    this.followBag(() => this.show());
  }

  setHero(hero: Trainee | undefined): void {
    this.hero = hero;
    this.show();
  }

  private show(): void {
    const { hero, step } = this;
    this.ndSteps.active = !!hero && !!Config('cardlevel')?.[levelOf(hero) + 1];
    this.ndTop.active = !!hero && !this.ndSteps.active;
    if (!hero || !step) return;
    this.lbLoss.string = percent(step.failloss ?? 0);
    this.lbPills.string = `使用${thingText({ id: this.pill[0], count: bag().getItemCount(this.pill[0]) })}`;
    this.cost.setCosts([{ id: EXPERIENCE, count: this.price }]);
    this.lbGains.string = gainsOf(hero);
    pulse(this.ndLevelUp.children[0], this.isRich && !this.isAhead);
  }

  // ---- what the next level takes

  private get step() {
    return this.hero && Config('cardlevel')?.[levelOf(this.hero)];
  }

  /** The item that makes it surer, and by how much. */
  private get pill(): readonly [id: number, rate: number] {
    return this.step?.rateupcost ?? [0, 0];
  }

  private get price(): number {
    const quality = Config('card')?.[this.hero?.id ?? 0]?.quality ?? 1;
    return Number(getItemDataAtStr(this.step?.cost?.[quality - 1], false)[0]?.count ?? 0);
  }

  private get isRich(): boolean {
    return bag().getItemCount(EXPERIENCE) >= this.price;
  }

  /** Nobody overtakes the player's own hero. */
  private get isAhead(): boolean {
    const { hero } = this;
    const own = kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0;
    return !!hero && hero.pos !== LEADER && levelOf(hero) >= own;
  }

  private get chance(): number {
    return (this.hero?.levelUpRate ?? 0) + monthCardBonus('lv');
  }

  override update(dt: number): void {
    super.update(dt);
    this.rest = Math.max(0, this.rest - dt);
    const rate = Math.min(WHOLE, this.chance);
    if (rate === this.shownRate) return;
    this.shownRate = rate;
    this.rate.setProgress(rate / WHOLE, percent(rate));
  }

  // ---- buttons

  /** A finger that stays down goes on from level to level, until that is refused or something opens over it. */
  private hold(press: TouchEvent): void {
    if (press.type !== 'touch-start') return;
    const front = kivra.ViewMgr.topUI();
    const isFirst = press !== this.held?.press;
    if (isFirst) this.held = { press, front };
    if (isFirst || (front === this.held?.front && this.isRich && !this.isAhead)) this.didClickLevelUp();
  }

  didClickLevelUp(): void {
    const { hero } = this;
    if (!hero || this.rest > 0) return;
    this.rest = REST;
    if (!this.isRich) tell(TEXT.tooPoor, this.pillName);
    else if (this.isAhead) tell(TEXT.leader);
    else {
      this.asked?.(hero);
      kivra.Net.request(Proto_MAP.Card.MsgStrengCardLvReq, { uid: hero.uid });
    }
  }

  didUseItem(): void {
    const { hero, chance } = this;
    const [id, rate] = this.pill;
    const owned = bag().getItemCount(id);
    if (!hero) return;
    if (chance >= WHOLE) tell(TEXT.full);
    else if (owned <= 0) tell(TEXT.short, this.pillName);
    else if (!this.isRich) tell(TEXT.tooPoor);
    else {
      const max = Math.min(Math.ceil((WHOLE - chance) / rate), owned);
      const sureClick = (count: number) => bag().useBagItemById(id, null, count, hero.uid);
      openDesignatedUI(VIEW.howMany, { id, min: 1, max, num: max, sureClick });
    }
  }

  private get pillName(): string {
    return Config('item')?.[this.pill[0]]?.name ?? '';
  }
}

/** Without zeros at the end. */
const percent = (share: number) => `${share / 100}%`;

/** The server reckons with all that makes the team stronger; who is outside has only what is his own. */
function gainsOf(hero: Trainee): string {
  const { nextLevel = ownGains(hero) } = hero;
  return GAINS.map((id, place) => Object.values(attributeTexts([id, nextLevel[place]])).join('')).join('  ');
}

function ownGains(hero: Trainee): number[] {
  const card = Config('card')?.[hero.id] ?? {};
  const at = (lv: number) => attributesOf(card, { ...UNTRAINED, ...hero, lv });
  const level = levelOf(hero);
  const [now, next] = [at(level), at(level + 1)];
  return GAINS.map(id => Math.round((next[id] ?? 0) - (now[id] ?? 0)));
}

register(level_panel);
