import { prefab, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { TabBar } from '../../../kit/tabs';
import { RuleButton, Window } from '../../../kit/window';
import { OverviewBoard, StepsBoard } from './boards';
import { CALLING, card_horse_sys } from './card_horse_sys';
import ndsublimation from './ndsublimation.prefab';
import { Steed } from './steed';

const WIDTH = 696;
const LEFT = 12;
const TABS = { top: 496, width: 136, step: 140 };
const SILK = TABS.top + 68;
const BOTTOM = 26;
const QUIET = { role: 'silk', width: 186, centerY: 0 } as const;

export default prefab(card_horse_sys, ui => (
  <Window
    view={ui}
    title="坐骑"
    titleLabel={ui.lbTitle}
    corner={
      <node node={ui.ndRule} {...full}>
        <RuleButton click={ui.didClickRule} />
      </node>
    }
  >
    {set(ui.pfSublimation, ndsublimation)}
    <Steed bind={ui.scene} top={10}>
      <TextButton
        node={ui.ndDetail}
        role="jade"
        text="详情"
        width={132}
        height={76}
        right={12}
        bottom={12}
        click={ui.didClickDetail}
      />
    </Steed>
    <node node={ui.ndRaising} {...full}>
      <TabBar
        bind={ui.tabs}
        tabs={['总览', '进阶', '精炼', '升星', '升华']}
        choose={ui.show}
        width={WIDTH}
        left={LEFT}
        top={TABS.top}
      />
      {CALLING.map((_track, place) => (
        <node
          node={ui.ndLights[place]}
          frame="badge"
          left={LEFT + (place + 1) * TABS.step + TABS.width - 28}
          top={TABS.top - 8}
          active={false}
        />
      ))}
      <node frame="panel-silk" left={LEFT} top={SILK} width={WIDTH} bottom={146}>
        <OverviewBoard bind={ui.overview} node={ui.ndOverview} />
        <StepsBoard bind={ui.steps} node={ui.ndSteps} />
      </node>
      <node node={ui.ndWorn} left={LEFT} width={WIDTH} height={106} bottom={BOTTOM}>
        <TextButton {...QUIET} text="更换" left={0} click={ui.didClickChange} />
        <TextButton role="main" text="驯养" label={ui.lbTrain} click={ui.didClickTrain} />
        <TextButton {...QUIET} text="卸下" right={0} click={ui.didClickTakeOff} />
      </node>
      <TextButton
        node={ui.ndRaise}
        role="main"
        text="进阶"
        label={ui.lbRaise}
        bottom={BOTTOM}
        quick
        click={ui.didClickRaise}
      >
        <node node={ui.ndRaiseLight} frame="badge" right={-8} top={-8} />
      </TextButton>
      <node node={ui.ndPanel} {...full} top={SILK} />
    </node>
    <node node={ui.ndNothing} {...full} active={false}>
      <Plate label={ui.lbNothing} top={200} width={400} />
      <TextButton role="main" text="更换" bottom={BOTTOM} click={ui.didClickChange} />
    </node>
  </Window>
));
