import type { Activity, Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { boardGame as rules } from '../../../../content/rules/activities/board_game';
import {
  call,
  frameByName,
  type Label,
  moveTo,
  type Node,
  type Point,
  type Prefab,
  register,
  type Sprite,
  sequence,
} from '../../../engine';
import { Act } from '../../../entities/acts';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { READY } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { figureOf } from '../../../helpers/things/figures';
import { openItemView } from '../../../helpers/things/items';
import { isEndAct } from '../../../helpers/ways/gates';
import type { check_box } from '../../../kit/controls/check_box';
import type { progress_bar } from '../../../kit/progress_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { draw_view, prizeIn, showPrizes } from '../draws/draw_view';
import type { rocking_chest } from '../draws/rocking_chest';
import type { monthmid_roll_unit } from './monthmid_roll_unit';

const TEXTS = { ready: 1002500, laps: 1002129, tooFew: 1002731, steps: 1002732, walking: 1002737, rules: 1002755 };
/** The effect of a die that is thrown. */
const THROWN = 50_007;
const FACES = 6;
/** Seconds for a step, and how much quicker each button makes it. */
const STEP = 0.3;
const PACES = [1, 3, 10];
/** He covers all cells; of these the lower ones cover the upper. */
const FRONT = 1000;

/** A board around two sages at their game: dice lead the player's hero over its cells, lap after lap. */
export class monthmid_roll_sys extends draw_view {
  ndBoard!: Node;
  pfbCell!: Prefab<monthmid_roll_unit>;
  ndHero!: Node;
  figure!: entity_static_player;
  bar!: progress_bar;
  /** Holds the rewards for laps. */
  chest!: rocking_chest;
  lbChest!: Label;
  ndThrown!: Node;
  spDie!: Sprite;
  lbDice!: Label;
  prices!: price_tag[];
  skip!: check_box;
  /** Lies over the page while the hero is on his way. */
  ndMask!: Node;
  override ActId = ACTIVITY.boardGame;
  /** The hero does, on the upper row. */
  readonly risesOverTabs = true;
  /** Where he stands on each cell. */
  private places: Point[] = [];
  private pace = PACES[0];

  override initWidget(): void {
    this.showTime();
    this.skip.isOn = globalThis.SkipRollAnim;
    this.followBag(() => this.showDice());
    this.followState(() => this.showState(), 'MsgFujiaWordInfoRsp');
    this.followState(() => this.showBoard(), 'UpdateActData');
    this.addStateLister(state => this.showThrow(state), 'MsgUpdataFujiaRsp');
    const { id } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    this.figure.setRoleImage(figureOf(id) ?? 0, null, true, Act.stand);
    this.showBoard();
  }

  private get state(): Partial<Slices['Fujia']> {
    return kivra.NewStore.getData('Fujia');
  }

  private get isWalking(): boolean {
    return this.ndMask.active;
  }

  // ---- the board

  private showBoard(): void {
    const cells = this.rulesOf(rules.cell);
    this.ndHero.active = cells.length > 0;
    if (cells.length && !this.places.length) {
      for (const row of Object.values(Config('diceturntable') ?? {})) {
        const rule = cells.find(({ cell }) => cell === row.id);
        const [x, y] = row.position;
        const cell = this.pfbCell.instantiate();
        cell.setPosition(x, y);
        cell.zIndex = FRONT - y;
        this.ndBoard.addChild(cell);
        cell.getComponent(this.pfbCell.script)?.setData(rule && prizeIn(rule), row);
        this.places.push({ x, y });
      }
      this.ndHero.zIndex = FRONT;
    }
    this.showDice();
    this.showState();
  }

  private showDice(): void {
    const costs = this.rulesOf(rules.dice);
    for (const [place, price] of this.prices.entries()) price.setPrice(costs[place]);
    const id = costs.at(-1)?.id ?? 0;
    const name = Config('item')?.[id]?.name ?? '';
    this.lbDice.string = `${name}：${kivra.DataMgr.getDataInst('Bag').getItemCount(id)}`;
  }

  /** Where the hero is, and what he has reached: on his way he shows it himself. */
  private showState(): void {
    if (this.isWalking) return;
    const { pos = 1, circle = 0, totalCircle } = this.state;
    this.showLaps(circle);
    const isReady = !!totalCircle?.some(({ status }) => status === READY);
    this.chest.setReady(isReady);
    this.lbChest.string = i18n(isReady ? TEXTS.ready : TEXTS.laps);
    const place = this.places[pos - 1];
    if (!place) return;
    this.ndHero.setPosition(place.x, place.y);
    this.face(pos);
  }

  private showLaps(laps: number): void {
    this.bar.setCount(laps, this.ruleOf(rules.most).laps ?? 0);
  }

  private next(pos: number): number {
    return (pos % this.places.length) + 1;
  }

  /** Towards the cell after this one. */
  private face(pos: number): void {
    const isRight = this.places[this.next(pos) - 1].x > this.places[pos - 1].x;
    this.ndHero.scaleX = isRight ? 1 : -1;
  }

  // ---- a throw

  didClickThrow(choice: number): void {
    if (isEndAct(this.ActId)) return;
    const { id = 0, count = 0 } = this.rulesOf(rules.dice)[choice - 1] ?? {};
    if (kivra.DataMgr.getDataInst('Bag').getItemCount(id) < count) {
      tell(TEXTS.tooFew);
      return;
    }
    this.pace = PACES[choice - 1];
    kivra.Net.request(Proto_MAP.Activity.MsgDiceDiceRwdReq, { num: choice });
  }

  didClickOne(): void {
    this.didClickThrow(1);
  }
  didClickThree(): void {
    this.didClickThrow(2);
  }
  didClickTen(): void {
    this.didClickThrow(3);
  }

  private showThrow({ stepsNum = 0, pos = 1, circle = 0 }: Activity.MsgUpdataFujiaRsp): void {
    if (!stepsNum || !this.places.length) {
      this.showState();
      return;
    }
    this.ndMask.active = true;
    const landed = () => {
      // the die goes with the page as well
      if (!this.isValid) return;
      const face = stepsNum <= FACES ? stepsNum : Math.ceil((FACES - 1) * Math.random());
      this.spDie.spriteFrame = frameByName(`die-${face}`);
      this.spDie.node.active = true;
      tell(TEXTS.steps, stepsNum);
      if (globalThis.SkipRollAnim) this.arrive();
      else this.walk(stepsNum, pos, circle);
    };
    this.ndThrown.addChild(kivra.ResMgr.createAnimById(THROWN, 1, landed));
  }

  /** So many steps, which end on that cell and in that lap. */
  private walk(steps: number, end: number, lap: number): void {
    const count = this.places.length;
    let [pos, laps] = [end, lap];
    for (let back = 0; back < steps; back++) {
      if (pos === 1) laps--;
      pos = pos === 1 ? count : pos - 1;
    }
    this.showLaps(laps);
    this.figure.play(Act.walk);
    const step = (left: number): void => {
      if (!left) {
        this.figure.play();
        this.arrive();
        return;
      }
      this.face(pos);
      pos = this.next(pos);
      const { x, y } = this.places[pos - 1];
      const arrived = () => {
        if (pos === 1) this.showLaps(++laps);
        step(left - 1);
      };
      this.ndHero.runAction(sequence(moveTo(STEP / this.pace, x, y), call(arrived)));
    };
    step(steps);
  }

  private arrive(): void {
    this.spDie.node.active = false;
    this.ndMask.active = false;
    this.showState();
    const { rewardList = [] } = this.state;
    if (rewardList.length) showPrizes(rewardList);
  }

  // ---- other buttons

  didClickMask(): void {
    tell(TEXTS.walking);
  }

  didClickSkip(on: boolean): void {
    if (isEndAct(this.ActId)) this.skip.isOn = !on;
    else globalThis.SkipRollAnim = on;
  }

  didClickLaps(): void {
    if (isEndAct(this.ActId)) return;
    const reward = Object.fromEntries(this.rulesOf(rules.laps).map(({ goal, reward = [] }) => [goal, reward]));
    kivra.ViewMgr.showUI('monthmid_rollcircle_sys', null, 0, { reward });
  }

  didClickDice(): void {
    openItemView(this.rulesOf(rules.dice).at(-1)?.id ?? 0);
  }

  /** Puts a question mark into the title bar. */
  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXTS.rules);
  }
}

register(monthmid_roll_sys);
