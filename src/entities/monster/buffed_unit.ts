import type { BuffRow } from '../../../content/tables/heroes/heroes.rows';
import { Node, Sprite } from '../../engine';
import { Side } from '../../global/battle';
import type { BuffEntry } from '../../mgrs/battle/report';
import { Config } from '../../tables/config';
import { type Buff, BuffSlots } from './buff_slots';
import { living_unit } from './living_unit';

/** Kinds of buffs that do more than show. */
const Type = { shield: 5, energyLoss: 16, energyGain: 18, dispel: 30, slower: 49, faster: 50 } as const;
const CHANGES_RECOVER: readonly number[] = [Type.slower, Type.faster];

/** A buff with this end lasts for a number of uses. */
const COUNTED = 999;
/** A unit has one lasting effect at a time. */
const EFFECT = -1;

const ICONS = 'art/skill/UI/bufficon/';
const ICON_SIZE = 30;

/** A unit that carries buffs: an effect around it, and two rows of icons. */
export abstract class buffed_unit extends living_unit {
  // rows of icons; a figure that never fights has none
  ndTopLay: Node | undefined;
  ndBotLay: Node | undefined;
  /** Energy gained at each step. */
  recover = 0;

  readonly _buffAnimObj = new BuffSlots();
  readonly _buffBotObj = new BuffSlots();
  readonly _buffTopObj = new BuffSlots();
  private readonly allSlots = [this._buffAnimObj, this._buffBotObj, this._buffTopObj];

  /** Adds energy: as much as it recovers, if no amount is given. Not every unit has any. */
  _refreshEnergy(_amount?: number): void {}

  // ---- coming

  _addBuffAnimInfo(entry: BuffEntry): void {
    const row = Config('buff')?.[entry.id];
    if (!row) {
      console.error('不存在的buffId', entry.id);
      return;
    }
    const { value = 0, cd = 0 } = entry;
    if (row.type === Type.energyLoss || row.type === Type.energyGain) {
      this.changeEnergy(row.type === Type.energyGain ? value : -value);
      return;
    }
    if (row.type === Type.slower) this.changeRecover(Math.max(0, this.recover - value));
    if (row.type === Type.faster) this.changeRecover(this.recover + value);
    if (row.type === Type.dispel) this._cleanBuff(value);

    const seconds = cd - kivra.SkillMgr._getBatSec() + 1;
    const uses = cd === COUNTED ? value : 0;
    if (row.action) this.addEffect(row, seconds, uses);
    if (row.bufficon1) this._addBotIcon(row, seconds, uses);
    if (row.bufficon2) this._addTopIcon(row, seconds);
    this.tell(row);
  }

  private changeEnergy(amount: number): void {
    this._refreshEnergy(amount);
    kivra.SkillMgr.addLaySpr(amount, 'energy', 'text_jn_sf_nl', this.spot);
  }

  private changeRecover(recover: number): void {
    this.recover = recover;
    this._refreshEnergy();
  }

  /** One that does not last plays once. */
  private addEffect({ action = 0, type = 0, cd }: BuffRow, seconds: number, uses: number): void {
    const { node: parent, _exchangeSide: side } = this;
    const options = { parent, side, isMirrored: side === Side.enemy, loops: !!cd };
    const effect = kivra.SkillMgr.playAddSkiiAction(action, this.beside, options);
    if (cd && effect) this.keep(this._buffAnimObj, EFFECT, { type, cd: seconds, leftTimes: uses, nodes: [effect] });
  }

  _addBotIcon(row: BuffRow, seconds: number, uses: number): void {
    this.addIcon(this._buffBotObj, this.ndBotLay, row, seconds, uses, [`${row.bufficon1}`]);
  }

  /** An arrow tells whether it is good or bad. */
  _addTopIcon(row: BuffRow, seconds: number): void {
    const [arrow, icon] = row.bufficon2!;
    this.addIcon(this._buffTopObj, this.ndTopLay, row, seconds, 0, [`icon_zd_buff_jt${arrow}`, `${icon}`]);
  }

  private addIcon(
    slots: BuffSlots,
    line: Node | undefined,
    row: BuffRow,
    seconds: number,
    uses: number,
    names: string[],
  ): void {
    const { cd: usual, type = 0, defense = 0 } = row;
    const cd = seconds || usual;
    if (!line || !usual || !cd || slots.outlasts(defense, cd)) return;
    const nodes = names.map(name => this.makeIcon(name));
    for (const node of nodes) line.addChild(node);
    this.keep(slots, defense, { type, cd, leftTimes: uses, nodes });
  }

  private keep(slots: BuffSlots, key: number, buff: Buff): void {
    slots.put(key, buff);
    this.schedule(this._updateBuff);
  }

  private makeIcon(name: string): Node {
    const node = new Node('buffNd');
    node.setSize(ICON_SIZE, ICON_SIZE);
    const sprite = node.addComponent(Sprite);
    sprite.sizeMode = 'custom';
    this.autoSetSprite(sprite, ICONS + name);
    return node;
  }

  /** The second word fades where it stands. */
  private tell({ texticon1, texticon2 }: BuffRow): void {
    if (texticon1) kivra.SkillMgr.addMoveSpr(`${texticon1}`, this.spot);
    if (texticon2) kivra.SkillMgr.addMoveSpr(texticon2, this.spot, true);
  }

  // ---- going

  /** In every frame, as long as it has any. */
  _updateBuff(dt: number): void {
    for (const slots of this.allSlots) this.forget(slots.pass(dt * this.batSpeed));
    if (!this.allSlots.some(({ size }) => size)) this.unschedule(this._updateBuff);
  }

  /** Takes one use from each buff that lasts for a number of them. */
  _reduceBuffTimes(): void {
    this._buffAnimObj.use();
    this._buffBotObj.use();
  }

  /** `kind` names a row of `immunenegbuff`: the types of buffs that go. */
  _cleanBuff(kind: number): void {
    if (!kind) return;
    const types = Config('immunenegbuff')?.[kind]?.list;
    if (!types) {
      console.error('immunenegbuff表没这个驱散类型', kind);
      return;
    }
    for (const slots of this.allSlots) this.forget(slots.end(({ type }) => types.includes(type)));
  }

  /** A shield breaks with the first loss. */
  override _removeShield(): void {
    for (const slots of [this._buffAnimObj, this._buffBotObj]) slots.end(({ type }) => type === Type.shield);
  }

  private forget(ended: readonly Buff[]): void {
    for (const { type } of ended) this._cleanBuffType(type);
  }

  /** Energy recovers as before. */
  _cleanBuffType(type: number): void {
    const usual = this.parInfo?.recover ?? 0;
    if (CHANGES_RECOVER.includes(type) && this.recover !== usual) this.changeRecover(usual);
  }
}
