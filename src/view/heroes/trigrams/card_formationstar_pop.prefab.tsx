/*
 * Draws the trigram before and after the step side by side with an arrow between them, and below
 * that the cost and the button. Both columns come from one pattern: `place` 0 is the plain one and
 * 1 the highlighted one, and their parts bind into arrays at that index, so the script can fill
 * them in one loop.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { StarRow } from '../../../kit/heroes/heroes';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { ItemCell } from '../../../kit/things/item';
import { Attributes } from '../../../kit/values/attributes';
import { card_formationstar_pop } from './card_formationstar_pop';

const WIDTH = 540;
/**
 * The columns sit at the outer edges: (540 - 232) / 2 = 154 puts their middles at -154 and 154.
 * That leaves 76 between them for the arrow of 62.
 */
const COLUMN = { width: 232, height: 316 };

export default prefab(card_formationstar_pop, ui => (
  <Popup view={ui} title="阵法升星">
    <node width={WIDTH} height={COLUMN.height}>
      {[0, 1].map(place => (
        <node frame={place ? 'row-on' : 'panel-well'} {...COLUMN} x={(place ? 1 : -1) * ((WIDTH - COLUMN.width) / 2)}>
          <ItemCell bind={ui.cells[place]} size={110} interactable={false} top={18} centerX={0} />
          <label bind={ui.lbNames[place]} {...look.value} fontSize={26} top={136} centerX={0} />
          <StarRow bind={ui.stars[place]} size={36} width={200} top={176} centerX={0} />
          <Attributes
            bind={ui.attributes[place]}
            role={place ? 'gain' : 'plain'}
            columns={1}
            width={196}
            top={222}
            centerX={0}
          />
        </node>
      ))}
      <node frame="arrow-next" width={62} height={44} />
    </node>
    <Heading text="升星消耗" width={WIDTH} />
    <Costs bind={ui.costs} named />
    <TextButton role="main" text="升星" click={ui.didClickStarBtn} />
  </Popup>
));
