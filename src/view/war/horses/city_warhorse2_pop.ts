import type { TrainHorses } from '../../../../content/made/messages';
import { COUNTER, SETTING } from '../../../../content/names';
import {
  forever,
  frameByName,
  type Label,
  moveTo,
  type Node,
  type RichText,
  register,
  type Sprite,
  sequence,
} from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { boolEnoughCount } from '../../../helpers/things/counts';
import { figureOf } from '../../../helpers/things/figures';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

const TEXT = { progress: 1001323, hint: 1001331, gained: 1001345 };
/** Seconds in which the pointer crosses the bar. */
const SWEEP = 0.5;
/** In which the player sees that the horse is tame. */
const GLANCE = 2;

/** Where on a bar of so many parts the pointer stands, from 0 for the left end to 1 for the right one. */
const partAt = (share: number, parts: number): number => Math.min(parts - 1, Math.floor(share * parts));

/** Tames a horse: the colour on which the player stops the pointer tells how many points that brings. */
export class city_warhorse2_pop extends view_base {
  txtName!: Label;
  /** How tame it is. */
  rtTips!: RichText;
  rtTips2!: RichText;
  /** The parts of the bar. */
  vexaSprite!: Sprite[];
  ndScoll!: Node;
  ndArrow!: Node;
  ndStarBtn!: Node;
  ndStopBtn!: Node;
  spHero!: Sprite;
  spHorse!: Sprite;
  ndLasso!: Node;
  ndGlow!: Node;

  private horse!: TrainHorses.Horse;
  private colors: readonly number[] = [];

  override initData({ item }: { item: TrainHorses.Horse }): void {
    this.horse = item;
    const { name, quality, colorid = 0 } = this.row;
    setTxtItemColor(this.txtName, { name, quality });
    this.rtTips2.string = i18n(TEXT.hint);
    this.colors = (Config('horsecolor')?.[colorid]?.color ?? []).map(Number);
    this.vexaSprite.forEach((sprite, place) => {
      const color = this.colors[place];
      sprite.node.active = !!color;
      if (!color) return;
      sprite.spriteFrame = frameByName(`tame-${color}`);
      sprite.node.width = this.ndScoll.width / this.colors.length;
    });
    const { id } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    const look = Config('image')?.[figureOf(id) ?? 0]?.model;
    if (look) this.autoSetSprite(this.spHero, `art/unarmed/${look}`);
    this.showProgress();
    this.rest();
  }

  override initWidget(): void {
    this.addStateLister(reply => this.didTrain(reply), 'MsgTrainRsp');
    this.addStateLister(({ horseList }) => this.leaveGone(horseList), 'MsgHorsesInfoRsp');
  }

  private get row() {
    return Config('horse')?.[this.horse.horseId] ?? {};
  }

  private showProgress(): void {
    this.rtTips.string = i18n(TEXT.progress, `${this.horse.point}/${this.row.limit}`);
  }

  /** At the hours at which new horses come. */
  private leaveGone(horses: readonly TrainHorses.Horse[] = []): void {
    const { pos, horseId, point } = this.horse;
    const same = horses.find(horse => horse.pos === pos);
    if (same?.horseId !== horseId || same.point < point) this.close();
  }

  // ---- the pointer

  private rest(): void {
    this.ndArrow.stopAllActions();
    this.showRunning(false);
  }

  /** The horse rears while it is held. */
  private showRunning(isRunning: boolean): void {
    this.ndStarBtn.active = !isRunning;
    this.ndStopBtn.active = isRunning;
    this.ndLasso.active = isRunning;
    this.autoSetSprite(this.spHorse, `art/horse/${this.row.model}${isRunning ? '-leap' : ''}`);
  }

  didClickStart(): void {
    if (this.horse.get || !boolEnoughCount(COUNTER.taming, true)) return;
    const { ndArrow } = this;
    const end = this.ndScoll.width / 2;
    ndArrow.x = -end;
    ndArrow.runAction(forever(sequence(moveTo(SWEEP, end, ndArrow.y), moveTo(SWEEP, -end, ndArrow.y))));
    this.showRunning(true);
  }

  didClickStop(): void {
    this.rest();
    const share = this.ndArrow.x / this.ndScoll.width + 0.5;
    const color = this.colors[partAt(share, this.colors.length)];
    const pairs = setting(SETTING.tamingPoints, []).map(pair => pair.split(':').map(Number));
    const [, point = 0] = pairs.find(([id]) => id === color) ?? [];
    kivra.Net.request(Proto_MAP.TrainHorses.MsgTrainReq, { pos: this.horse.pos, point });
    tell(TEXT.gained, point);
  }

  private didTrain({ pos, point, get }: TrainHorses.MsgTrainRsp): void {
    if (pos !== this.horse.pos) return;
    this.horse = { ...this.horse, point, get };
    this.showProgress();
    this.ndGlow.active = get;
    if (!get) return;
    // the player may have begun anew before the answer came
    this.rest();
    this.scheduleOnce(() => this.close(), GLANCE);
  }
}

register(city_warhorse2_pop);
