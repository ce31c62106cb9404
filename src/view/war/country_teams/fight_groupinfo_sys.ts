import { SETTING } from '../../../../content/names';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { paintingOf } from '../../../helpers/things/figures';
import type { row_grid } from '../../../kit/row_grid';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import { ownSoldier } from '../country/soldiers';
import type { fight_groupinfo_unit } from './fight_groupinfo_unit';

const OWNED = 1002482;

/** The player's three teams of the country war: who is in them, in which formation, and how they are. */
export class fight_groupinfo_sys extends view_base {
  svTeams!: row_grid<fight_groupinfo_unit>;
  txtCure!: Label;
  /** The first heroes of the line-up, the leader in the middle. */
  spHeroes!: Sprite[];
  spSoldiers!: Sprite[];

  override initWidget(): void {
    // who stands in any team can't join another one, whichever is drawn first
    globalThis.GroupUid = Object.fromEntries(
      this.teams.map(({ uid, list }) => [uid, (list ?? []).map(member => member.uid)]),
    );
    this.showTeams();
    this.showCure();
    this.showCamp();
    this.followState(() => this.showTeams(), 'MsgSelfTeamInfoUpdate', 'MsgExploitInfoUpdate');
    // what could not be saved is as it was
    this.addStateLister(() => this.showTeams(), 'MsgError');
    this.followBag(() => this.showCure());
  }

  private get teams() {
    return kivra.NewStore.getData('fightWorld').ownteamlist ?? [];
  }

  private showTeams(): void {
    this.svTeams.showItem(this.teams);
  }

  private showCure(): void {
    const [cure] = setting(SETTING.warCure, []);
    this.txtCure.string = i18n(OWNED, kivra.DataMgr.getDataInst('Bag').getItemCount(Number(cure)));
  }

  private showCamp(): void {
    for (const sprite of this.spSoldiers) this.autoSetSprite(sprite, ownSoldier());
    const heroes = kivra.DataMgr.getDataInst('Card').getGroupData().list ?? [];
    for (const [place, sprite] of this.spHeroes.entries()) {
      const look = paintingOf(heroes[place]?.id);
      sprite.node.active = !!look;
      if (look) this.autoSetSprite(sprite, look);
    }
  }
}

register(fight_groupinfo_sys);
