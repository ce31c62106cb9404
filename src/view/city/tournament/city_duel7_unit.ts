import type { FightParty, History } from '../../../../content/made/messages';
import { HOURS } from '../../../../content/names';
import { BRACKET } from '../../../../content/rules/bracket';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, Sprite, scaleTo } from '../../../engine';
import { getActOpenSeconds, TOURNAMENT_PHASE } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import type { tab_bar } from '../../../kit/tab_bar';
import { look } from '../../../kit/text';
import { type Match, matchesOf, shownMatches } from './matches';

type Contestant = FightParty.Contestant | FightParty.Finalist;

interface BracketData {
  /** Sixteen a group, one group after the other; with `showResult` the groups, in which who came out best is first. */
  list: readonly FightParty.Contestant[] | readonly FightParty.FinalRound[];
  /** The tournament itself, not a choice of players: a tap shows who it is. */
  showFinal?: boolean;
  showResult?: boolean;
  /** Of the tournament. While the final is on, one match after the other is shown. */
  nowStatus?: number;
  /** Told of the player who was tapped on. */
  click?(player: FightParty.Contestant): void;
}

const GROUPS = [1002108, 1002109, 1002110];
const GROWING = 0.4;

/** The bracket of a group of sixteen: who meets whom, who has won, and the battles of each match. */
export class city_duel7_unit extends BaseComponent {
  /** Ways of the winners, `ndLight16_1` to `ndLight2_2`. */
  ndLight!: Node;
  /** Sixteen plates, from the top of the left side to the lower end of the right one. */
  ndName!: Node[];
  txtName!: Label[];
  /** Lie on a chosen plate. */
  ndChosen!: Node[];
  txtChosen!: Label[];
  /** Look buttons, by the names of their matches. */
  ndShowBttle: Node | undefined;
  txtFirstName: Label | undefined;
  ndButton: tab_bar | undefined;
  txtUnderButton: Label | undefined;
  leftButton: Node | undefined;
  rightButton: Node | undefined;
  private data: BracketData = { list: [] };
  private group = 0;
  private plates: (Contestant | undefined)[] = [];
  private matches: Match[] = [];
  /** How many of the matches are shown that were fought; none yet: -1. */
  private shown = -1;
  private asked: readonly number[] = [];
  private records: History.MsgBattleHisInfoRsp[] = [];

  override onLoad(): void {
    this.addStateLister(record => this.collect(record), 'MsgBattleHisInfoRsp');
    this.ndName.forEach((plate, place) => {
      plate.on('click', () => this.didClickItem(place), this);
    });
    for (const look of this.ndShowBttle?.children ?? []) look.on('click', () => this.didClickLook(look.name), this);
    this.ndButton?.choose(this.group);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.isLive) this.showMatches();
  }

  setData(data: BracketData): void {
    this.data = data;
    this.showGroup();
  }

  // ---- groups

  didClickGroup(group: number): void {
    this.group = group;
    this.showGroup();
  }

  didClickUnderTag(_event: unknown, step: unknown): void {
    this.didClickGroup(this.group + Number(step));
  }

  private showGroup(): void {
    const { group, data, leftButton, rightButton, txtUnderButton, txtFirstName } = this;
    if (txtUnderButton) txtUnderButton.string = i18n(GROUPS[group]);
    if (leftButton) leftButton.active = group > 0;
    if (rightButton) rightButton.active = group < GROUPS.length - 1;
    const ranked = this.ranked(group);
    const first = group * BRACKET.length;
    const listed = data.showResult ? [] : (data.list as FightParty.Contestant[]).slice(first, first + BRACKET.length);
    this.plates = BRACKET.map(seed => ranked.find(({ pos }) => pos === seed) ?? listed[seed - 1]);
    this.matches = matchesOf(ranked);
    this.plates.forEach((player, place) => {
      const isOwn = !!player && player.roleId === RoleId;
      this.txtName[place].string = player?.name ?? '';
      this.txtName[place].node.color = (isOwn ? look.accent : look.scene).color;
      this.txtChosen[place].string = player?.name ?? '';
      this.ndChosen[place].active = false;
    });
    if (txtFirstName) txtFirstName.string = this.isLive ? '' : (ranked[0]?.name ?? '');
    this.shown = -1;
    this.showMatches();
  }

  private ranked(group: number): readonly FightParty.Finalist[] {
    const { list, showResult } = this.data;
    if (!showResult) return [];
    return (list as FightParty.FinalRound[]).find(each => each.group === group + 1)?.list ?? [];
  }

  // ---- matches

  private get isLive(): boolean {
    return !!this.data.showResult && this.data.nowStatus === TOURNAMENT_PHASE.final;
  }

  /** Lights up what has been decided; a way that comes while somebody looks grows from its plate. */
  private showMatches(): void {
    const { isLive, group, matches } = this;
    const before = Array.from({ length: group }, (_, each) => this.ranked(each).length);
    const playersBefore = before.reduce((sum, count) => sum + count, 0);
    const count = isLive ? shownMatches(getActOpenSeconds(HOURS.finals), playersBefore) : matches.length;
    if (count === this.shown) return;
    const isNext = this.shown >= 0;
    this.shown = count;
    const decided = this.decided;
    for (const way of this.ndLight.children) {
      const isOn = decided.some(match => way.name === `ndLight${match.way}`);
      if (isOn && !way.active && isNext) grow(way);
      way.active = isOn;
    }
    for (const look of this.ndShowBttle?.children ?? []) {
      const isOn = decided.some(({ name, records }) => name === look.name && records.length);
      const [sprite] = look.getComponentsInChildren(Sprite);
      sprite.spriteFrame = frameByName(isOn ? 'tourney-match' : 'tourney-match-off');
    }
  }

  private get decided(): Match[] {
    const fought = this.matches.filter(({ records }) => records.length);
    return this.matches.filter(match => fought.indexOf(match) < this.shown);
  }

  private didClickLook(name: string): void {
    this.asked = this.decided.find(match => match.name === name)?.records ?? [];
    this.records = [];
    for (const hisId of this.asked) kivra.Net.request(Proto_MAP.History.MsgBattleHisInfoReq, { hisId });
  }

  /** Late answers of a match that was looked at before are left out. */
  private collect(record: History.MsgBattleHisInfoRsp): void {
    const { asked, records } = this;
    if (!asked.includes(record.hisId) || records.some(({ hisId }) => hisId === record.hisId)) return;
    records.push(record);
    if (records.length === asked.length) kivra.ViewMgr.showUI('city_duel4_pop', null, 0, { list: records });
  }

  // ---- players

  private didClickItem(place: number): void {
    const player = this.plates[place];
    if (!player) return;
    if (this.data.showFinal) reqRoleInfo(player.roleId);
    else {
      this.ndChosen.forEach((chosen, each) => {
        chosen.active = each === place;
      });
    }
    this.data.click?.(player as FightParty.Contestant);
  }
}

function grow(way: Node): void {
  const [line] = way.children;
  line.scale = 0;
  line.runAction(scaleTo(GROWING, 1));
}

register(city_duel7_unit);
