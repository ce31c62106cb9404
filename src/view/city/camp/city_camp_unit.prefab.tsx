/*
 * Draws one place of the camp in its three states: a tent with a hero, a free one and a locked
 * one. All three lie on top of each other at full size, and the script switches them on and off,
 * so exactly the fitting one should be active.
 */
import { prefab, use } from '../../../engine';
import { fit_width } from '../../../kit/fit_width';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { city_camp_unit } from './city_camp_unit';

/**
 * Shared by the three pictures, so that the tent stays in place when its state changes.
 */
const TENT = { width: 174, height: 142, top: 2 };
/**
 * Name and level together get 28 less than this, 192, so that they keep clear of the plate's ends.
 */
const PLATE = 220;

/**
 * The occupied tent is a button as a whole and carries a smaller one for sending the hero away.
 * The free tent leads to the choice of heroes. The locked one is a plain node without a click, so
 * tapping it starts nothing from here.
 */
export default prefab(city_camp_unit, ui => (
  <node width={228} height={174}>
    <button node={ui.ndItem} {...full} zoom={0.97} click={ui.didClickThisBtn}>
      <sprite frame="tent-on" sizeMode="custom" {...TENT} centerX={0} />
      <node frame="city-plate-silk" width={PLATE} height={40} y={-60}>
        <node y={1}>
          {use(fit_width, { room: PLATE - 28 })}
          <layout type="horizontal" align="center" spacingX={6}>
            <label bind={ui.txtName} {...look.value} fontSize={23} />
            <label bind={ui.txtTitle} {...look.value} fontSize={23} />
          </layout>
        </node>
      </node>
      <StarRow bind={ui.stars} size={27} width={180} y={-30} />
      <button width={72} height={72} left={0} top={4} click={ui.didClickPutDown}>
        <node frame="btn-mini" scale={0.64}>
          <label y={3} {...look.buttonSilk} fontSize={48} string="撤" />
        </node>
      </button>
    </button>
    <button node={ui.ndAdd} {...full} zoom={0.97} click={ui.didClickAdd}>
      <sprite frame="tent-free" sizeMode="custom" {...TENT} centerX={0} />
      <node frame="btn-mini" width={72} height={72} y={-24}>
        <label y={2} {...look.buttonSilk} font="body" fontSize={48} string="+" />
      </node>
    </button>
    <node node={ui.ndLock} {...full}>
      <sprite frame="tent-lock" sizeMode="custom" {...TENT} centerX={0} />
      <node frame="city-plate" width={212} height={40} y={-60}>
        <label bind={ui.txtLockLv} y={1} {...look.accent} fontSize={23} />
      </node>
    </node>
  </node>
));
