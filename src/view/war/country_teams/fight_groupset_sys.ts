import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { dressButton } from '../../../kit/dress';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { ownSoldier } from '../country/soldiers';

/** Places of `formation` count from the leader, who stands to the right of his men. */
const SPREAD = 1.5;
const MIDDLE = 164;
/** Row of `i18n`. Each formation beats the one before it, the first the last. */
const BEATS = 2200010;

/** In which formation a team of the country war stands. */
export class fight_groupset_sys extends view_base {
  ndOptions!: Node[];
  /** Men of a formation, one each. */
  ndMen!: Node[];
  spMen!: Sprite[];
  ndSet!: Node;
  txtNames!: Label[];
  /** Which other one the chosen one beats. */
  txtEdge!: Label;
  private uid = 0;
  private formation = 0;

  override initData({ uid }: { uid: number }): void {
    this.uid = uid;
  }

  override initWidget(): void {
    for (const sprite of this.spMen) this.autoSetSprite(sprite, ownSoldier());
    for (const [place, label] of this.txtNames.entries()) label.string = nameOf(place + 1);
    this.followState(() => this.choose(this.current), 'MsgSelfTeamInfoUpdate');
    this.choose(this.current);
  }

  private get current(): number {
    return kivra.DataMgr.getDataInst('Battle').getMyTeamData(this.uid)?.military ?? 1;
  }

  choose(formation: number): void {
    this.formation = formation;
    for (const [place, light] of this.ndOptions.entries()) light.active = place + 1 === formation;
    dressButton(this.ndSet, formation === this.current ? 'off' : 'red');
    this.txtEdge.string = i18n(BEATS, nameOf(formation > 1 ? formation - 1 : this.ndOptions.length));
    const places = Config('formation')?.[formation]?.pos ?? [];
    for (const [place, man] of this.ndMen.entries()) {
      const [x, y] = places[place] ?? [0, 0];
      man.active = place < places.length;
      man.setPosition(MIDDLE + SPREAD * x, y);
      man.zIndex = -y;
    }
  }

  didClickSquare(): void {
    this.choose(1);
  }

  didClickWedge(): void {
    this.choose(2);
  }

  didClickWings(): void {
    this.choose(3);
  }

  didClickSet(): void {
    const { uid, formation: military } = this;
    if (military !== this.current) kivra.Net.request(Proto_MAP.CountryFight.MsgSelfTeamModifyReq, { uid, military });
  }
}

const nameOf = (formation: number) => Config('formation')?.[formation]?.name ?? '';

register(fight_groupset_sys);
