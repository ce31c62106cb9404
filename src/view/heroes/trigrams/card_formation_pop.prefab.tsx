/*
 * Draws the details of one trigram from top to bottom: item and stars, base attributes, random
 * lines, the two set bonuses and the buttons. The script fills the bound parts and switches
 * `ndButtons` and `ndSmelt` separately, so the melting button can show without the other four, or
 * nothing at all. The two set boxes bind by `place`, 0 and 1, which the script matches to 2 and 4
 * pieces.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { StarRow } from '../../../kit/heroes/heroes';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { ENOUGH, look } from '../../../kit/text';
import { Showcase } from '../../../kit/things/showcase';
import { Attributes } from '../../../kit/values/attributes';
import { RandomBoard } from '../refining/random_board';
import { card_formation_pop } from './card_formation_pop';

const WIDTH = 540;
/**
 * Two halves and the gap of 16 fill the width: 262 + 16 + 262 = 540. The button grid is one wider,
 * 541, so a pair fits in a row; a change of the gap has to be made here too.
 */
const HALF = 262;
const BUTTON = { width: HALF, height: 84 };

export default prefab(card_formation_pop, ui => (
  <Popup view={ui} title="阵法">
    <Showcase bind={ui.showcase}>
      <StarRow bind={ui.stars} size={34} width={170} right={26} centerY={0} />
    </Showcase>
    <Heading text="基础属性" width={WIDTH} />
    <Attributes bind={ui.base} role="text" width={WIDTH - 28} />
    <Heading text="随机属性" width={WIDTH} />
    <RandomBoard bind={ui.lines} />
    <layout type="horizontal" spacingX={16}>
      {[0, 1].map(place => (
        <node frame="row" width={HALF} height={116}>
          <label bind={ui.lbSuits[place]} {...look.heading} fontSize={26} top={16} centerX={0} />
          <label bind={ui.lbGains[place]} {...look.value} color={ENOUGH} fontSize={22} top={62} centerX={0} />
        </node>
      ))}
    </layout>
    <layout node={ui.ndButtons} type="grid" width={WIDTH + 1} spacingX={16} spacingY={10}>
      <TextButton role="silk" text="卸下" {...BUTTON} click={ui.didClickDownBtn} />
      <TextButton role="silk" text="更换" {...BUTTON} click={ui.didClickChangeBtn} />
      <TextButton role="jade" text="升星" {...BUTTON} click={ui.didClickStarBtn} />
      <TextButton role="red" text="洗炼" {...BUTTON} click={ui.didClickClearBtn} />
    </layout>
    <TextButton node={ui.ndSmelt} role="red" text="熔炼" click={ui.didClickSmeltBtn} />
  </Popup>
));
