import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { endlessTrial } from '../../../../content/rules/activities/endless_trial';
import { BaseComponent } from '../../../core/component/base_component';
import {
  Component,
  call,
  frameByName,
  type Label,
  moveTo,
  type Node,
  register,
  type Scroll,
  type Sprite,
  sequence,
} from '../../../engine';
import { Act } from '../../../entities/acts';
import { READY, TAKEN } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { figureOf } from '../../../helpers/things/figures';
import { isEndAct } from '../../../helpers/ways/gates';
import { drawEach } from '../../../kit/copies';
import { stepsReached } from '../../../kit/offers/milestone_track';
import { REWARD_CHESTS } from '../../../kit/offers/reward_row';
import { rulesOf } from '../../../mgrs/data/active/rules';
import type { fight_litpeomove_unit } from '../maps/fight_litpeomove_unit';

type Box = Partial<Activity.CondStatus>;

/** From one box to the next; the first stands as far from the beginning. */
const STEP = 150;
const END = 50;
/** Units in a second. */
const PACE = 30;
/** Between the edge and the player's name, before the first floor. */
const MARGIN = 8;
const FLOOR = 1001322;
const MATERIALS = ['', '-jade', '-silver', '-gold'];

/** The boxes of the trial, and how far the player has come. */
export class sky_way extends BaseComponent {
  scroll!: Scroll;
  ndTrack!: Node;
  ndFill!: Node;
  /** The sample of all boxes. */
  ndBox!: Node;
  ndWalker!: Node;
  figure!: fight_litpeomove_unit;
  lbName!: Label;
  private reached = -1;

  override onLoad(): void {
    const { name = '', head } = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
    this.lbName.string = name;
    this.figure.setData(figureOf(head) ?? 0);
    this.followState(() => this.show(), 'MsgEndLessInfoRsp', 'MsgUpdataEndLessRsp', 'MsgUpdataListRsp');
  }

  override start(): void {
    this.show();
  }

  private show(): void {
    const { statusList = [], totalPassLv = 0 } = kivra.NewStore.getData('EndLess');
    this.ndTrack.width = STEP * statusList.length + END;
    drawEach(this.ndBox, way_box, statusList, (box, entry, place) => {
      box.node.x = STEP * (place + 1);
      box.setBox(entry, place);
    });
    const floors = statusList.map(({ cond = 0 }) => cond);
    const reached = STEP * stepsReached(floors, totalPassLv);
    if (reached === this.reached) return;
    this.reached = reached;
    this.ndFill.width = reached;
    this.ndFill.active = reached > 0;
    this.walk(Math.max(MARGIN + this.lbName.node.width / 2, reached));
  }

  /** The way that has been reached comes into sight: from its left end, or where he stands, the player walks on. */
  private walk(to: number): void {
    const { scroll, ndWalker, figure } = this;
    scroll.scrollToOffset(Math.max(0, to - scroll.node.width / 2), 0);
    ndWalker.stopAllActions();
    ndWalker.x = Math.min(to, Math.max(ndWalker.x, scroll.offset.x));
    figure.act(Act.walk);
    const arrive = call(() => figure.act(Act.stand));
    ndWalker.runAction(sequence(moveTo((to - ndWalker.x) / PACE, to, ndWalker.y), arrive));
  }
}

/** A box of the trial. */
export class way_box extends Component {
  spChest!: Sprite;
  ndGlow!: Node;
  lbFloor!: Label;
  private box!: Box;
  private isOpening = false;

  override onLoad(): void {
    this.node.on('click', () => this.claim(), this);
  }

  setBox(box: Box, place: number): void {
    const { cond = 0, status = 0 } = box;
    this.box = box;
    this.spChest.spriteFrame = frameByName(REWARD_CHESTS[status] + MATERIALS[place % MATERIALS.length]);
    this.ndGlow.active = status === READY;
    this.lbFloor.string = i18n(FLOOR, cond);
    if (this.isOpening && status === TAKEN) this.showContent(cond);
  }

  private showContent(floor: number): void {
    this.isOpening = false;
    const rule = rulesOf(ACTIVITY.endlessTrial, endlessTrial.box).find(({ floors }) => floors === floor);
    kivra.ViewMgr.showRewardGet(rule?.reward ?? []);
  }

  private claim(): void {
    const { key, status } = this.box;
    if (status !== READY || isEndAct(ACTIVITY.endlessTrial)) return;
    this.isOpening = true;
    kivra.Net.request(Proto_MAP.Activity.MsgGetEndLessRwdReq, { key });
  }
}

register(sky_way);
register(way_box);
