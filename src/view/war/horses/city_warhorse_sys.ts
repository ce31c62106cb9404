/*
 * Keeps what the server has told about the horses in one `state` and draws the whole window from
 * it. A full reply replaces that state; the replies to a new list, a training and a claim patch
 * it, and the `show` methods then redraw what has changed. Clicks never touch the state: they send
 * a request or open another view, so the window changes only when a reply comes. A request every
 * few seconds brings in what has changed elsewhere, while the countdown runs on its own each
 * second.
 */
import type { TrainHorses } from '../../../../content/made/messages';
import { COUNTER, CURRENCY, SETTING } from '../../../../content/names';
import { levelText } from '../../../../content/rules/terms';
import { frameByName, type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { nextRefresh } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getMoneyCount, getNetCount } from '../../../helpers/things/counts';
import { itemEnough } from '../../../helpers/things/prices';
import { getRewardItemData, multiplied, type RewardEntry } from '../../../helpers/things/rewards';
import { getPreSeconds, getTimeDownStrAtSecond } from '../../../helpers/time';
import type { progress_bar } from '../../../kit/progress_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

/**
 * Keys of texts. `tell`, `showRule` and the reward view get the bare key; the others are turned
 * into text here by `i18n`.
 */
const TEXT = {
  progress: 1001323,
  refresh: 1001324,
  rules: 1001341,
  tamed: 2200015,
  losing: 1001346,
  levelReward: 1001330,
  lastLevel: 1001463,
};
/** Seconds between two looks at what the server knows. */
const LOOK = 5;
/** In which the player sees a tamed horse before what it brings. */
const GLANCE = 2;
/** Row of `refreshlist`. */
const NEW_HORSES = 4;

/** What a training level takes; 0 the last one. */
function lengthOf(level: number): number {
  // A level without a row gives 0 as well, just like the last one. A row with `lowexp` 10 and
  // `highexp` 30 gives 20.
  const { lowexp = 0, highexp = 0 } = Config('trainexp')?.[level] ?? {};
  return Math.max(0, highexp - lowexp);
}

/** The pasture: horses to be tamed, what that has brought so far, and who guards the level. */
export class city_warhorse_sys extends view_base {
  txtLevel!: Label;
  ndExp!: progress_bar;
  txtNowMaxName!: Label;
  /** Behind the chest while rewards wait. */
  ndLight!: Node;
  spChest!: Sprite;
  ndClaim!: Node;
  /** Who guards the level. */
  spMyHero!: Sprite;
  txtMyName!: Label;
  rtTime!: RichText;
  txtChangeTime!: Label;
  txtArtificeTime!: Label;
  vexaNum!: price_tag;
  // by the places of the horses
  ndHorse!: Node[];
  spHorse!: Sprite[];
  vexaHorse!: Sprite[];
  txtHorseName!: Label[];
  rtHorseTime!: RichText[];
  ndHave!: Node[];

  /**
   * Empty until the first reply, so each reader needs a fallback for a missing field. Patches
   * build a new object instead of writing into the reply that is kept here.
   */
  private state: Partial<TrainHorses.MsgHorsesInfoRsp> = {};

  /**
   * Draws once from the empty state, so that the window has defined contents before any reply. The
   * listeners are added before `look` sends its request, so the reply finds them in place.
   */
  override initWidget(): void {
    this.vexaNum.setPrice({ id: CURRENCY.gold, count: this.price });
    this.showState();
    this.showTime();
    this.addStateLister(state => {
      this.state = state;
      this.showState();
    }, 'MsgHorsesInfoRsp');
    // This reply brings the horses alone; levels, experience and `trainWin` have to survive it,
    // hence the patch and the smaller redraw.
    this.addStateLister(({ list }) => {
      this.state = { ...this.state, horseList: list };
      this.showHorses();
    }, 'MsgTrainListRsp');
    this.addStateLister(reply => this.didTrain(reply), 'MsgTrainRsp');
    this.addStateLister(reply => this.didClaim(reply), 'MsgTrainRwdInfoRsp');
    this.addStateLister(log => this.showLog(log), 'MsgTrainLogRsp');
    this.followState(() => this.showCounts(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.look();
    // A schedule first fires after its interval has passed, which is why `look` and `showTime` are
    // also called directly above.
    this.schedule(() => this.look(), LOOK);
    this.schedule(() => this.showTime(), 1);
  }

  private look(): void {
    kivra.Net.request(Proto_MAP.TrainHorses.MsgHorsesInfoReq);
  }

  // ---- what is to be seen

  private showState(): void {
    const { horselv = 0, maxHorseRole: best } = this.state;
    const { robotname = '', robotpic, quality } = Config('horsepass')?.[horselv] ?? {};
    // Without a picture in the row the sprite keeps the one it has.
    if (robotpic) this.autoSetSprite(this.spMyHero, `art/bookfigure/${robotpic}`);
    setTxtItemColor(this.txtMyName, { name: robotname, quality });
    this.txtNowMaxName.string = best?.name ? `榜首 ${best.name}  ${levelText(best.lv)}` : '';
    this.showLevel();
    this.showHorses();
    this.showCounts();
  }

  private showLevel(): void {
    const { horselv = 0, curhorselv = 0, horseexp = 0 } = this.state;
    // The lowest level whose reward has not been claimed is the one shown; with 0 or nothing
    // there, the level reached is shown instead.
    const level = curhorselv || horselv;
    const length = lengthOf(level);
    const isWaiting = curhorselv > 0 && curhorselv < horselv;
    this.ndLight.active = isWaiting;
    this.ndClaim.active = isWaiting;
    this.spChest.spriteFrame = frameByName(isWaiting ? 'chest-ready-gold' : 'chest');
    this.txtLevel.string = level ? levelText(level) : '';
    // Level 0 is settled first: a level without a row also has length 0 and would otherwise end up
    // in the branch for `MAX`.
    if (!level) this.ndExp.setProgress(0);
    else if (!length) this.ndExp.setProgress(1, 'MAX');
    else {
      // `horseexp` counts within `horselv`, so the full lengths of the unclaimed levels below it
      // are added. With `curhorselv` 3, `horselv` 5, `horseexp` 1 and lengths of 10 and 20 for
      // levels 3 and 4, the bar gets 31 of 10.
      let gained = horseexp;
      for (let each = level; each < horselv; each++) gained += lengthOf(each);
      this.ndExp.setCount(gained, length);
    }
  }

  private showHorses(): void {
    const { horseList = [] } = this.state;
    this.ndHorse.forEach((node, place) => {
      // The list may come in any order, since a horse is found by `pos` and not by its index:
      // `pos` 4 goes to place 3. A place without a horse, or with one that has no row, is hidden
      // and keeps its old contents until it is filled again.
      const horse = horseList.find(({ pos }) => pos === place + 1);
      const row = Config('horse')?.[horse?.horseId ?? 0];
      node.active = !!row;
      if (!horse || !row) return;
      const { name, quality = 1, model, limit } = row;
      this.autoSetSprite(this.spHorse[place], `art/horse/${model}`);
      this.vexaHorse[place].spriteFrame = frameByName(`horse-mat-${quality}`);
      setTxtItemColor(this.txtHorseName[place], { name, quality });
      this.ndHave[place].active = horse.get;
      // Empty for a tamed horse, because `ndHave` takes the same spot below the name.
      this.rtHorseTime[place].string = horse.get ? '' : i18n(TEXT.progress, `${horse.point}/${limit}`);
    });
  }

  private showCounts(): void {
    this.txtChangeTime.string = getNetCount(COUNTER.taming);
    this.txtArtificeTime.string = getNetCount(COUNTER.horses);
  }

  private showTime(): void {
    this.rtTime.string = i18n(TEXT.refresh, getTimeDownStrAtSecond(nextRefresh(NEW_HORSES) - getPreSeconds()));
  }

  // ---- horses

  didClickHorse(_event: unknown, place: unknown): void {
    // The place comes from the button's `data`, from 0; place 3 looks for `pos` 4. An empty place
    // finds nothing and the click does nothing.
    const item = this.state.horseList?.find(({ pos }) => pos === Number(place) + 1);
    if (item?.get) tell(TEXT.tamed);
    else if (item) kivra.ViewMgr.showUI('city_warhorse2_pop', null, 0, { item });
  }

  private didTrain({ pos, point, get, multiple, horseexp, horselv, curhorselv }: TrainHorses.MsgTrainRsp): void {
    const { horseList = [] } = this.state;
    const horse = horseList.find(each => each.pos === pos);
    // Compares with the state before this reply, so the reward is shown only when the horse turns
    // from untamed to tamed. This has to come before the state is replaced below.
    if (get && horse && !horse.get) {
      const { reward = 0 } = Config('horse')?.[horse.horseId] ?? {};
      this.showGains(multiplied(getRewardItemData(reward, false), multiple), GLANCE);
    }
    // Only the trained horse is copied with its new values. If no horse stands at `pos`, nothing
    // matches and the list keeps its entries.
    const trained = horseList.map(each => (each === horse ? { ...each, point, get } : each));
    this.state = { ...this.state, horseList: trained, horseexp, horselv, curhorselv };
    // A full redraw, since a new `horselv` also brings another guardian and another bar.
    this.showState();
  }

  private showGains(gains: RewardEntry<number>[], delay = 0): void {
    // Even without a delay this waits for the scheduler, so the reply has been handled and drawn
    // before the rewards open.
    this.scheduleOnce(() => kivra.ViewMgr.showRewardGet(gains), delay);
  }

  private get price(): number {
    return Number(setting(SETTING.horsesPrice, 0));
  }

  didClickRefresh(): void {
    if (!itemEnough({ id: CURRENCY.gold, count: this.price, showpop: true })) return;
    const refresh = () => kivra.Net.request(Proto_MAP.TrainHorses.MsgTrainListReq);
    // Asks first if a horse has points but is not tamed yet, such as one at 2 of 3. Horses at 0
    // points or already tamed do not count, and without a list there is no question.
    const isBegun = this.state.horseList?.some(({ point, get }) => point && !get);
    if (isBegun) kivra.ViewMgr.showAlert({ describe: i18n(TEXT.losing), sureCallback: refresh });
    else refresh();
  }

  // ---- levels

  didClickBoss(): void {
    const { horselv: bossLv, trainWin } = this.state;
    // Does nothing while the level is 0 or not known yet.
    if (bossLv) kivra.ViewMgr.showUI('city_warhorse_pop', null, 0, { bossLv, trainWin });
  }

  /** What the level will bring. */
  didClickReward(): void {
    const { horselv = 0 } = this.state;
    if (!lengthOf(horselv)) tell(TEXT.lastLevel);
    else {
      const reward = getRewardItemData(Config('horsepass')?.[horselv]?.reward ?? 0);
      kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, { reward, txtNameId: TEXT.levelReward });
    }
  }

  didClickGet(): void {
    kivra.Net.request(Proto_MAP.TrainHorses.MsgTrainOneKeyRwdReq);
  }

  private didClaim({ curhorselv, multiple }: TrainHorses.MsgTrainRwdInfoRsp): void {
    const gains: RewardEntry<number>[] = [];
    // Collects the levels from the old `curhorselv` up to, but not including, the new one: from 3
    // to 5 these are levels 3 and 4. It reads the old state, so it must run before the patch
    // below. If the old level is unknown, the loop starts at its own end and nothing is shown.
    for (let level = this.state.curhorselv ?? curhorselv; level < curhorselv; level++) {
      gains.push(...getRewardItemData(Config('horsepass')?.[level]?.reward ?? 0, false));
    }
    if (gains.length) this.showGains(multiplied(gains, multiple));
    this.state = { ...this.state, curhorselv };
    this.showLevel();
  }

  // ---- other buttons

  didClickLog(): void {
    kivra.Net.request(Proto_MAP.TrainHorses.MsgTrainLogReq);
  }

  /**
   * Missing lists count as empty. The entries are copied with their mark, so the reply itself is
   * not changed.
   */
  private showLog({ serLog = [], ownLog = [] }: TrainHorses.MsgTrainLogRsp): void {
    kivra.ViewMgr.showUI('city_log_sys', null, 0, {
      serLog: serLog.map(entry => ({ ...entry, showType: 1 as const })),
      ownLog: ownLog.map(entry => ({ ...entry, showType: 2 as const })),
    });
  }

  didClickBook(): void {
    kivra.ViewMgr.showUI('city_book2_sys');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }

  /** 0 tries to train, 1 fights. */
  didClickAdd(_event: unknown, kind: unknown): void {
    // `COUNTER.horses` is the counter of the fights; `showCounts` writes it beside the second plus
    // button.
    const id = kind ? COUNTER.horses : COUNTER.taming;
    kivra.ViewMgr.showBuyCount({ id, cost: getMoneyCount(id) });
  }
}

register(city_warhorse_sys);
