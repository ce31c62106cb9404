import type { CountryFight } from '../../../../content/made/messages';
import { SETTING, VIEW } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { progress_bar } from '../../../kit/progress_bar';
import type { row_grid } from '../../../kit/row_grid';
import { setting } from '../../../tables/setting';
import type { fight_grouppeo_unit } from './fight_grouppeo_unit';

const TEXT = { title: 1002483, boxes: 1002457, well: 1002739, noCure: 1002738 };
const NUMBERS = '一二三';
const NOBODY = -1;
/** Six heroes side by side: from one to the next, and how far what belongs to one of them may stand from the middle. */
const STEP = 111;
const WIDEST = 200;

const cards = () => kivra.DataMgr.getDataInst('Card');

/** One of the player's teams in the country war. What is changed about its heroes counts once it is saved. */
export class fight_groupinfo_unit extends BaseComponent {
  txtNumber!: Label;
  txtTitle!: Label;
  spFormation!: Sprite;
  hp!: progress_bar;
  txtCost!: Label;
  ndCure!: Node;
  ndSave!: Node;
  svHeroes!: row_grid<fight_grouppeo_unit>;
  /** What can be done with the chosen hero. */
  ndActions!: Node;
  ndLocked!: Node;
  txtLocked!: Label;
  private team!: CountryFight.OwnTeam;
  /** Of the chosen hero. */
  private slot = NOBODY;

  initData(index: number, team: CountryFight.OwnTeam): void {
    this.team = team;
    const { uid, military, list = [] } = team;
    const { totalbox = 0 } = kivra.NewStore.getData('fightWorld');
    this.ndLocked.active = !kivra.DataMgr.getDataInst('Battle').isGroupOpen(uid);
    this.txtLocked.string = i18n(TEXT.boxes, totalbox, setting(SETTING.warTeams, [])[uid - 1] ?? '');
    this.txtNumber.string = NUMBERS[index];
    this.txtTitle.string = i18n(TEXT.title, index + 1);
    this.spFormation.spriteFrame = frameByName(`formation-${military}`);
    this.txtCost.string = String(this.cure.need);
    if (!this.isEdited) GroupUid[uid] = list.map(member => member.uid);
    this.showHeroes();
  }

  private get hitPoints(): number {
    return kivra.DataMgr.getDataInst('Battle').getUidAllBlood(this.team.uid, this.members);
  }

  /** What heals the team, and how much of it that takes. */
  private get cure() {
    const [id, points] = setting(SETTING.warCure, []).map(Number);
    return { id, need: Math.ceil((this.hitPoints * (WHOLE - this.team.hp)) / WHOLE / points) };
  }

  // ---- heroes

  private get isEdited(): boolean {
    return this.ndSave.active;
  }

  private set isEdited(on: boolean) {
    this.ndSave.active = on;
    this.ndCure.active = !on;
  }

  /** The heroes of the team, as the player wants them while they are not saved. */
  private get members(): CountryFight.TeamHero[] {
    const { list = [] } = this.team;
    return this.isEdited ? list.map((member, slot) => ({ ...member, ...this.placed(slot) })) : list;
  }

  private showHeroes(): void {
    const { uid: team, hp = 0 } = this.team;
    const most = this.hitPoints;
    this.hp.setProgress(
      most ? hp / WHOLE : 0,
      [Math.floor((most * hp) / WHOLE), most].map(points => formatNumToBig(points, 1)).join('/'),
    );
    this.svHeroes.showItem(
      this.members.map((heroInfo, slot) => ({
        heroInfo,
        uid: team,
        isChosen: slot === this.slot,
        clickBack: () => this.fill(slot),
        clickHero: () => this.choose(slot === this.slot ? NOBODY : slot),
      })),
    );
  }

  /** Who stands in a slot as the player wants it. */
  private placed(slot: number) {
    const uid = GroupUid[this.team.uid][slot];
    const cardId = uid ? cards().getBagCardByUid(uid)?.id : 0;
    if (cardId === undefined) console.log('没这个武将 uid', uid);
    return cardId ? { cardId, uid } : { cardId: 0, uid: 0 };
  }

  private choose(slot: number): void {
    this.slot = slot;
    this.ndActions.active = slot !== NOBODY;
    const x = (slot - 2.5) * STEP;
    this.ndActions.x = Math.max(-WIDEST, Math.min(WIDEST, x));
    this.showHeroes();
  }

  private fill(slot: number): void {
    this.choose(NOBODY);
    this.isEdited = true;
    const clickBack = (hero: number) => {
      kivra.ViewMgr.closeUI('fight_up_sys');
      if (this.isValid) this.put(slot, hero);
    };
    kivra.ViewMgr.showUI('fight_up_sys', null, 0, { clickBack });
  }

  private put(slot: number, hero: number): void {
    GroupUid[this.team.uid][slot] = hero;
    this.isEdited = true;
    this.showHeroes();
  }

  didClickTakeDown(): void {
    const { slot } = this;
    this.choose(NOBODY);
    this.put(slot, 0);
  }

  didClickRaise(): void {
    const uid = GroupUid[this.team.uid][this.slot];
    this.choose(NOBODY);
    const item = cards().getBagCardByUid(uid);
    const attrRate = setting(SETTING.warBonuses, []).join('|');
    if (item) openDesignatedUI(VIEW.hero, { item, hideButton: true, showUpButton: true, attrRate });
  }

  didClickSave(): void {
    const { uid } = this.team;
    const puton = GroupUid[uid].map((_hero, slot) => this.placed(slot).uid);
    kivra.Net.request(Proto_MAP.CountryFight.MsgSelfTeamModifyReq, { uid, puton });
    this.choose(NOBODY);
    this.isEdited = false;
  }

  // ---- how the team is

  didClickResume(): void {
    const { id, need } = this.cure;
    if (!need) tell(TEXT.well);
    else if (!kivra.DataMgr.getDataInst('Bag').getItemCount(id)) tell(TEXT.noCure);
    else kivra.Net.request(Proto_MAP.CountryFight.MsgCureSelfTeamReq, { uid: this.team.uid });
  }

  didClickChangeBtn(): void {
    kivra.ViewMgr.showUI('fight_groupset_sys', null, 0, { uid: this.team.uid });
  }
}

register(fight_groupinfo_unit);
