/*
 * Builds both faces of a prize group, one above the other: a pedestal for a single prize and a
 * framed grid for several. The view turns on one of the two for each group, so both carry their
 * own labels for name and chance.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { palacekings_reward_unit } from './palacekings_reward_unit';
import { Pedestal } from './pedestal';

/**
 * Left edge of the labels on the pedestal. Its light ends at 241, a rim of 9 and a width of 232
 * together, so 252 leaves a gap of 11.
 */
const RIGHT = 252;

export default prefab(palacekings_reward_unit, ui => (
  <layout type="vertical" align="center" width={546}>
    <Pedestal node={ui.ndGreat} picture={ui.spGreat} height={226}>
      <label bind={ui.lbGreatName} left={RIGHT} centerY={48} {...look.plate} fontSize={28} />
      <label bind={ui.lbThing} left={RIGHT} centerY={0} {...look.plate} font="body" fontSize={34} />
      <label bind={ui.lbGreatChance} left={RIGHT} centerY={-48} {...look.accent} fontSize={30} />
    </Pedestal>
    <layout
      node={ui.ndMany}
      frame="row"
      type="vertical"
      align="center"
      width={546}
      padLeft={20}
      padRight={20}
      padTop={10}
      padBottom={12}
      spacingY={6}
    >
      <node width={506} height={44}>
        <label bind={ui.lbName} left={4} centerY={0} {...look.heading} />
        <label bind={ui.lbChance} right={4} centerY={0} {...look.name} />
      </node>
      <ItemRow bind={ui.items} type="grid" align="start" width={506} size={93} spacingX={10} spacingY={8} />
    </layout>
  </layout>
));
