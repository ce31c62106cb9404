/*
 * Joins the server's ranking with the prize rules of a rush. The rules decide the rows: each prize
 * rule makes one, and a ranked player is added where it covers a single place. The first row goes
 * to the fixed place on top, the others to the list. `show` runs on opening, with what the store
 * already holds, and again when a ranking or new activity data arrive.
 */
import type { Common } from '../../../../content/made/messages';
import { ranked } from '../../../../content/rules/rankings';
import { placesText } from '../../../../content/rules/terms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { ownRank } from '../../../helpers/ranks';
import { paintingOf } from '../../../helpers/things/figures';
import { lang } from '../../../tables/lang_cn';
import { rush_base_sys } from './rush_base_sys';
import type { RushPlace, rush_rank_unit } from './rush_rank_unit';

/** Who leads in a rush, and what each place brings. */
export class rush_rank_sys extends rush_base_sys {
  spLand!: Sprite;
  ndFirst!: Node;
  spFirst!: Sprite;
  lbCondition!: Label;
  first!: rush_rank_unit;
  svPlaces!: ScrollView<rush_rank_unit>;
  lbOwnPlace!: Label;
  lbFact!: Label;
  lbOwnValue!: Label;

  override initWidget(): void {
    super.initWidget();
    const { actId, active } = this;
    const { type, condition, fact, picture, nameOf } = this.rush;
    this.autoSetSprite(this.spLand, `art/scene/${picture}`);
    this.lbCondition.string = i18n(condition);
    this.lbFact.string = i18n(fact);
    this.lbOwnValue.string = nameOf(active.getRushValue(actId));
    this.followState(() => this.show(), 'MsgGetRankListRsp', 'UpdateActData');
    this.show();
    kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type });
  }

  private show(): void {
    // Rankings are kept by type, and there may be none yet: the rows then show their prizes
    // without players.
    const list = kivra.NewStore.getData('rankInfo')[this.rush.type] ?? [];
    const [first, ...others] = this.placesOf(list);
    // The figure is taken from the ranking and the row below it from the first prize rule, so that
    // rule has to be the one for place 1.
    this.showFirst(list[0]);
    this.first.node.active = !!first;
    if (first) this.first.initData(0, first);
    this.svPlaces.showItem(others);
    // A rank of 0 counts as not being listed, and a text takes the place of the number.
    const own = ownRank(list);
    this.lbOwnPlace.string = String(own || lang.NotOnTheList);
  }

  private placesOf(list: readonly Common.RankEntry[]): RushPlace[] {
    const { fact, nameOf } = this.rush;
    // Extra prizes are matched to the prizes by position, so both kinds of rule must keep the same
    // order. Where there is none, the second group is empty.
    const more = this.rulesOf(ranked.extra);
    return this.rulesOf(ranked.prize).map(({ first, last, reward = [] }, index) => {
      // Places count from 1, the list from 0: a rule for place 3 alone takes `list[2]`. One for
      // places 4 to 10 gets no player, an empty value and 0 as its place.
      const entry = first === last ? list[first - 1] : undefined;
      return {
        place: first === last ? first : 0,
        range: placesText(first, last),
        entry,
        fact: i18n(fact),
        value: entry ? nameOf(entry.rankValue?.[0] ?? 0) : '',
        prizes: [reward, more[index]?.reward ?? []],
      };
    });
  }

  /**
   * Without an entry, or without a painting for its head and outfit, the figure is hidden, so that
   * no earlier leader stays in the picture.
   */
  private showFirst(entry?: Common.RankEntry): void {
    const look = entry && paintingOf(entry.head, entry.outfit ?? 0);
    this.ndFirst.active = !!look;
    if (look) this.autoSetSprite(this.spFirst, look);
  }
}

register(rush_rank_sys);
