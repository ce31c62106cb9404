import type { Members } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Heading, Plate } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { ItemRow } from '../../../kit/things/item';
import type { city_center4_pop } from './city_center4_pop';
import row from './city_warhorse_unit.prefab';

const WIDTH = 528;
/** From the middle of the scene: those who stand further back come first. */
const MEN = [
  { x: -200, size: 0.4 },
  { x: 200, size: 0.4 },
  { x: -118, size: 0.42 },
  { x: 118, size: 0.42 },
];

/** A boss before his men, his team, and what a victory brings. */
export const TrialBoss = ({ ui }: { ui: Members<city_center4_pop> }) => (
  <Popup view={ui} title="挑战" height={928}>
    <FramedScene picture="scene/trial-camp" width={WIDTH} height={314} top={52} centerX={0}>
      <mask {...full}>
        {MEN.map(({ x, size }, place) => (
          <Figure sprite={ui.spMen[place]} size={size} x={x} bottom={30} mirrored={x > 0} after={0.4 * place} />
        ))}
        <Figure sprite={ui.spBoss} size={0.56} bottom={36} centerX={0} />
      </mask>
    </FramedScene>
    <Plate label={ui.txtName} width={264} height={78} top={328} centerX={0} />
    <List bind={ui.vexaScoll} item={row} horizontal spacing={7} maxWidth={540} height={118} top={432} centerX={0} />
    <Heading text="奖励" width={540} top={584} />
    <ItemRow bind={ui.ndReward} type="grid" width={540} size={100} named spacingX={18} top={632} centerX={0} />
    <layout type="horizontal" align="center" spacingX={46} bottom={42} centerX={0}>
      <TextButton node={ui.ndSaoBtn} text="扫荡" role="jade" width={218} height={82} click={ui.didClickSaoBtn} />
      <TextButton text="挑战" width={258} height={82} click={ui.didClickPkBtn} />
    </layout>
  </Popup>
);
