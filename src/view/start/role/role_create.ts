import { PERMITTED_NAME } from '../../../../content/schema/names';
import type { EllipseScroll } from '../../../core/carousel/ellipse_scroll';
import type { SpriteList } from '../../../core/pictures/sprite_list';
import { type Button, type Color, type Edit, type Label, OPAQUE, type Prefab, register } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { RoleNameLength } from '../../../global/limits';
import { getErrTxt } from '../../../helpers/data';
import { refuse } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { role_create_unit } from './role_create_unit';

const MALE = 1;
const FEMALE = 2;
const JOBS = 4;
/** The row of `randomrolename` that tells how many rows fill each column. */
const COUNTS = 1000;
const TEXTS = { confirm: 37023, male: 37033, female: 37034 };
/** Answers to a creation below the id of a new role. */
const NAME_TAKEN = 0;
const NAME_ILLEGAL = -1;
/** Step of the host page's own log, and moments of its time log. */
const CREATION_OPEN = 30;
const CHECKING_NAME = 1006;
const CREATING = 1007;

interface Choice {
  name: string;
  job: number;
  sex: number;
}

/** Lets a player who has no role here choose a sex, a job and a name. */
export class role_create extends view_base {
  /** Proposes a name when the view opens. */
  isShowName = true;
  /** Colours of the words on the sex buttons. */
  chosenColor: Color | string = '#fff3d0';
  restingColor: Color | string = '#c9b48a';

  editName!: Edit;
  figure!: entity_static_player;
  /** All roles in a ring, the chosen one in front. */
  vexaEllipse!: EllipseScroll;
  /** A role in the ring. */
  pfRole!: Prefab<role_create_unit>;
  txtJob!: Label;
  txtDetail!: Label;
  txtButton!: Label;
  txtMan!: Label;
  txtWoMan!: Label;
  vexaMan!: SpriteList;
  vexaWomanMan!: SpriteList;
  vexaProfession!: SpriteList[];
  btnCreate!: Button;

  private _selectItem = MALE;
  private _selectProfession = 1;
  private roles: role_create_unit[] = [];
  /** The ring is on its way. */
  private isTurning = false;
  private namesReady = false;
  /** The name that was proposed last. */
  private proposal = '';
  /** What the player has confirmed, until it is refused or answered. */
  private pending: Choice | undefined;

  override initWidget(): void {
    this.addStateLister(({ msg }) => this.answer(msg), 'MsgCreateRoleRsp');
    // the player has been told which
    this.addStateLister(() => this.lock(undefined), 'MsgError');
    this.choose(drawTo(JOBS), drawTo(FEMALE));
    this.editName.maxLength = RoleNameLength.MAX;
    kivra.ResMgr.initLoginConfig(() => this.isValid && this.useTables());
    this.scheduleOnce(() => globalThis.addPointLog?.(CREATION_OPEN), 0.1);
  }

  private useTables(): void {
    if (this.isShowName) {
      this.namesReady = true;
      this.randomBtnClick();
    }
    this.txtButton.string = getErrTxt(TEXTS.confirm) || this.txtButton.string;
    this.txtMan.string = getErrTxt(TEXTS.male) || this.txtMan.string;
    this.txtWoMan.string = getErrTxt(TEXTS.female) || this.txtWoMan.string;
    this.fillRing();
    this.showRole();
  }

  // ---- who it is to be

  didClickSwordBtn(): void {
    this.choose(this._selectProfession, MALE);
  }

  didClickMagBtn(): void {
    this.choose(this._selectProfession, FEMALE);
  }

  /** The buttons carry the number of their job. */
  didClickProfessionBtn(_event: unknown, job: unknown): void {
    this.choose(Number(job), this._selectItem);
  }

  private choose(job: number, sex: number): void {
    const isOther = sex !== this._selectItem;
    this._selectProfession = job;
    this._selectItem = sex;
    this.vexaProfession.forEach((button, i) => {
      mark(button, i + 1 === job);
    });
    mark(this.vexaMan, sex === MALE);
    mark(this.vexaWomanMan, sex === FEMALE);
    this.txtMan.node.color = sex === MALE ? this.chosenColor : this.restingColor;
    this.txtWoMan.node.color = sex === FEMALE ? this.chosenColor : this.restingColor;
    // a name that the player has written stays
    if (isOther && this.editName.string === this.proposal) this.randomBtnClick();
    this.showRole();
    kivra.SoundMgr.cleanAllEffectMusic();
  }

  private showRole(): void {
    const index = this.roles.findIndex(
      ({ role }) => role.job === this._selectProfession && role.sex === this._selectItem,
    );
    const role = this.roles[index]?.role;
    if (!role) return;
    if (this.figure._cardPath !== role.model) this.figure.setRolePath(role.model ?? null, null, true);
    this.txtJob.string = role.name ?? '';
    this.txtDetail.string = role.story ?? '';
    this.roles.forEach((each, i) => {
      each.showLight(i === index);
    });
    this.turnTo(index);
  }

  // ---- the ring of all roles

  private fillRing(): void {
    const { vexaEllipse, pfRole } = this;
    this.roles = Object.values(Config('roleimage') ?? {}).map((role, index) => {
      const node = pfRole.instantiate();
      const unit = node.getComponent(pfRole.script) as role_create_unit;
      unit.setInfo(role, () => this.didClickEllipse({ index }));
      vexaEllipse.addContent(node);
      return unit;
    });
    vexaEllipse.setAddContentCall(() => this.showRole());
    vexaEllipse.setScrollEndedCall(selection => {
      this.isTurning = false;
      this.didClickEllipse(selection);
    });
  }

  /** As soon as the ring stands. */
  private turnTo(index: number): void {
    const front = this.vexaEllipse.getSelectIndex();
    if (front === undefined || front === index) return;
    this.isTurning = true;
    this.vexaEllipse.scrollToIndex(index);
  }

  /** The arrows carry how many places they go on. */
  didClickSelect(_event: unknown, step: unknown): void {
    if (this.isTurning) return;
    const index = this.roles.findIndex(({ isLit }) => isLit) + Number(step) + this.roles.length;
    this.didClickEllipse({ index: index % this.roles.length });
  }

  /** A role has come to the front, or was tapped. */
  didClickEllipse({ index = 0 }: { index?: number }): void {
    const { job = 1, sex = MALE } = this.roles[index].role;
    this.choose(job, sex);
  }

  // ---- its name

  randomBtnClick(): void {
    const names = Config('randomrolename');
    if (!this.namesReady || !names) return;
    const draw = (column: 'qXingshi' | 'qFemalename' | 'qMalename') =>
      names[drawTo(Number(names[COUNTS][column]))][column];
    this.proposal = `${draw('qXingshi')}${draw(this._selectItem === FEMALE ? 'qFemalename' : 'qMalename')}`;
    this.editName.string = this.proposal;
  }

  /** What is wrong with a name. */
  private refusal(name: string): string {
    if (name.length > RoleNameLength.MAX) return lang.HaveNameAdd;
    if (!name) return lang.PleaseName;
    if (name.length < RoleNameLength.MIN) return lang.AtLeastTwo;
    return PERMITTED_NAME.test(name) ? '' : lang.IncludeSpe;
  }

  // ---- creating it

  didClickCreateRoleBtn(): void {
    if (this.pending) return;
    const choice = { name: this.editName.string, job: this._selectProfession, sex: this._selectItem };
    const refusal = this.refusal(choice.name);
    if (refusal) {
      refuse(refusal);
      return;
    }
    this.lock(choice);
    console.log('请求检测名字', TimeGames);
    kivra.SdkMgr.wxReportPerformance(CHECKING_NAME, TimeGames);
    kivra.SdkMgr.checkComments(choice.name, 0, ({ result, msg = '' }) => {
      if (!this.isValid || this.pending !== choice) return;
      if (result) this.create(choice);
      else this.refuseName(msg);
    });
  }

  private create(choice: Choice): void {
    console.log('请求创角', TimeGames);
    kivra.SdkMgr.wxReportPerformance(CREATING, TimeGames);
    kivra.Net.request(Proto_MAP.Login.MsgCreateRoleReq, choice);
  }

  private refuseName(reason: string): void {
    this.lock(undefined);
    refuse(reason);
    this.randomBtnClick();
  }

  /** The login screen goes on with a new role. */
  private answer(roleId: number | undefined): void {
    if (roleId === undefined || roleId > 0) return;
    this.lock(undefined);
    if (roleId !== NAME_TAKEN && roleId !== NAME_ILLEGAL) return;
    const reason = roleId === NAME_TAKEN ? lang.HaveExitName : lang.IllegalName;
    this.editName.placeholder = reason;
    // the typed name covers the placeholder
    refuse(reason);
  }

  override update(dt: number): void {
    super.update(dt);
    // no answer can come any more
    if (this.pending && !kivra.Net._isNetLink) this.lock(undefined);
  }

  private lock(choice: Choice | undefined): void {
    this.pending = choice;
    this.btnCreate.interactable = !choice;
    this.btnCreate.node.opacity = choice ? 160 : OPAQUE;
  }
}

/** Shows whether a button of a group is the chosen one. */
function mark(button: SpriteList, chosen: boolean): void {
  button.index = chosen ? 1 : 0;
  const light = button.node.find('ndLight');
  if (light) light.active = chosen;
}

/** A whole number from 1 to `count`, each as likely. */
function drawTo(count: number): number {
  return Math.floor(Math.random() * count) + 1;
}

register(role_create);
