import { type Children, type Members, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel, Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import common_button1_unit from '../../common/pages/common_button1_unit.prefab';
import type { exterior_base_sys } from './exterior_base_sys';

const SCENE = { left: 12, top: 0, width: 474, height: 702 };
/** The scene and the choices beside it, in a high window. */
const HIGHER = 300;
const FEET = -233;
const CHOICES = { left: 494, top: 0, width: 212, height: 702 };
const BUTTON = { role: 'main', width: 306, bottom: 24, centerX: 0 } as const;

interface ExteriorPageProps {
  /** The script's members. */
  ui: Members<exterior_base_sys>;
  /** Of the figure. */
  scale: number;
  /** Over its head. */
  children?: Children;
}

/** What can be put on, at the side of the own hero who wears it. */
export const ExteriorPage = ({ ui, scale, children }: ExteriorPageProps) => (
  <node {...full}>
    <FramedScene
      picture="scene/parade"
      grows={HIGHER}
      zoom={1.2}
      isWindow
      {...SCENE}
      front={<Plate label={ui.lbName} width={296} height={62} bottom={10} centerX={0} />}
    >
      <node frame="glow" y={20} width={460} height={460}>
        {use(turning, { seconds: 20 })}
      </node>
      <node frame="fx-ring" y={FEET} width={330} height={90} />
      <node y={FEET} scale={scale}>
        <node>{use(entity_static_player, { bind: ui.figure })}</node>
      </node>
      {children}
    </FramedScene>
    <node frame="panel-lacquer" grows={HIGHER} {...CHOICES}>
      <List bind={ui.svChoices} item={common_button1_unit} spacing={7} padding={6} width={200} top={7} bottom={7} />
    </node>
    <Panel heading="属性" top={714} height={216} centerX={0}>
      <Attributes bind={ui.attributes} width={640} top={62} centerX={0} />
    </Panel>
    <label bind={ui.lbSource} {...look.scene} bottom={56} centerX={0} />
    <TextButton node={ui.ndUp} text="穿 戴" {...BUTTON} click={ui.didClickUp} />
    <TextButton node={ui.ndDown} text="卸 下" {...BUTTON} role="silk" height={92} click={ui.didClickDown} />
  </node>
);
