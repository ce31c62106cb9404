import { WHOLE } from '../../../content/rules/attributes';
import type { EffectRow } from '../../../content/tables/heroes/heroes.rows';
import { register } from '../../engine';
import { getCountDownByTimeStamp } from '../../helpers/time';
import { Config } from '../../tables/config';
import { entity_attributes } from './entity_attributes';
import { NotReliveSceneType, ParAtt, SceneType } from './par_att';

/** `mergeTime` of an effect: what comes a second time adds to its count, or lasts as long anew. */
const [COUNTS, RENEWS] = [-1, 0];
const TICK = 0.2;
/** They change attributes for as long as they last, or hurt time and again. */
const LASTING = ['ATTR_FACTOR', 'POISON', 'REDUCE_SPEED', 'WEAK', 'PO_FANG'];
const CHANGING = [...LASTING, 'CURE'];
const AT_ONCE = ['DIZZY', 'CURE'];
const SHOWN = ['HAUNT', 'INVINCIBLE', 'SILENT', 'SHIELD', 'WEAK', 'POISON'];
const CRIPPLING = ['DIZZY', 'POISON'];
/** Groups that rest on some maps. */
const RESTING = ['PermanentBuff', 'BOSSBuff'];

export interface Buff {
  bufferId: number;
  config: EffectRow;
  /** Seconds left. */
  surplusTime: number;
  haveNum: number;
  periodTime: number;
  periodTimeCD: number;
  buffBeAddObj?: unknown;
  buffHp?: number;
}

const rowOf = (id: number) => Config('effect')?.[id];

/** A figure whose buffs stack, replace each other, and act by themselves. Only host pages reach it: the server fights battles out. */
export abstract class entity_data extends entity_attributes {
  _attrBuffers: Record<number, Buff[]> = {};
  /** Something has stunned or poisoned it lately. */
  parInDebuff = false;
  HPPP = 0;

  abstract sufferAttack(isAttack: boolean, amount: number): void;
  abstract swim(seconds: number, animation?: number): void;
  abstract addSpecialEffect(seconds: number, animation?: number): void;

  override onLoad(): void {
    super.onLoad();
    this.schedule(() => this.updateBuffer(TICK), TICK);
  }

  // ---- coming and going

  addBuffer(id: number, duration?: number, source?: unknown): void {
    const row = rowOf(id);
    if (!row || !this.makeRoom(row)) return;
    const buff: Buff = {
      bufferId: id,
      config: row,
      surplusTime: Math.trunc(duration ?? row.duration ?? 0),
      haveNum: 1,
      periodTime: row.periodicTime ?? 0,
      periodTimeCD: 0,
      buffBeAddObj: source,
      buffHp: row.defType === 'SHIELD' ? row.shieldParam?.hp : undefined,
    };
    const active = this._attrBuffers[id];
    const [first] = active ?? [];
    if (!first) {
      this._attrBuffers[id] = [buff];
      this._calcuBufferAttr(id);
    } else if (row.mergeTime === COUNTS) first.haveNum++;
    else if (!row.mergeTime) first.surplusTime = row.duration ?? 0;
    else if (active.length < row.mergeTime) active.push(buff);
  }

  /** Buffs of the same group give way to a stronger one. False where it is not. */
  private makeRoom({ id, group, priority = 0, mergeTime }: EffectRow): boolean {
    if (this._attrBuffers[id] || mergeTime === COUNTS || !group) return true;
    const rivals = this.active().filter(({ config }) => config.group === group);
    if (rivals.some(({ config }) => priority <= (config.priority ?? 0))) return false;
    for (const { bufferId } of rivals) this.removeBuffer(bufferId);
    return true;
  }

  /** The first of each kind. */
  private active(): Buff[] {
    return Object.values(this._attrBuffers).map(([first]) => first);
  }

  addBuffByTime(id: number, endTime = 0): void {
    this.addBuffer(id, endTime > 0 ? getCountDownByTimeStamp(endTime) : endTime);
  }

  updateBuff(id: number, endTime: number): void {
    const [first] = this._attrBuffers[id] ?? [];
    if (first && endTime > 0) first.surplusTime = getCountDownByTimeStamp(endTime);
  }

  /** Without a place all of that kind go. */
  removeBuffer(id: number, place?: number): void {
    const active = this._attrBuffers[id];
    if (!active) return;
    if (place === undefined) active.length = 0;
    else active.splice(place, 1);
    if (active.length) return;
    this.cleanBufferAttr(id);
    delete this._attrBuffers[id];
  }

  getBufferInfos(): Record<number, Buff[]> {
    return this._attrBuffers;
  }

  checkHaveSpecialBuff(kind: string): Buff | undefined {
    return this.active().find(({ config }) => config.defType === kind);
  }

  /** Whether it would change nothing to apply it. */
  hasBatterBuffer(id: number): boolean {
    const row = rowOf(id);
    if (!row) return true;
    const own = this._attrBuffers[id];
    const { mergeTime = RENEWS, group, priority = 0 } = row;
    if (own) return mergeTime === RENEWS || (mergeTime > 0 && own.length >= mergeTime);
    return this.active().some(
      ({ config }) => !!group && config.group === group && mergeTime !== COUNTS && priority <= (config.priority ?? 0),
    );
  }

  /** Whether the next buff of its group is at least as strong. */
  haveBatterGoup(id: number): boolean {
    const { group, priority = 0 } = rowOf(id) ?? {};
    const next = this.active().find(
      ({ bufferId, config }) => bufferId > id && config.group === group && config.mergeTime === COUNTS,
    );
    return !!next && priority <= (next.config.priority ?? 0);
  }

  /** Buffs go one by one. */
  cleanBuff(): void {}

  getBuffValue(formula: string): number {
    return this.detailBuffValue(formula);
  }

  // ---- what they change

  _calcuBufferAttr(id: number): void {
    const { defType = '', periodicTime, value = [], map } = rowOf(id) ?? {};
    if (!CHANGING.includes(defType) || periodicTime) return;
    for (const { key, value: effect } of value) {
      const attribute = ParAtt[key];
      if (!attribute) continue;
      this._bAttrs[attribute] ??= [];
      this._bAttrs[attribute].push({
        bufferId: id,
        key,
        effect,
        type: typeof effect === 'string',
        buffMap: map ? [map] : [],
      });
    }
  }

  cleanBufferAttr(id: number): void {
    for (const [attribute, all] of Object.entries(this._bAttrs)) {
      const others = all.filter(({ bufferId }) => bufferId !== id);
      if (others.length) this._bAttrs[Number(attribute)] = others;
      else delete this._bAttrs[Number(attribute)];
    }
  }

  // ---- what they do

  updateBuffer(dt: number): void {
    const { isFight, sceneType } = this.fightMap;
    if (!isFight && sceneType !== SceneType.ZHU_CHENG) return;
    this.parInDebuff = false;
    for (const buffs of Object.values(this._attrBuffers)) {
      for (const buff of [...buffs]) this.act(buff, dt);
    }
  }

  private act(buff: Buff, dt: number): void {
    const { bufferId, config, periodTime } = buff;
    const { defType = '' } = config;
    const isLasting = LASTING.includes(defType);
    if (!isLasting) this.doBuff(bufferId);
    const isOver = AT_ONCE.includes(defType) || (buff.surplusTime > 0 && buff.surplusTime - dt < 0);
    if (buff.surplusTime > 0) buff.surplusTime -= dt;
    if (isOver) this.removeBuffer(bufferId, this._attrBuffers[bufferId].indexOf(buff));
    else if (isLasting && periodTime > 0) {
      if (buff.periodTimeCD > 0) buff.periodTimeCD -= dt;
      else {
        this.doBuff(bufferId);
        buff.periodTimeCD = periodTime;
      }
    }
  }

  doBuff(id: number): void {
    const row = rowOf(id);
    if (!row) return;
    const { defType = '', group = '', value = [], duration = 0, qSwf } = row;
    if (RESTING.includes(group) && NotReliveSceneType.includes(this.fightMap.sceneType ?? 0)) return;
    if (CHANGING.includes(defType)) {
      for (const { key, value: effect } of value) {
        const amount = key === 'HP' ? this.amountOf(typeof effect === 'string', effect) : 0;
        if (amount) this.sufferAttack(false, amount);
      }
    }
    if (defType === 'DIZZY') this.swim(duration, qSwf);
    if (SHOWN.includes(defType)) this.addSpecialEffect(duration, qSwf);
    if (CRIPPLING.includes(defType)) this.parInDebuff = true;
  }

  recoverExcBlood(): void {
    const share = this.getFinalAttr(30) / WHOLE;
    if (share) this.sufferAttack(false, this.HPPP * share);
  }
}

register(entity_data);
