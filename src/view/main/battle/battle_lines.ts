import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { Component, register } from '../../../engine';
import type { monster } from '../../../entities/monster';
import { Side } from '../../../global/battle';
import { i18n } from '../../../helpers/i18n';
import { addRtColor, setTxtOutLine } from '../../../helpers/texts/markup';
import type { BattleView } from '../../../mgrs/battle/battle_view';
import type { BattleAction, SidePos, TargetEntry } from '../../../mgrs/battle/report';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { bat_log_unit } from './bat_log_unit';

const TEXT = {
  round: 1001562,
  ownSide: 1002192,
  otherSide: 1002193,
  damage: 1001059,
  healing: 1001060,
  neither: 1002238,
  buffDamage: 1002992,
  buffHealing: 1002993,
};
const OWN_COLOR = '#3296b6';
const DAMAGE_COLOR = '#369601';

/** Among the buffs of a target: it was missed. */
const DODGE = { attrType: 1, id: 4 };
const SCROLL_SECONDS = 0.1;

/** What an action is about to do to those it names. */
interface Effect {
  name: string;
  damage: number;
  isRecover: boolean;
}

/** Tells line by line what happens in a battle, the newest at the lower end. */
export class battle_lines extends Component implements Pick<BattleView, 'addLogData'> {
  vwBatLog!: ScrollView<bat_log_unit>;
  /** Outlines the lines, for a log that stands over a landscape. */
  showOut = true;
  _logArr: string[] = [];

  override onLoad(): void {
    this.vwBatLog.compareData = (line, shown) => line === shown;
  }

  /** While nobody reads it, lines are only collected. */
  override onEnable(): void {
    this.showLines();
  }

  private showLines(): void {
    this.vwBatLog.showItem([...this._logArr].reverse());
    this.vwBatLog.scrollToBottom(SCROLL_SECONDS);
  }

  addLogData(round?: number, action?: BattleAction, buffText?: string): void {
    const line = this.write(round, action, buffText);
    this._logArr.push(this.showOut ? setTxtOutLine(line) : line);
    if (this.awake) this.showLines();
  }

  private write(round = 0, action?: BattleAction, buffText?: string): string {
    if (!action) return i18n(TEXT.round, round);
    const { id, oriSidePos = [], tarSidePos = [] } = action;
    // a blow may also change something for who strikes
    const target = this.getBaseInfo(tarSidePos.filter(({ side }) => side === tarSidePos[0].side));
    const amount = amountOf(target);
    if (buffText) return `${buffText}\n${i18n(target.isRecover ? TEXT.buffHealing : TEXT.buffDamage, amount)}`;

    const isOwn = unitAt(oriSidePos[0])?._exchangeSide === Side.own;
    const side = isOwn ? addRtColor(i18n(TEXT.ownSide), OWN_COLOR) : i18n(TEXT.otherSide);
    const actor = this.getBaseInfo(oriSidePos).name;
    const skill = Config('skilllevel')?.[id]?.name ?? '';
    if (!target.damage) return i18n(TEXT.neither, side, round, actor, target.name, skill);
    return i18n(target.isRecover ? TEXT.healing : TEXT.damage, side, round, actor, skill, target.name, amount);
  }

  /** Whom a list names, and how much it changes their hit points: asked before the change is made. */
  getBaseInfo(places: readonly (SidePos & Partial<TargetEntry>)[]): Effect {
    const counted = new Set<number>();
    const names: string[] = [];
    let last = '';
    let damage = 0;
    let isRecover = false;
    for (const place of places) {
      const unit = unitAt(place);
      if (!unit) continue;
      last = unit.parInfo?.imgInfo?.name ?? '';
      const change = Math.floor((place.value ?? 0) - unit.HP);
      if (!change || counted.has(place.pos)) continue;
      counted.add(place.pos);
      names.push(last);
      const isMissed = place.buffList?.some(({ attrType, id }) => attrType === DODGE.attrType && id === DODGE.id);
      if (isMissed) continue;
      damage += Math.abs(change);
      isRecover ||= change > 0;
    }
    return { name: names.join('、') || last, damage, isRecover };
  }
}

const unitAt = (place: SidePos) => kivra.SkillMgr._getObjMove(place) as monster | undefined;

function amountOf({ damage, isRecover }: Effect): string {
  const healing = setting(SETTING.healingColor, '');
  return addRtColor(String(damage), isRecover ? healing : DAMAGE_COLOR);
}

register(battle_lines);
