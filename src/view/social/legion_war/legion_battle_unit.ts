/*
 * Shows one battlefield as a building on the war's picture and lets the player enter it.
 * `initData` places the building, decides whether the field is open and keeps that answer together
 * with the id. A later click relies on both, so it agrees with what was last drawn. Entering
 * leaves the id in a global, from which the list of seats takes its title and its own requests,
 * and asks the server for the field.
 */
import { levelText } from '../../../../content/rules/terms';
import type { AllisceneRow } from '../../../../content/tables/social/legion.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { isWarRunning } from '../../../helpers/ways/legions';
import { look } from '../../../kit/text';

export interface Field {
  id: number;
  cfgScene: AllisceneRow;
  sceneData: { allCount: number; sceneCount: number; sceneAct: boolean };
  /** It is the hour of the war. */
  batIn: boolean;
}

const TEXT = { fighting: 1001211, closed: 1001212, refused: 1001222, over: 1001358 };
/** Where the fields stand in the picture, from the middle of its lower edge, and what stands there. */
const PLACES = [
  { x: 190, y: 280, picture: 'citybuild/camp', size: 0.62 },
  { x: -201, y: 544, picture: 'warbuild/pass', size: 0.84 },
  { x: 0, y: 652, picture: 'warbuild/town-3', size: 0.8 },
];
const SHADE = '#a3abc0';
const BRIGHT = '#ffffff';

/** A field of the war between legions: more of them open as more people come. */
export class legion_battle_unit extends BaseComponent {
  spPlace!: Sprite;
  ndFight!: Node;
  lbName!: Label;
  lbState!: Label;
  private id = 0;
  /**
   * The answer of the last `initData`. It is false before that, so an early click is refused.
   */
  private isOpen = false;

  initData(index: number, { id, cfgScene, sceneData, batIn }: Field): void {
    // `index` has to be 0, 1 or 2: there is no place beyond these, and taking one apart would
    // throw.
    const { x, y, picture, size } = PLACES[index];
    this.node.setPosition(x, y);
    // Only the picture is scaled; the name plate, the texts and the button keep their size.
    this.spPlace.node.scale = size;
    this.autoSetSprite(this.spPlace, `art/${picture}`);
    const { name = '', lv = 1, countlimit = 0 } = cfgScene;
    const { allCount, sceneCount, sceneAct } = sceneData;
    this.id = id;
    // Outside the hour of the war nothing opens a field. Within it, enough people in all or
    // `sceneAct` will do: with a `countlimit` of 30, an `allCount` of 38 opens it. A row without a
    // limit counts as 0, so it opens with the hour.
    this.isOpen = batIn && (allCount >= countlimit || sceneAct);
    this.lbName.string = `${name} ${levelText(lv)}`;
    this.lbState.string = this.isOpen ? i18n(TEXT.fighting, sceneCount) : i18n(TEXT.closed);
    this.lbState.node.color = this.isOpen ? look.accent.color : look.scene.color;
    this.ndFight.active = this.isOpen;
    // Both cases are set, so a field filled again after it has opened does not keep its shade.
    this.spPlace.node.color = this.isOpen ? BRIGHT : SHADE;
  }

  didClickEnter(): void {
    const { id: sceneId } = this;
    // A closed field is refused first. The clock is asked again after that, because the war may
    // have ended since `isOpen` was stored.
    if (!this.isOpen) tell(TEXT.refused);
    else if (!isWarRunning()) tell(TEXT.over);
    else {
      // Set before the request goes out, so that the id is there for a view opened by the answer.
      globalThis.EnterSceneId = sceneId;
      kivra.Net.request(Proto_MAP.AllianceWar.MsgEnterSceneReq, { sceneId });
    }
  }
}

register(legion_battle_unit);
