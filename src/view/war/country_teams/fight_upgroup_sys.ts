import type { CountryFight } from '../../../../content/made/messages';
import { register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import { view_base } from '../../view_base';
import type { fight_upgroup_unit } from './fight_upgroup_unit';

const TEAMS = [1, 2, 3];

interface OpenData {
  /** The teams in the order in which they fight. */
  teamUid?: number[];
  cityId: number;
}

/** In which order the player's teams defend the seat of his city. */
export class fight_upgroup_sys extends view_base {
  svTeams!: row_grid<fight_upgroup_unit>;
  private order = TEAMS;
  private cityId = 0;

  override initData({ teamUid, cityId }: OpenData): void {
    this.order = teamUid?.length ? teamUid : TEAMS;
    this.cityId = cityId;
  }

  override initWidget(): void {
    this.showTeams();
    this.addStateLister(({ list = TEAMS }: CountryFight.MsgModifyOwnerTeamRsp) => {
      this.order = list;
      this.showTeams();
    }, 'MsgModifyOwnerTeamRsp');
  }

  /** The view of the city shows them as well. */
  override onDestroy(): void {
    super.onDestroy();
    if (!kivra.ViewMgr.isResetting) {
      kivra.Net.request(Proto_MAP.CountryFight.MsgCityOwnerInfoReq, { cityId: this.cityId });
    }
  }

  private showTeams(): void {
    this.svTeams.showItem(this.order.map(uid => ({ uid, clickBack: (place: number) => this.move(place) })));
  }

  /** The last one goes up, the other two change places. */
  private move(place: number): void {
    const [first, second, third] = this.order;
    const list = place === 2 ? [first, third, second] : [second, first, third];
    kivra.Net.request(Proto_MAP.CountryFight.MsgModifyOwnerTeamReq, { list });
  }
}

register(fight_upgroup_sys);
