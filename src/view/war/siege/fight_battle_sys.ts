/*
 * Runs the window of a siege as a loop of question and answer. `update` counts down to the first
 * round and asks the server once; the answer reaches `goOn`, which plays the duel and asks again
 * when it is over. `siege` holds the latest state, and the queues, spoils and replay button read
 * from it. The loop ends when an answer names a winner or has no attackers left, and the window
 * closes.
 */
import type { CountryFight } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import type { ScrollView } from '../../../core/list/scroll_view';
import type { VexaNumber } from '../../../core/texts/vexa_number';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getItemDataAtStr, thingText } from '../../../helpers/things/rewards';
import { getServTime } from '../../../helpers/time';
import type { battle_land } from '../../../kit/scenery/battle_land';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import { isRaiders, sideName } from '../country/flags';
import { showForces } from '../country/forces';
import type { fight_name_unit } from './fight_name_unit';
import { forcesOf, outcomeOf, ownPart, type Siege, whole } from './siege';
import type { siege_duel } from './siege_duel';

/** Rows of `i18n`: which side has won. */
const WINNERS = [2200017, 2200018];

/** The siege of a city, round by round at the pace of the server. */
export class fight_battle_sys extends view_base {
  land!: battle_land;
  txtCity!: Label;
  /** By country, up to three. */
  txtAttack!: Label[];
  txtDefence!: Label[];
  duel!: siege_duel;
  /** Counts down to the first round that is seen. */
  ndBegin!: Node;
  seconds!: VexaNumber;
  txtState!: Label;
  txtWins!: Label;
  ndAttack!: Node;
  ndDefence!: Node;
  svAttack!: ScrollView<fight_name_unit>;
  svDefence!: ScrollView<fight_name_unit>;
  private siege!: Siege;
  /** When the first round can be asked for; 0 once it has been. */
  private begins = 0;

  override initData({ batInfo }: { batInfo: CountryFight.MsgBattleInfoRsp }): void {
    // Has to be set before `initWidget`, which reads the city and the time from it.
    this.siege = whole(batInfo);
  }

  override initWidget(): void {
    this.land.show();
    this.txtCity.string = [...this.cityName].join(' ');
    // One more than `nextTime`, so the question goes out after the round is due. It also keeps the
    // value from being 0, which would mean no countdown, when `nextTime` is 0.
    this.begins = this.siege.nextTime + 1;
    this.addStateLister((siege: CountryFight.MsgBattleInfoRsp) => this.goOn(whole(siege)), 'MsgBattleInfoRsp');
    this.addStateLister(() => this.close(), 'MsgOpenTimeUpdate');
    this.showQueues();
  }

  private get cityName(): string {
    return Config('countrycity')?.[this.siege.cityId]?.name ?? '';
  }

  override update(dt: number): void {
    super.update(dt);
    this.ndBegin.active = this.begins > 0;
    if (!this.begins) return;
    // Rounded up, so the count reaches 0 no sooner than the time itself: with `begins` at 101 and
    // the server at 98.4 it shows 3.
    const left = Math.ceil(this.begins - getServTime());
    this.seconds.number = Math.max(0, left);
    if (left > 0) return;
    // Cleared before asking, or the next frame would ask again.
    this.begins = 0;
    this.ask();
  }

  private ask(): void {
    kivra.Net.request(Proto_MAP.CountryFight.MsgBattleInfoReq, { cityId: this.siege.cityId });
  }

  // ---- rounds

  private goOn(siege: Siege): void {
    const { cityId, win, attack, nextTime } = siege;
    // The listener hears answers about any city; those about another one must not replace this
    // siege.
    if (cityId !== this.siege.cityId) return;
    if (win.length || !attack.length) {
      this.tellEnd(win);
      return;
    }
    this.siege = siege;
    // An answer may come while the countdown still runs. Clearing it keeps `update` from sending a
    // second question beside the one that follows the duel.
    this.begins = 0;
    this.showQueues();
    // The duel gets the time left until the next round and one more: 5.5 left gives 6.5, and a
    // round already due gives 1. Spoils are told before asking, since they are read from `siege`,
    // which the next answer replaces.
    this.duel.play(siege, Math.max(0, nextTime - getServTime()) + 1, () => {
      this.tellSpoils();
      this.ask();
    });
  }

  private tellEnd(win: readonly number[]): void {
    const myCountry = kivra.DataMgr.getDataInst('Battle').getMyCamp() ?? 0;
    const outcome = outcomeOf(win, myCountry);
    // `win` starts with the side, 1 or 2, and that number is also the index of its country: side 2
    // takes `WINNERS[1]` and `win[2]`. When `win` is empty there is no side to name.
    const [side] = win;
    if (outcome) kivra.ViewMgr.showUI('fight_result_sys', null, 0, { ...outcome, myCountry });
    else if (side) tell(WINNERS[side - 1], sideName(win[side]), this.cityName);
    this.close();
  }

  /** Raiders leave something to whoever has beaten them. */
  private tellSpoils(): void {
    const { country, hp, attack } = this.siege;
    // There is a first attacker here, because `goOn` has turned away rounds with an empty
    // `attack`.
    const { player } = attack[0];
    // `hp[1]` is the defender's health: anything but 0 means the raiders still stand.
    if (!isRaiders(country[1]) || hp[1] || !player) return;
    const [left] = getItemDataAtStr(Config('vampire')?.[country[1]]?.reward);
    if (!left) return;
    kivra.ViewMgr.showTips(`(S.${player.info?.[1]})${playerText(player.name)}${lang.TxtGet}:${thingText(left)}`);
  }

  // ---- both queues

  private showQueues(): void {
    const { attack, defence, country } = this.siege;
    showForces(this.txtAttack, forcesOf(attack, country[0]));
    showForces(this.txtDefence, forcesOf(defence, country[1]));
    this.svAttack.showItem(attack);
    this.svDefence.showItem(defence);
    const { state, wins } = ownPart([attack, defence], RoleId ?? 0);
    this.txtState.string = i18n(state);
    this.txtWins.string = String(wins);
  }

  didClickAttack(): void {
    this.showQueue(this.ndAttack);
  }

  didClickDefence(): void {
    this.showQueue(this.ndDefence);
  }

  didClickGround(): void {
    this.showQueue();
  }

  private showQueue(shown?: Node): void {
    // A second click on the same button hides its list, and opening one hides the other. Without
    // an argument no queue matches, so both close.
    for (const queue of [this.ndAttack, this.ndDefence]) queue.active = queue === shown && !queue.active;
  }

  didClickDetail(): void {
    const { hisId, ohp } = this.siege;
    // Nothing to replay without a `hisId`, while `ohp` holds a 0 or before the countdown is over;
    // an open battle isn't interrupted either.
    if (!hisId || ohp.includes(0) || this.begins || isBattleOpen()) return;
    askForBattle({ name: this.cityName }, Proto_MAP.History.MsgCheckHistoryReq, { hisId });
  }
}

register(fight_battle_sys);
