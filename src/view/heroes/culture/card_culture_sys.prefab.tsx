import { type Node, prefab, type Slot, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Seal } from '../../../kit/offers/stamps';
import { TAB_HEIGHT, TabFaces } from '../../../kit/tabs';
import { RuleButton, Window } from '../../../kit/window';
import common_card_unit from '../../common/units/common_card_unit.prefab';
import awaken from '../awakening/card_awake_unit.prefab';
import enlighten from '../insights/enlightenment_unit.prefab';
import { FodderBoard, GrowthBoard, PriceBoard } from './boards';
import { card_culture_sys } from './card_culture_sys';

const CARD_SCALE = 0.95;
/** Six cards. */
const COLUMN_HEIGHT = 1180;
/** Between the bonus and the button, from the middle of the panel. */
const PRICE_MIDDLE = -254;
const MAIN = { role: 'main', width: 338, bottom: 44 } as const;

const Light = ({ node }: { node: Slot<Node> }) => <node node={node} frame="badge" right={-8} top={-8} active={false} />;

export default prefab(card_culture_sys, ui => {
  const tabs = [
    { text: '进阶', click: ui.didClickRank, light: ui.ndRankLights[0] },
    { text: '升星', click: ui.didClickStar, light: ui.ndStarLights[0] },
    { text: '研习', click: ui.didClickStudy },
    { text: '觉醒', click: ui.didClickAwake },
    { text: '开悟', click: ui.didClickKaiwu },
  ];
  return (
    <Window
      view={ui}
      title="培养"
      corner={
        <node node={ui.ndRule} {...full} active={false}>
          <RuleButton click={ui.didClickRule} />
        </node>
      }
    >
      {set(ui.pfPanels, { Awake: awaken, Kaiwu: enlighten })}
      <node left={0} top={0} width={132} height={COLUMN_HEIGHT}>
        <List
          bind={ui.svHeroes}
          item={common_card_unit}
          spacing={9}
          padding={16}
          width={134}
          height={COLUMN_HEIGHT / CARD_SCALE}
          scale={CARD_SCALE}
        />
      </node>
      <layout type="horizontal" spacingX={4} left={142} top={10}>
        {tabs.map(({ text, click, light }, i) => (
          <button node={ui.ndTabs[i]} width={136} height={TAB_HEIGHT} zoom={1} click={click}>
            <TabFaces parts={{ ndSelect: ui.ndCovers[i] }} text={text} />
            {light && <Light node={light} />}
          </button>
        ))}
      </layout>
      <node frame="panel-silk" left={132} width={578} top={80} bottom={14}>
        <node node={ui.ndTrack} {...full}>
          <GrowthBoard bind={ui.growth} top={24} />
          <TextButton role="silk" text="详情" width={118} height={78} right={23} top={569} click={ui.didClickDetail} />
          <layout type="vertical" align="center" spacingY={20} centerX={0} centerY={PRICE_MIDDLE}>
            <PriceBoard bind={ui.price} />
            <FodderBoard bind={ui.fodder} />
          </layout>
          <Seal node={ui.ndTop} text="已至顶级" rotation={-8} scale={1.4} centerX={0} centerY={PRICE_MIDDLE} />
          <TextButton node={ui.ndRank} {...MAIN} text="进阶" click={ui.didClickRankBtn}>
            <Light node={ui.ndRankLights[1]} />
          </TextButton>
          <TextButton node={ui.ndStar} {...MAIN} text="升星" click={ui.didClickStarBtn}>
            <Light node={ui.ndStarLights[1]} />
          </TextButton>
          <layout type="horizontal" align="center" spacingX={28} centerX={0} bottom={44}>
            <TextButton node={ui.ndUninstall} role="silk" text="重置" click={ui.didClikcUninstallBtn} />
            <TextButton node={ui.ndStudy} text="研习" click={ui.didClickStudyBtn} />
          </layout>
        </node>
        <node node={ui.ndPanels} {...full} />
      </node>
    </Window>
  );
});
