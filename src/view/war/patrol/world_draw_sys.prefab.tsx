import { ITEM } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import { prefab } from '../../../engine';
import { PlusButton, RoundIcon, TextButton } from '../../../kit/button';
import { Panel } from '../../../kit/panel';
import { Vista } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { world_draw_sys } from './world_draw_sys';

const TRAY = { width: 584, height: 600, anchor: [0.5, 308 / 600], y: 18 } as const;
/** What lies in the nine fields of the tray, row by row. */
const TREASURES = [
  [ITEM.guanYuToken],
  [ITEM.recruitOrder, ITEM.darkIron],
  [ITEM.liuBeiToken, ITEM.caoCaoToken, ITEM.diviningSticks],
  [ITEM.awakeningStone, ITEM.zhouYuToken],
  [ITEM.soulEssence],
];
const FIELD = 79;
const ICON = { width: 84, height: 84 };

const PANEL = { height: 330, bottom: 20 };

const WAYS = [
  { text: '寻访一次', count: 1, role: 'jade' },
  { text: '寻访十次', count: 10, role: 'red' },
] as const;

export default prefab(world_draw_sys, ui => (
  <Window view={ui} title="寻宝阁">
    <Vista picture="scene/treasure-room" height={1184} ground="#894a39" />
    {/* over the panel, in the middle of what is left */}
    <node left={0} right={0} top={0} bottom={PANEL.height + PANEL.bottom}>
      <node frame="scene/treasure-tray" {...TRAY}>
        {TREASURES.map((row, down) =>
          row.map((id, across) => (
            <node
              frame={`itemicon/${id}`}
              {...ICON}
              x={2 * FIELD * (across - (row.length - 1) / 2)}
              y={FIELD * (2 - down)}
            />
          )),
        )}
      </node>
      <node node={ui.ndDrop} y={TRAY.y} />
      <node frame="plate" width={424} height={64} y={TRAY.y - 345}>
        <rich bind={ui.rtSure} y={2} {...look.scene} />
      </node>
    </node>
    <RoundIcon icon="icon-gallery" text="奖励预览" left={24} top={92} click={ui.didClickPreLook} />
    <RoundIcon icon="icon-dice" text="概率说明" right={24} top={92} click={ui.didClickRate} />
    <Panel {...PANEL} centerX={0}>
      <layout type="horizontal" align="center" spacingX={14} top={20} centerX={0}>
        <label {...look.note} fontSize={26} string="拥有：" />
        <node frame={`itemicon/${ITEM.treasureCharm}`} width={52} height={52} />
        <label bind={ui.txtOwned} {...look.value} fontSize={28} />
        <PlusButton click={ui.didClickAddBtn} />
      </layout>
      {WAYS.map(({ text, count, role }, place) => (
        <node frame="row" width={326} height={194} x={place ? 169 : -169} bottom={26}>
          <layout type="horizontal" align="center" spacingX={8} top={14} centerX={0}>
            <label {...look.note} string="消耗：" />
            <node frame={`itemicon/${ITEM.treasureCharm}`} width={46} height={46} />
            <label bind={ui.txtCosts[place]} {...look.value} fontSize={26} string={`寻宝符${countText(count)}`} />
          </layout>
          <TextButton
            role={role}
            text={text}
            width={270}
            height={92}
            bottom={18}
            centerX={0}
            click={place ? ui.didClickDrawTen : ui.didClickDrawOne}
          />
        </node>
      ))}
    </Panel>
  </Window>
));
