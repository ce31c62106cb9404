/*
 * Runs the card game from the TurnCard slice of the store. The replies named in initWidget lead to
 * show, which draws the chapter, the great heroes, the cards and the two areas from that slice. A
 * click on a card only sends a request; the card opens once its hero stands in turnCard. The page
 * itself holds just whether the player has begun and how many free cards are left, and show sets
 * the latter again from the store.
 */
import type { Slices } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY } from '../../../../content/names';
import { cardFlip as rules } from '../../../../content/rules/activities/card_flip';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { itemEnough } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import type { row_grid } from '../../../kit/row_grid';
import { ENOUGH_ON_DARK, look } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { draw_view } from '../draws/draw_view';
import type { act_revelry_flip_board_unit } from './act_revelry_flip_board_unit';

const TEXTS = {
  start: 1002561,
  cores: 1002562,
  free: 1002563,
  nextCard: 1002564,
  nextStage: 1002565,
  pay: 1002569,
  tooPoor: 1001074,
  rules: 1002559,
};
/**
 * Places on the table run from 0 to 19, the positions in requests and in turnCard from 1 to 20.
 */
const CARDS = 20;
const CURRENT = 1;
/** What the player remembers until the day ends. */
const PLAYED = 'play_revelry_flip';
/** Seconds in which the last card of a stage can still be seen. */
const LAST_GLANCE = 1.4;

/** Twenty cards lie on a table, stage after stage; heroes hide beneath. */
export class act_revelry_flip_unit extends draw_view {
  spChapter!: Sprite;
  /** All that is hidden until the player begins. */
  ndGame!: Node;
  ndCover!: Node;
  lbStart!: Label;
  lbCores!: Label;
  /** The great heroes of the stage: their places, ticks and names. */
  cores!: Node[];
  ticks!: Node[];
  names!: Label[];
  vwCards!: row_grid<act_revelry_flip_board_unit>;
  lbFree!: Label;
  ndNext!: Node;
  lbNext!: Label;
  next!: countdown;
  override ActId = ACTIVITY.cardFlip;
  private hasStarted = false;
  /** Cards that cost nothing; what was just asked for is taken off. */
  private free = 0;

  override initWidget(): void {
    this.lbCores.string = i18n(TEXTS.cores);
    this.lbNext.string = i18n(TEXTS.nextCard);
    this.followState(() => this.show(), 'MsgTurnCardInfoRsp', 'MsgNextTurnCardRsp', 'UpdateActData');
    this.show();
    this.ask();
  }

  private readonly ask = () => kivra.Net.request(Proto_MAP.Activity.MsgTurnCardInfoReq);

  private get state(): Partial<Slices['TurnCard']> {
    return kivra.NewStore.getData('TurnCard');
  }

  /**
   * Falls back to the first event if none is current, and to 1 while there is no list yet, so the
   * tables can be asked for a stage before the first reply.
   */
  private get stage(): number {
    const { eventList = [] } = this.state;
    return (eventList.find(({ status }) => status === CURRENT) ?? eventList[0])?.pos ?? 1;
  }

  /**
   * Compares with the number of rows in the table, so stages have to be numbered from 1 without
   * gaps.
   */
  private get isLast(): boolean {
    return this.stage >= Object.keys(Config('classic') ?? {}).length;
  }

  /** All its cards are turned. */
  private get isComplete(): boolean {
    return this.state.turnCard?.length === CARDS;
  }

  /**
   * The last stage stays open even when all its cards are turned, as none follows. Any other
   * closes when it is complete, and the cover then offers the next one.
   */
  private get isOpen(): boolean {
    return this.isLast || (this.hasStarted && !this.isComplete);
  }

  private show(): void {
    const { count = 0, nextTime = 0 } = this.state;
    this.free = count;
    this.lbFree.string = i18n(TEXTS.free) + count;
    this.ndNext.active = !!nextTime;
    // Asks again one second after the countdown is over, to learn of the new free card. A time of
    // 0 asks nothing, or an idle countdown would keep sending requests.
    this.next.countTo(nextTime, () => nextTime && this.scheduleOnce(this.ask, 1));
    // Once true it stays true while the page lives; the note of the day only spares the player the
    // cover when he comes back.
    this.hasStarted ||= !!kivra.DataMgr.getDataInst('Role').getDailyValue(PLAYED);
    this.autoSetSprite(this.spChapter, `uibg/${Config('classic')?.[this.stage]?.pic}`);
    this.showCores();
    this.showCards();
    // With the twentieth card the table is still shown but no longer open. Its turn takes two
    // halves of 0.2 seconds, so the wait of 1.4 leaves about a second to see the hero before the
    // cover comes.
    if (this.ndGame.active && !this.isOpen) this.scheduleOnce(this.showAreas, LAST_GLANCE);
    else this.showAreas();
  }

  /**
   * Reads the state when it runs, not when it is scheduled, so a delayed call still fits what has
   * come in meanwhile.
   */
  private readonly showAreas = () => {
    this.lbStart.string = i18n(this.isComplete ? TEXTS.nextStage : TEXTS.start);
    this.ndGame.active = this.isOpen;
    this.ndCover.active = !this.isOpen;
  };

  /** The great heroes of this stage. */
  private coreIds(): number[] {
    const { cards = [] } = this.rulesOf(rules.stage).find(({ stage }) => stage === this.stage) ?? {};
    return cards.flatMap(({ hero, isGreat }) => (isGreat ? hero : []));
  }

  private showCores(): void {
    const ids = this.coreIds();
    for (const [place, core] of this.cores.entries()) {
      // Places past the end of the list are switched off with their tick and name, so what the
      // lines below write there is not seen.
      core.active = place < ids.length;
      const isFound = !!this.state.turnCard?.some(({ id }) => id === ids[place]);
      this.ticks[place].active = isFound;
      this.names[place].string = nameOf(ids[place]);
      this.names[place].node.color = isFound ? ENOUGH_ON_DARK : look.onDark.color;
    }
  }

  /**
   * A place without an entry in turnCard has no hero and lies face down. Heroes already found are
   * kept face down as well until the player has begun, unless the stage is complete or the last.
   */
  private showCards(): void {
    const { turnCard = [] } = this.state;
    const cores = this.coreIds();
    this.vwCards.showItem(
      Array.from({ length: CARDS }, (_, place) => {
        const id = turnCard.find(({ pos }) => pos === place + 1)?.id;
        return {
          id,
          name: nameOf(id),
          kernel: cores.includes(id ?? 0),
          open: !!id && (this.hasStarted || this.isOpen || this.isComplete),
          click: () => this.flip(place + 1),
        };
      }),
    );
  }

  /**
   * Does nothing once the activity has ended, before the list of events is there, or for a card
   * that is already turned.
   */
  private flip(pos: number): void {
    const { cost: count = 0, eventList, turnCard = [] } = this.state;
    if (isEndAct(this.ActId) || !eventList || turnCard.some(card => card.pos === pos)) return;
    const turn = () => kivra.Net.request(Proto_MAP.Activity.MsgTurnCardReq, { pos });
    if (this.free > 0) {
      // Taken off before the reply comes: with one free card, two quick clicks send one request
      // and then bring up the question about gold. The next show puts the stored count back.
      this.free--;
      turn();
      return;
    }
    // The gold is looked at only when the player agrees, so it is the amount he has at that moment
    // that counts.
    const sureCallback = () => {
      if (itemEnough({ id: CURRENCY.gold, count })) turn();
      else kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.tooPoor) });
    };
    kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.pay, count), sureCallback });
  }

  /**
   * A complete stage needs the server for the next one, and the redraw comes with its reply.
   * Otherwise nothing is sent, so the page has to draw itself here.
   */
  onClickStart(): void {
    if (isEndAct(this.ActId)) return;
    kivra.DataMgr.getDataInst('Role').setDailyValue(PLAYED, true);
    this.hasStarted = true;
    if (this.isComplete) kivra.Net.request(Proto_MAP.Activity.MsgNextTurnCardReq);
    else this.show();
  }

  /**
   * The popup matches prizes to stages by their place, so the prize rules have to be in the order
   * of the stages.
   */
  onClickAward(): void {
    kivra.ViewMgr.showUI('act_revelry_flip_rule_sys', null, 0, {
      curIdx: this.stage,
      curGet: this.isComplete,
      actData: this.rulesOf(rules.prize),
    });
  }

  /** Puts a question mark into the title bar. */
  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXTS.rules);
  }
}

const nameOf = (id = 0): string => Config('item')?.[id]?.name ?? '';

register(act_revelry_flip_unit);
