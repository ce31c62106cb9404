import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY } from '../../../../content/names';
import { heroFall as rules } from '../../../../content/rules/activities/hero_fall';
import { frameByName, type Node, type RichText, register, type Sprite } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { getDrawCostById } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { progress_bar } from '../../../kit/progress_bar';
import { SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import { Opt } from '../../../newReducers/shared/lists';
import { Config } from '../../../tables/config';
import { draw_view } from '../draws/draw_view';
import type { Hero } from './act_revelry_draw_hero_unit';

const TEXTS = { progress: 1002551, sure: 1002552, free: 1002553, rules: 1002556, tooPoor: 1001074 };
/** Rows of `draw`. */
const [ONE, TEN] = [13, 14];

/** Heroes come down from heaven; the player says for whom he hopes. */
export class act_revelry_draw_unit extends draw_view {
  spHero!: Sprite;
  /** The chosen one is the first. */
  heads!: item_cell[];
  bar!: progress_bar;
  rtSure!: RichText;
  spChest!: Sprite;
  /** A step can be claimed. */
  ndReady!: Node;
  buttons!: draw_buttons;
  override ActId = ACTIVITY.heroFall;
  private chosen = 0;

  override initWidget(): void {
    this.showTime();
    this.followState(() => this.show(), 'MsgDrawHeroInfoRsp', 'MsgDrawHeroRwdRsp', 'UpdateActData');
    this.addStateLister(({ opt, list = [] }) => {
      if (opt === Opt.ADD && list.length) kivra.ViewMgr.showUI('common_gettank_sys', null, 0, { list });
    }, 'MsgUpdateCardBagRsp');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgDrawHeroInfoReq);
  }

  private get state(): Partial<Activity.MsgDrawHeroInfoRsp> {
    return kivra.NewStore.getData('DrawHero');
  }

  private get heroes() {
    return this.rulesOf(rules.hero);
  }

  /** The first step that is not claimed yet, or the last one. */
  private get step(): Activity.KeyStatus | undefined {
    const { rwdStatus = [] } = this.state;
    return rwdStatus.find(({ status }) => status !== TAKEN) ?? rwdStatus[rwdStatus.length - 1];
  }

  private get progress(): { cur: number; max: number } {
    const steps = this.rulesOf(rules.milestone);
    const { key } = this.step ?? {};
    const { goal = 0 } = steps.find(step => step.key === key) ?? steps[0] ?? {};
    return { cur: this.state.times ?? 0, max: goal };
  }

  private show(): void {
    const { bitRwd, count = 0, free } = this.state;
    this.choose(
      Math.max(
        0,
        this.heroes.findIndex(({ id }) => id === bitRwd),
      ),
    );
    this.rtSure.string = count ? i18n(TEXTS.sure, addRtColor(String(count), SHORT)) : '';
    const { cur, max } = this.progress;
    this.bar.setProgress(max ? cur / max : 0, `${i18n(TEXTS.progress)}(${cur}/${max})`);
    const isReady = this.step?.status === READY;
    this.spChest.spriteFrame = frameByName(isReady ? 'chest-ready-gold' : 'chest-gold');
    this.ndReady.active = isReady;
    const price = (id: number) => ({ id: CURRENCY.gold, count: this.priceOf(id) });
    this.buttons.setPrices(free ? i18n(TEXTS.free) : price(ONE), price(TEN));
  }

  /** The chosen hero changes places with the first. */
  private choose(place: number): void {
    this.chosen = place;
    const heroes = this.heroes.map(({ id }) => id);
    if (!heroes.length) return;
    [heroes[0], heroes[place]] = [heroes[place], heroes[0]];
    for (const [index, head] of this.heads.entries()) head.setItem(heroes[index] ? { id: heroes[index] } : undefined);
    this.autoSetSprite(this.spHero, `art/bookfigure/${Config('card')?.[heroes[0]]?.card}`);
  }

  private priceOf(id: number): number {
    return getDrawCostById(id)[0]?.count ?? 0;
  }

  didClickDraw(times: number): void {
    if (isEndAct(this.ActId)) return;
    const id = times === 1 ? ONE : TEN;
    const price = id === ONE && this.state.free ? 0 : this.priceOf(id);
    if (kivra.DataMgr.getDataInst('Bag').getItemCount(CURRENCY.gold) >= price) {
      kivra.Net.request(Proto_MAP.Activity.MsgDrawHeroReq, { id });
    } else kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.tooPoor), oneButton: true });
  }

  onClickAward(): void {
    if (isEndAct(this.ActId)) return;
    const { step, state: info } = this;
    if (step?.status === READY) kivra.Net.request(Proto_MAP.Activity.MsgDrawHeroRwdReq, { pos: step.key });
    else {
      const data = { ...this.progress, info, cfgs: this.rulesOf(rules.milestone) };
      kivra.ViewMgr.showUI('act_revelry_draw_award_pop', null, 0, data);
    }
  }

  onClickSelect(): void {
    const selcall = (idx: number, { id }: Hero) => {
      this.choose(idx);
      kivra.Net.request(Proto_MAP.Activity.MsgUpdateBitRwdReq, { id });
    };
    kivra.ViewMgr.showUI('act_revelry_draw_hero_pop', null, 0, { index: this.chosen, heros: this.heroes, selcall });
  }

  onClickProbabilityUp(): void {
    kivra.ViewMgr.showRule(TEXTS.rules);
  }
}

register(act_revelry_draw_unit);
