/*
 * Describes five sheets of kit pieces as functions that take the members of the scene and return
 * what to draw. Nothing here has state of its own: amounts, cells, bars and handlers are bound
 * through `ui`, often by a fixed place in an array. Those places are shared by all the sheets, so
 * a new piece needs one that no other sheet binds.
 */
import type { Children, Members } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { MiniButton, RoundIcon, TextButton } from '../../../kit/button';
import { Digits } from '../../../kit/digits';
import { CurrencyPill, ProgressBar } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { ListRow, Panel } from '../../../kit/panel';
import { CrossedSwords } from '../../../kit/scenery/swords';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { ItemCell, Price } from '../../../kit/things/item';
import type { kit_scene } from './kit_scene';
import kit_view from './kit_view_unit.prefab';

/**
 * Gets the members to bind to and returns bare children, without a node of its own around them;
 * positions are therefore relative to whatever holds the sheet.
 */
type Sheet = (ui: Members<kit_scene>) => Children;

/**
 * Each role of the text button stands here once or more, with "off" for what can't be had any
 * longer. The sheet binds badges 0 and 1, amounts 0 and 1 and bars 0 to 3. Only the second
 * currency pill has a handler for adding; the buttons in the upper panel have none and merely show
 * their looks.
 */
const buttons: Sheet = ui => (
  <>
    <Panel heading="按钮" height={560} top={16}>
      <TextButton text="确定" x={-180} y={140} />
      <TextButton text="详情" x={180} y={140} role="jade" />
      <TextButton text="取消" x={-180} y={30} role="silk" />
      <TextButton text="已领取" x={180} y={30} role="off" />
      <MiniButton text="−" x={-230} y={-80} />
      <node frame="panel-well" x={-80} y={-78} width={190} height={64}>
        <label {...look.value} fontSize={32} string="3" />
      </node>
      <MiniButton text="+" x={70} y={-80} />
      <MiniButton text="最大" x={190} y={-80} />
      <TextButton text="升级" role="main" y={-195} />
    </Panel>
    <RoundIcon icon="icon-quest" text="任务" x={-280} y={-100}>
      <Badge id={0} bind={ui.badges[0]} />
    </RoundIcon>
    <RoundIcon icon="icon-mail" text="邮件" x={-160} y={-100}>
      <Badge id={0} bind={ui.badges[1]} />
    </RoundIcon>
    <CurrencyPill icon="ico-ingot" amount={ui.lbAmounts[0]} x={20} y={-80} />
    <CurrencyPill icon="ico-coin" amount={ui.lbAmounts[1]} x={180} y={-80} add={ui.didClickOn} />
    <Panel heading="进度" height={280} y={-330}>
      <ProgressBar bind={ui.bars[0]} x={-160} y={20} />
      <ProgressBar bind={ui.bars[1]} x={160} y={20} role="red" />
      <ProgressBar bind={ui.bars[2]} x={-160} y={-40} role="gold" />
      <ProgressBar bind={ui.bars[3]} x={160} y={-40} />
    </Panel>
  </>
);

/**
 * Cells 0 to 9 fill two rows of five: cell 7 has x = 2 * 130 - 260 = 0 and y = 280 - 166 = 114.
 * Cells 10 to 12 show smaller sizes, the last of them with a click. The two list rows go on from
 * there with cells 13 and 14 and prices 2 and 3, after the single prices 0 and 1. Their index also
 * picks the state: 0 can be bought, 1 is sold out. Whoever adds a cell in the middle has to move
 * the 13 along.
 */
const items: Sheet = ui => (
  <>
    <TabBar
      bind={ui.tabs}
      tabs={['道具', '装备', '武将', '饰品', '锦囊', '神兵']}
      choose={ui.didChooseTab}
      left={14}
      top={10}
    />
    <Panel height={880} top={82} heading="物品">
      {[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map(i => (
        <ItemCell bind={ui.cells[i]} named x={(i % 5) * 130 - 260} y={280 - Math.floor(i / 5) * 166} />
      ))}
      <ItemCell bind={ui.cells[10]} size={90} x={-270} y={-50} />
      <ItemCell bind={ui.cells[11]} size={72} x={-170} y={-50} />
      <ItemCell bind={ui.cells[12]} size={90} x={-70} y={-50} click={ui.didClickCell} />
      <Price bind={ui.prices[0]} x={70} y={-50} />
      <Price bind={ui.prices[1]} x={220} y={-50} />
      <label bind={ui.lbChosen} y={-130} {...look.body} />
      {[0, 1].map(i => (
        <ListRow
          cell={<ItemCell bind={ui.cells[13 + i]} size={100} />}
          name={ui.lbNames[i]}
          facts={ui.lbFacts[i]}
          width={640}
          y={-220 - i * 132}
        >
          <Price bind={ui.prices[2 + i]} />
          <TextButton text={i ? '已售罄' : '购买'} role={i ? 'off' : 'red'} width={160} height={80} />
        </ListRow>
      ))}
    </Panel>
  </>
);

/**
 * The figures are given as text because they carry signs, slashes and units such as 万, which a
 * number could not hold. `look` changes their style, `height` their size. The amount bound here is
 * number 3, apart from the two of the buttons sheet. Below, the button with a delay and the one
 * for long presses call the same `didCount`, so the single counter under them shows how often
 * either has fired.
 */
const numbers: Sheet = ui => (
  <>
    <node frame="panel-lacquer" width={696} height={420} top={16}>
      <Digits bind={ui.numbers[0]} x={-170} y={140} number="1234567890" />
      <Digits bind={ui.numbers[1]} x={170} y={140} number="3/10" height={36} />
      <Digits bind={ui.numbers[2]} x={-170} y={60} look="damage" number="-12850" />
      <Digits bind={ui.numbers[3]} x={170} y={60} look="heal" number="+3.6万" />
      <Digits bind={ui.numbers[4]} x={-170} y={-30} look="critical" number="-98765" />
      <Digits bind={ui.numbers[5]} x={170} y={-30} look="critical" number="-1.2亿" />
      <RoundIcon icon="icon-quest" text="未开放" btnId={1008} x={-240} y={-130} />
      <RoundIcon icon="icon-mail" text="已开放" btnId={1001} x={-120} y={-130} />
      <CrossedSwords x={0} y={-130} scale={0.7} />
      <CurrencyPill icon="ico-ingot" amount={ui.lbAmounts[3]} x={160} y={-130} />
    </node>
    <Panel heading="功能按钮" height={400} top={452}>
      <TextButton text="未开放" btnId={1008} x={-180} y={70} />
      <TextButton text="打开界面" openUi={8} x={180} y={70} role="jade" />
      <TextButton text="冷却" clickDelay={2} click={ui.didCount} x={-180} y={-40} role="silk" />
      <TextButton text="长按" loginTouch click={ui.didCount} x={180} y={-40} role="silk" />
      <Digits bind={ui.count} y={-135} height={40} number={0} />
    </Panel>
  </>
);

/**
 * Only the frame of the list stands here; its entries have to be given to `svViews`. Two columns
 * of 316, the width of `kit_view`, and a gap of 8 make exactly the 640 of the list, so a change to
 * one of these numbers calls for the others.
 */
const views: Sheet = ui => (
  <Panel heading="界面" height={1060} top={16}>
    <List
      bind={ui.svViews}
      item={kit_view}
      columns={2}
      spacing={8}
      enterAnim={false}
      maxRefreshCount={10}
      width={640}
      height={950}
      y={-25}
    />
  </Panel>
);

/** Comes when the tables are there. */
const units: Sheet = ui => <node node={ui.ndUnits} left={0} right={0} top={0} bottom={0} />;

/**
 * The sheets have no names or titles here, so their order is all that tells them apart: units are
 * at 4.
 */
export const sheets: Sheet[] = [buttons, items, numbers, views, units];
