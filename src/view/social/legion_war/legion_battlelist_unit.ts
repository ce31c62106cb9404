/*
 * Fills one seat of the list and starts a fight with whoever sits there. `initData` draws the seat
 * and keeps its data, as a click needs the name and the position later. Whether the player has
 * recovered is not part of that data: the click reads the global `ImRelive`, which the view around
 * the list keeps up to date.
 */
import type { AllianceWar } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { paintingOf } from '../../../helpers/things/figures';
import { ENOUGH_ON_DARK, look, SHORT_ON_DARK } from '../../../kit/text';
import { lang } from '../../../tables/lang_cn';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import type { legion_crest } from '../legions/legion_crest';
import { role } from '../legions/legions';

interface Seated {
  sceneData: AllianceWar.Seat;
  /** From 1, among all who are there. */
  pos: number;
}

const TEXT = { noLegion: 1001223, resting: 1001469 };
const [READY, FIGHTING] = [0, 1];
/**
 * Indexed by `status`, like `lang.StateName`, so a new status needs an entry in both.
 */
const COLORS = [ENOUGH_ON_DARK, look.accent.color, SHORT_ON_DARK];

/** Somebody on a field of the war between legions. */
export class legion_battlelist_unit extends BaseComponent {
  lbName!: Label;
  lbLegion!: Label;
  crest!: legion_crest;
  lbState!: Label;
  spHero!: Sprite;
  ndFight!: Node;
  ndOwn!: Node;
  ndButton!: Node;
  private data!: Seated;

  initData(_index: number, data: Seated): void {
    const { name, aid, aname, status = READY, head, outfit } = data.sceneData;
    const isOwn = aid === role().getRoleData()?.aid;
    this.data = data;
    this.lbName.string = name;
    this.lbLegion.string = aname || i18n(TEXT.noLegion);
    this.crest.setLegion(aid, aname);
    this.lbState.string = lang.StateName[status];
    this.lbState.node.color = COLORS[status];
    this.autoSetSprite(this.spHero, paintingOf(head, outfit) ?? '');
    this.ndFight.active = status === FIGHTING;
    // Fighting hides both the seal and the button. Otherwise a seat of the player's own legion has
    // the seal, and another one has the button only when ready; with status 2 it has neither.
    this.ndOwn.active = isOwn && status !== FIGHTING;
    this.ndButton.active = !isOwn && status === READY;
  }

  didClickFight(): void {
    const { sceneData, pos } = this.data;
    // Tested at the click and not when drawing, since the player's state can change while the seat
    // stays the same. If a battle is open already, the click is dropped without a word.
    if (!ImRelive) tell(TEXT.resting);
    else if (!isBattleOpen()) {
      const { MsgAlliWarBattleReq } = Proto_MAP.AllianceWar;
      // `pos` is the position among all seats, the player's own included, and not the row in the
      // list.
      askForBattle({ name: sceneData.name }, MsgAlliWarBattleReq, { sceneId: EnterSceneId, pos });
    }
  }
}

register(legion_battlelist_unit);
