import type { CountryFight } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import type { progress_bar } from '../../../kit/progress_bar';
import { setting } from '../../../tables/setting';
import type { map_battle } from './map_battle';
import { showRecovery } from './recovery';

const TEXT = { locked: 1002577, empty: 1002648, boxes: 1002457, none: 1002456 };
/** Rows of `i18n` by what a team does. */
const STATES = [1002453, 1002454, 1002455, 1002453];

interface Entry {
  groupData: CountryFight.OwnTeam;
  clickBack(row: fight_groupleft_unit): void;
  /** Chooses itself, as if it had been tapped. */
  clickNow: boolean;
  curMap?: map_battle;
}

/** One of the player's teams beside the map of the country war. */
export class fight_groupleft_unit extends BaseComponent {
  txtNumber!: Label;
  txtState!: Label;
  hp!: progress_bar;
  ndOpen!: Node;
  ndLocked!: Node;
  txtBoxes!: Label;
  ndLight!: Node;
  ndRecover!: Node;
  private entry!: Entry;

  initData(index: number, entry: Entry): void {
    this.entry = entry;
    const { groupData, clickNow, curMap } = entry;
    const { uid, state = 0, hp = 0 } = groupData;
    const battle = kivra.DataMgr.getDataInst('Battle');
    const isOpen = battle.isGroupOpen(uid);
    this.txtNumber.string = String(index + 1);
    this.ndOpen.active = isOpen;
    this.ndLocked.active = !isOpen;
    const { totalbox = 0 } = kivra.NewStore.getData('fightWorld');
    this.txtBoxes.string = `${totalbox}/${this.threshold}`;
    const hasHeroes = battle.getGroupHaveHero(uid);
    this.txtState.string = i18n(hasHeroes ? STATES[state] : TEXT.none);
    this.hp.setProgress(hasHeroes ? hp / WHOLE : 0);
    const isRecovering = battle.isTeamNowRecover(uid);
    showRecovery(this.ndRecover, isRecovering);
    curMap?.playRecoverAnim(uid, isRecovering);
    if (clickNow) this.didClickThis();
  }

  get uid(): number {
    return this.entry.groupData.uid;
  }

  private get threshold(): string {
    return setting(SETTING.warTeams, [])[this.uid - 1] ?? '';
  }

  setLight(isChosen: boolean): void {
    this.ndLight.active = isChosen;
  }

  didClickThis(): void {
    const battle = kivra.DataMgr.getDataInst('Battle');
    if (!battle.isGroupOpen(this.uid)) tell(TEXT.locked, this.threshold);
    else if (!battle.getGroupHaveHero(this.uid)) tell(TEXT.empty, this.threshold);
    else this.entry.clickBack(this);
  }
}

register(fight_groupleft_unit);
