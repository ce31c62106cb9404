/*
 * Fills one seat and starts the fight for it. `initData` fixes the rank and passes the holder on
 * to `setData`, which draws him or a free seat. `didClickChange` uses both, and looks up the
 * player's own rank in the store.
 */
import type { FightParty } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { boolTourNowTimeState, TOURNAMENT_PHASE } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setLevelColor } from '../../../helpers/texts/colors';
import { figureOf, paintingAt } from '../../../helpers/things/figures';
import { lang } from '../../../tables/lang_cn';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

/** Rows of `i18n`. */
const TEXT = { before: 1001843, after: 1001948, isOwn: 1002159, isLower: 1002169 };

/** Where the name stands over the feet: with the level below it, or alone. */
const [NAME, NOBODY] = [163, 140];

/** A seat of the tournament, and who holds it. */
export class city_duel_unit extends BaseComponent {
  spHero!: Sprite;
  txtName!: Label;
  txtLevel!: Label;
  txtNum!: Label;
  ndButton!: Node;
  private rank = 1;
  private holder: FightParty.SeatHolder | undefined;

  initData(index: number, holder?: FightParty.SeatHolder): void {
    this.rank = index + 1;
    this.txtNum.string = i18n(TEXT.before) + this.rank + i18n(TEXT.after);
    this.setData(holder);
  }

  /**
   * May be called again with another holder or none; the rank stays as `initData` set it.
   */
  setData(holder?: FightParty.SeatHolder): void {
    const { spHero, txtName, txtLevel, ndButton } = this;
    this.holder = holder;
    spHero.node.active = !!holder;
    txtName.string = holder?.name || lang.ReadyMaster;
    txtName.node.y = holder ? NAME : NOBODY;
    txtLevel.node.active = !!holder;
    // Read only when the seat is drawn, so a new phase needs a new call. `city_duel3_sys` makes
    // one from `enter` as long as the final has not come.
    ndButton.active = boolTourNowTimeState().index === TOURNAMENT_PHASE.first;
    if (!holder) return;
    const { head, lv, roleId, outfit = 0 } = holder;
    // For the player himself no outfit is passed on; for others a missing one counts as 0. Without
    // a figure the head is used.
    const figure = figureOf(head, roleId === RoleId ? undefined : outfit) ?? head;
    this.autoSetSprite(spHero, paintingAt(figure) ?? '');
    setLevelColor(lv, txtLevel);
  }

  didClickChange(): void {
    const { rank, holder } = this;
    // Undefined for a player without a seat, who may then challenge any. Somebody on rank 3 is
    // turned away from a held rank 5, but may fight for a free rank 5 or for rank 2.
    const own = kivra.NewStore.getData('FirstList').list?.find(({ roleId }) => roleId === RoleId)?.rank;
    if (own === rank) tell(TEXT.isOwn);
    else if (own && own < rank && holder) tell(TEXT.isLower);
    else if (!isBattleOpen()) {
      askForBattle({ name: holder?.name }, Proto_MAP.FightParty.MsgFirstFightReq, { rank });
    }
  }
}

register(city_duel_unit);
