import { easeOut, type Label, moveTo, type Node, register, type Sprite, scaleTo, sequence } from '../../../engine';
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

/** Shows whom the player is matched with, and then has the battle begin. */
export class hegemony_load_sys extends view_base {
  txtLeftName!: Label;
  txtRightName!: Label;
  leftSp!: Sprite;
  rightSp!: Sprite;
  ndLeft!: Node;
  ndRight!: Node;
  ndRing!: Node;
  txtTime!: Label;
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
      this.report = report;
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
    if (this._time < 0) this.startBattle();
    else this.showTime();
  }

  private showTime(): void {
    const left = String(Math.ceil(this._time));
    if (left === this.txtTime.string) return;
    this.txtTime.string = left;
    this.ndRing.runAction(sequence(scaleTo(BEAT, SWOLLEN), scaleTo(BEAT, 1)));
  }

  private startBattle(): void {
    const { report } = this;
    this.close();
    if (report) kivra.NewStore.triggerDesignListener('EnterBattleInfo', report);
  }
}

register(hegemony_load_sys);
