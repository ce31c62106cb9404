import { BATTLE } from '../../../../content/names';
import { easeOut, type Label, moveTo, type Node, register, type Sprite, scaleTo, sequence } from '../../../engine';
import type { Circle } from '../../../kit/effects/circle';
import type { BattleReport } from '../../../mgrs/battle/report';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

interface Clash {
  /** Of the opponent. */
  name?: string;
  head?: number;
  myName?: string;
  battleInfo?: BattleReport;
}

/** Both slide in from their sides. */
const [AWAY, SLIDE] = [720, 0.3];
const [SWOLLEN, BEAT] = [1.18, 0.12];

/** Has a battle played that was held back until its opponent was announced. */
export function startBattle(report: BattleReport | undefined): void {
  if (report && !kivra.ViewMgr.isResetting) kivra.NewStore.triggerDesignListener('EnterBattleInfo', report);
}

/** Shows whom the player is matched with, and then has the battle begin. */
export class hegemony_load_sys extends view_base {
  txtLeftName!: Label;
  txtRightName!: Label;
  leftSp!: Sprite;
  rightSp!: Sprite;
  ndLeft!: Node;
  ndRight!: Node;
  ndRing!: Node;
  time!: Circle;
  /** Seconds until the battle. */
  _time = 3;
  private report: BattleReport | undefined;

  override initData({ name = '', head, myName = '', battleInfo }: Clash): void {
    this.report = battleInfo;
    this.txtLeftName.string = myName;
    this.txtRightName.string = name;
    this.showHero(this.leftSp, kivra.DataMgr.getDataInst('Role').getRoleData()?.head);
    this.showHero(this.rightSp, head);
  }

  override initWidget(): void {
    this.addStateLister(report => {
      if (report.type === BATTLE.hegemony) this.report = report;
    }, 'MsgBattleRsp');
    this.enter(this.ndLeft, -AWAY);
    this.enter(this.ndRight, AWAY);
    this.showTime();
  }

  private showHero(sprite: Sprite, id = 0): void {
    const { card } = Config('card')?.[id] ?? {};
    if (card) this.autoSetSprite(sprite, this.getCardPath('newcard', card));
  }

  private enter(hero: Node, from: number): void {
    hero.x = from;
    hero.runAction(moveTo(SLIDE, 0, 0, easeOut(3)));
  }

  override update(dt: number): void {
    super.update(dt);
    if (this._time < 0) return;
    this._time -= dt;
    if (this._time < 0) this.close();
    else this.showTime();
  }

  private showTime(): void {
    const { number: before = 0 } = this.time;
    this.time.number = this._time;
    if (Math.ceil(before) === Math.ceil(this._time)) return;
    this.ndRing.runAction(sequence(scaleTo(BEAT, SWOLLEN), scaleTo(BEAT, 1)));
  }

  /** The battle follows however the view is closed: its try is spent. */
  override onDestroy(): void {
    super.onDestroy();
    startBattle(this.report);
  }
}

register(hegemony_load_sys);
