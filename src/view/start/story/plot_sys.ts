import { SETTING } from '../../../../content/names';
import {
  cutMarkup,
  escapeMarkup,
  type Label,
  type Node,
  type RichText,
  register,
  type Scroll,
  visibleLength,
} from '../../../engine';
import { formatString } from '../../../helpers/texts/text';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { talkers } from './talkers';

/** In `lines`. */
const PLAYER = 1;
const SECONDS_PER_CHARACTER = 0.02;
const UNTIL_TAP = -1;

/** A talk before or after a fight: one line after the other, typed out. */
export class plot_sys extends view_base {
  downPlotName!: Label;
  downPlotTxt!: RichText;
  vwTxt!: Scroll;
  /** Asks for a tap. */
  ndContinue!: Node;
  talkers!: talkers;

  private lineIds: readonly number[] = [];
  private next = 0;
  private text = '';
  private length = 0;
  private shown = 0;
  private sinceCharacter = 0;
  /** Seconds that a whole line stands; below 0 until a tap. */
  private delay = UNTIL_TAP;
  private wait: number | undefined;
  private isOver = false;
  private finished: (() => void) | undefined;

  /** Gets the rows of `lines` to tell. */
  override initData(lineIds: readonly number[] = []): void {
    this.lineIds = lineIds;
    if (globalThis.AutoChallenge) this.delay = setting(SETTING.readingSeconds, UNTIL_TAP);
    this._showDialogue();
  }

  /** What follows the talk, however it ends. */
  setPlotEndFinish(call: () => void): void {
    // a talk without lines was over before anybody could wait for it
    if (this.isOver) call();
    else this.finished = call;
  }

  private _showDialogue(): void {
    const line = Config('lines')?.[this.lineIds[this.next]];
    if (!line) {
      this.plotEnd();
      return;
    }
    this.next++;
    this.wait = undefined;
    this.shown = 0;
    this.sinceCharacter = 0;
    const { roleData } = kivra.NewStore.getData('roleInfo');
    const isPlayer = line.type === PLAYER;
    const playerName = roleData?.name ?? '';
    this.text = formatString(line.lines, escapeMarkup(playerName));
    this.length = visibleLength(this.text);
    this.downPlotTxt.string = '';
    this.downPlotName.string = isPlayer ? playerName : (line.npcName ?? '');
    this.ndContinue.active = false;
    const picture = isPlayer ? Config('card')?.[roleData?.head ?? 0]?.card : line.bossicon;
    this.talkers.speak(picture ?? '', isPlayer);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.wait === undefined) this.type(dt);
    else if (this.wait >= 0) this.rest(this.wait, dt);
  }

  private type(dt: number): void {
    this.sinceCharacter += dt;
    if (this.sinceCharacter < SECONDS_PER_CHARACTER) return;
    this.sinceCharacter = 0;
    this.show(this.shown + 1);
  }

  private show(count: number): void {
    this.shown = count;
    this.downPlotTxt.string = cutMarkup(this.text, count);
    this.vwTxt.scrollToBottom();
    if (count < this.length) return;
    this.wait = this.delay;
    this.ndContinue.active = this.delay < 0;
  }

  private rest(wait: number, dt: number): void {
    this.wait = wait - dt;
    if (this.wait <= 0) this._showDialogue();
  }

  private plotEnd(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.finished?.();
    this.close();
  }

  // ---- taps

  /** Shows the whole line, or goes on from it. */
  didSpeedUpBtn(): void {
    if (this.wait === undefined) this.show(this.length);
    else this._showDialogue();
  }

  didClickNext(): void {
    this._showDialogue();
  }

  didSkipBtn(): void {
    this.plotEnd();
  }
}

register(plot_sys);
