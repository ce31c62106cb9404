import { prefab, set } from '../engine';
import { look } from '../kit/text';
import { entity_newPlayer } from './entity_newPlayer';
import { Shadow } from './shadow';

const BAR = 140;
const RIM = 4;
const FULL = BAR - 2 * RIM;
/** Room for a name between the edge of the screen and the figure. */
const NAME = 176;

/** Marks the player's own character, before a text. */
const STAR = { frame: 'ico-star', width: 24, height: 24 } as const;
const MARKED = { type: 'horizontal', align: 'center', spacingX: 4 } as const;

export default prefab(entity_newPlayer, ui => (
  <node>
    {set(ui._bloodWidth, FULL)}
    <Shadow />
    <node node={ui.ndTopInfo}>
      <layout {...MARKED} y={184}>
        <sprite node={ui.ndTopMain} {...STAR} active={false} />
        <label bind={ui.txtTopJobName} {...look.scene} fontSize={22} />
      </layout>
      <node node={ui.ndTitle} y={240} active={false} />
    </node>
    <node node={ui.ndSideInfo} y={70}>
      <label bind={ui.txtSideLvName} {...look.scene} fontSize={22} y={54}>
        <sprite node={ui.ndSideMain} {...STAR} left={-28} centerY={0} />
      </label>
      <label
        bind={ui.txtSideJobName}
        {...look.scene}
        fontSize={22}
        y={28}
        width={NAME}
        height={30}
        align="center"
        overflow="shrink"
      />
      <node frame="bar" y={-20} width={2 * BAR} height={28} scale={0.5}>
        <node node={ui.ndEnergy} frame="bar-gold" anchor={[0, 0.5]} x={RIM - BAR} width={2 * (BAR - RIM)} height={20} />
      </node>
      <layout node={ui.ndIcons} type="horizontal" spacingX={4} y={-39} scale={0.8}>
        <layout node={ui.ndBotLay} type="horizontal" />
        <layout node={ui.ndTopLay} type="horizontal" />
      </layout>
    </node>
    <node node={ui.ndBlood} frame="bar" width={BAR} height={28}>
      <sprite node={ui.ndSideBlood} bind={ui.spBlood} anchor={[0, 0.5]} x={RIM - BAR / 2} width={FULL} height={20} />
      <label bind={ui.txtBlood} y={1} {...look.count} />
    </node>
  </node>
));
