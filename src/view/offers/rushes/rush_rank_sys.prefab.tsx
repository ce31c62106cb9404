/*
 * Builds the ranking page of a rush: the leader's figure and the condition for entry in the
 * picture, the first place in a row of its own, the other places in a list, and the player's own
 * standing in a bar at the foot. The view fills both the fixed row and the list with the same kind
 * of unit.
 */
import { type Label, prefab, ref, type Sprite, use } from '../../../engine';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { RankPlace } from './rank_place';
import { RushPage } from './rush_page';
import { rush_rank_sys } from './rush_rank_sys';
import { rush_rank_unit } from './rush_rank_unit';
import unit from './rush_rank_unit.prefab';

/** What its places have above. */
const SKY = 240;

export default prefab(rush_rank_sys, ui => {
  // The first place is not made by the list, so its parts get their refs here. The same refs go to
  // the `rush_rank_unit` that fills them and to the `RankPlace` that draws them, so a new part has
  // to be added here as well.
  const first = {
    spFrame: ref<Sprite>(),
    spMedal: ref<Sprite>(),
    head: ref<item_cell>(),
    ndPlayer: ref(),
    ndFacts: ref(),
    ndLine: ref(),
    lbRange: ref<Label>(),
    lbName: ref<Label>(),
    lbLegion: ref<Label>(),
    lbFact: ref<Label>(),
    lbValue: ref<Label>(),
    prizes: [ref<item_row>(), ref<item_row>()],
  };
  // Hidden until the view finds a leader with a painting to show.
  const people = (
    <node node={ui.ndFirst} active={false}>
      <Figure sprite={ui.spFirst} size={0.47} y={-106} />
    </node>
  );
  const condition = (
    <node frame="caption" width={420} height={46} bottom={4} centerX={0}>
      <layout type="horizontal" align="center" spacingX={14}>
        <label {...look.onDark} fontSize={24} string="上榜条件" />
        <label bind={ui.lbCondition} {...look.accent} />
      </layout>
    </node>
  );
  // The first row ends at 402 + 112 = 514 and the list starts at 522. The bar at the foot reaches
  // up to 10 + 88 = 98, and the list stops at 104.
  return (
    <RushPage ui={ui} height={368} grows={SKY} sprite={ui.spLand} people={people} front={condition}>
      <node width={664} height={112} top={402} centerX={0}>
        {use(rush_rank_unit, { bind: ui.first, isFirst: true, ...first })}
        <RankPlace ui={first} isFirst />
      </node>
      <List bind={ui.svPlaces} item={unit} spacing={6} width={664} top={522} bottom={104} centerX={0} />
      <node frame="panel-lacquer" width={672} height={88} bottom={10} centerX={0}>
        <label left={34} centerY={0} {...look.onDark} fontSize={26} string="我的" />
        <label bind={ui.lbOwnPlace} left={104} centerY={0} {...look.accent} fontSize={34} />
        <layout type="horizontal" align="center" spacingX={20} right={34} centerY={0}>
          <label bind={ui.lbFact} {...look.onDark} fontSize={26} />
          <label bind={ui.lbOwnValue} {...look.accent} fontSize={30} />
        </layout>
      </node>
    </RushPage>
  );
});
