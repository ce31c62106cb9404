/*
 * Lays out the popup for raising a war soul's level: present and next values side by side, a check
 * box for each quality, a grid of tiles, and buttons to choose automatically and to level up. It
 * keeps no state; the elements bind to `card_swallow_pop`.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { CheckBox } from '../../../kit/controls/check';
import { ProgressBar } from '../../../kit/gauge';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { Attributes } from '../../../kit/values/attributes';
import { Tiles } from '../pages/tiles';
import card_book_unit from './card_book_unit.prefab';
import { card_swallow_pop, QUALITIES } from './card_swallow_pop';

/**
 * The name's `x` counts from the middle of this width: 70 - 270 puts it under the icon's centre,
 * 20 + 50 = 70 from the left.
 */
const WIDTH = 540;
const NOW = 146;
/**
 * Left edge of the next level's column, 20 past the arrows, which end at 306 + 46 = 352.
 */
const NEXT = 372;
const LEVEL_UP = '#7dff6a';

/**
 * `boxes` and `lbBoxes` follow the order of `QUALITIES`. Four boxes fill the width: 4 * 129 + 3 *
 * 8 = 540.
 */
export default prefab(card_swallow_pop, ui => (
  <Popup view={ui} title="战魂升级" height={1000}>
    <node frame="panel-lacquer" width={WIDTH} height={186} top={56} centerX={0}>
      <ItemCell bind={ui.cell} size={100} interactable={false} left={20} top={18} />
      <label bind={ui.lbName} {...look.scene} fontSize={26} x={70 - WIDTH / 2} bottom={20} />
      <label bind={ui.lbNow} {...look.scene} fontSize={28} left={NOW} top={14} />
      <label bind={ui.lbNext} {...look.scene} fontSize={28} color={LEVEL_UP} left={NEXT} top={14} />
      <Attributes bind={ui.now} role="dark" columns={1} width={200} left={NOW - 6} top={51} />
      <Attributes bind={ui.next} role="risen" columns={1} width={160} left={NEXT - 6} top={51} />
      <node node={ui.ndArrows} left={306} top={12} width={46} height={86}>
        <node frame="arrow-next" width={46} height={34} top={4} />
        <node frame="arrow-next" width={46} height={34} bottom={0} />
      </node>
      <ProgressBar bind={ui.bar} width={370} height={34} left={NOW} bottom={24} />
    </node>
    <layout type="horizontal" spacingX={8} top={254} centerX={0}>
      {QUALITIES.map((_quality, place) => (
        <node frame="row" width={129} height={72}>
          <CheckBox bind={ui.boxes[place]} label={ui.lbBoxes[place]} text="" width={129} changed={ui.didClickQuality} />
        </node>
      ))}
    </layout>
    <Tiles bind={ui.svTiles} item={card_book_unit} top={338} bottom={148} />
    <TextButton role="jade" text="自动选择" width={220} left={40} bottom={46} click={ui.didClickOnePush} />
    <TextButton role="main" text="升级" width={302} right={40} bottom={38} click={ui.didClickLv} />
  </Popup>
));
