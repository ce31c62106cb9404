/*
 * Draws the current floor of the box game and leads to the choice of its great prize. State comes
 * from OpenBox in the store: showFloor finds the first unfinished floor, draws the great prize and
 * hands boxesOf to the grid, either at once or after a shuffle. A floor of status 0 has no great
 * prize yet and shows a preview; after the choice its status is the prize's number, and the boxes
 * can be opened with keys.
 */
import { ACTIVITY } from '../../../../content/names';
import { festivalBoxes as rules } from '../../../../content/rules/activities/festivals';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { openItemView } from '../../../helpers/things/items';
import type { countdown } from '../../../kit/controls/countdown';
import type { row_grid } from '../../../kit/row_grid';
import type { CellItem } from '../../../kit/things/item_cell';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';
import { boxPrice, currentFloor, type Floor } from './floors';
import { type Box, halloween_box_unit } from './halloween_box_unit';

const { festivalBoxes: actId } = ACTIVITY;
/**
 * Shown as the floor once all are finished and there is no current one.
 */
const LAST_FLOOR = 5;
const places = Array.from({ length: 25 }, (_, place) => place);
/**
 * Counted from 0, the centre of five rows of five: 2 * 5 + 2.
 */
const MIDDLE = 12;
/** Seconds until the boxes of a shuffle have closed. */
const CLOSING = 1;

const TEXTS = { rules: 1002622, floor: 1002623, allDone: 1002628 };

/** Floors of closed boxes: in one of them lies the great prize that the player has chosen, and the way up. */
export class halloween_box_sys extends view_base {
  time!: countdown;
  lbFloor!: Label;
  spKey!: Sprite;
  lbKeys!: Label;
  great!: row_grid<halloween_box_unit>;
  boxes!: row_grid<halloween_box_unit>;
  private look: number | undefined;
  /** As it was drawn last. */
  private floor: Floor | undefined;
  /**
   * Kept as one function because unschedule must get the same one that scheduleOnce got. It reads
   * the floor when it runs, not when it is scheduled.
   */
  private readonly showClosed = () => this.boxes.showItem(this.boxesOf(this.floor));

  override initData({ showType }: Partial<ActivityPageData> = {}): void {
    this.look = showType;
  }

  override initWidget(): void {
    this.followState(() => this.showFloor(), 'MsgOpenBoxInfoRsp', 'UpdateActData');
    this.followBag(() => this.showKeys());
    // What the store already holds is drawn right away below, and the reply draws it again.
    kivra.Net.request(Proto_MAP.Activity.MsgOpenBoxInfoReq);
    this.showFloor();
    this.showKeys();
  }

  private get endTime(): number {
    return kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(actId);
  }

  private showKeys(): void {
    const { id } = boxPrice();
    if (!id) return;
    this.autoSetItemSprite(this.spKey, id, 1, null, false, true);
    this.lbKeys.string = `${Config('item')?.[id]?.name}：${kivra.DataMgr.getDataInst('Bag').getItemCount(id)}`;
  }

  private showFloor(): void {
    const { boxStatus } = kivra.NewStore.getData('OpenBox');
    this.time.countToEndOf(actId);
    this.showKeys();
    if (!boxStatus || !boxPrice().id) return;
    const before = this.floor;
    const floor = currentFloor();
    this.floor = floor;
    this.lbFloor.string = i18n(TEXTS.floor, floor?.pos ?? LAST_FLOOR);
    this.great.showItem([this.greatOf(floor)]);
    // A redraw still pending from an earlier shuffle is dropped, since this call draws or
    // schedules its own.
    this.unschedule(this.showClosed);
    // Shuffles only when the status changes on the same floor, as from 0 to 2 when a prize is
    // chosen. The first drawing and a move to another floor are shown at once. The delay lets the
    // boxes close over the preview before their contents are replaced.
    if (before && before.pos === floor?.pos && before.status !== floor.status) {
      for (const box of this.boxes.node.getComponentsInChildren(halloween_box_unit)) box.shuffle();
      this.scheduleOnce(this.showClosed, CLOSING);
    } else this.showClosed();
  }

  /** Where the great prize of a floor is chosen. */
  private get choice(): Box {
    return { endTime: this.endTime, clickAdd: () => this.didClickGreat() };
  }

  private greatOf(floor?: Floor): Box {
    // The status counts prizes from 1, so status 2 takes the prize at index 1. With status 0 or no
    // floor, the place for choosing is shown instead.
    const prize = floor?.status && this.prizesOf(floor.pos)[floor.status - 1];
    return prize ? { ...prize, endTime: this.endTime } : this.choice;
  }

  private prizesOf(floor: number): CellItem[] {
    const prizes = rulesOf(actId, rules.great).filter(prize => prize.floor === floor);
    // Of each rule only the first reward counts, so a prize's place here matches the number sent
    // when it is chosen.
    return prizes.flatMap(({ reward = [] }) => reward.slice(0, 1));
  }

  /** What may be there, until the great prize is chosen; then 25 boxes. */
  private boxesOf(floor?: Floor): Box[] {
    const { endTime } = this;
    const costItem = boxPrice();
    // No great prize is chosen yet, so the preview rules decide what is shown, one of them marking
    // the place for the choice.
    if (floor && !floor.status) {
      return rulesOf(actId, rules.preview).map(({ isChosen, reward = [] }) =>
        isChosen ? this.choice : { ...reward[0], endTime },
      );
    }
    const { openBox = [] } = kivra.NewStore.getData('OpenBox');
    return places.map((place): Box => {
      // The store counts boxes from 1, so the box at index 0 is looked up as 1.
      const [prize] = openBox.find(({ pos }) => pos === place + 1)?.reward ?? [];
      // Comes before the check for a prize, so the middle is given up to the choice even if its
      // box was opened.
      if (!floor && place === MIDDLE) return this.choice;
      if (prize) return { ...prize, endTime };
      // Still closed. Once all floors are done it carries no cost, and a click then runs clickAdd,
      // which tells that all is done.
      return { ...this.choice, showBg: true, costItem: floor && costItem };
    });
  }

  private didClickGreat(): void {
    const { floor, endTime, look: showType } = this;
    if (!floor) {
      tell(TEXTS.allDone);
      return;
    }
    const floors = new Set(rulesOf(actId, rules.great).map(({ floor }) => floor));
    const itemList = Object.fromEntries([...floors].map(each => [each, this.prizesOf(each)]));
    // What is called status here is the number of the present floor, not the floor's own status.
    kivra.ViewMgr.showUI('halloween_boxreward_sys', null, 0, { status: floor.pos, itemList, endTime, showType });
  }

  /** Tells where more are to be had. */
  didClickKeys(): void {
    const { id } = boxPrice();
    if (id) openItemView(id);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(TEXTS.rules));
  }
}

register(halloween_box_sys);
