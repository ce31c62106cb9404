/*
 * Lays out sample buttons, round icons and badges, with just enough script behind them to be tried
 * out. The prefab binds its badges and its number to the fields of `button_sheet`; `start` then
 * feeds the badges, and two of the buttons share `didCount`, which raises the number drawn below
 * them.
 */
import { BUTTON } from '../../content/names';
import type { RedPoint } from '../core/component/redpoint';
import type { VexaNumber } from '../core/texts/vexa_number';
import { Component, prefab } from '../engine';
import { Badge } from './badge';
import { MiniButton, RoundIcon, TextButton } from './button';
import { Digits } from './digits';
import { full } from './full';
import { Panel } from './panel';
import { look } from './text';

/** A badge that nobody evaluates. */
const BADGE = 1;

export class button_sheet extends Component {
  badges!: RedPoint[];
  count!: VexaNumber;

  override start(): void {
    this.badges.forEach((badge, i) => {
      // The prefab leaves both keys at 0, so each badge gets its key here and then its value: 1
      // for the first, 1 + 11 = 12 for the second.
      badge.rpKey = BADGE;
      badge.setRPData(BADGE, 1 + i * 11);
    });
  }

  didCount(): void {
    // `Digits` hands its number over as the string "0"; without the conversion, adding 1 could
    // join the two to "01" instead of counting.
    this.count.number = Number(this.count.number) + 1;
  }
}

export const title = '按钮';

/**
 * The blocks are placed by hand, 14 units apart: 16 + 500 + 14 = 530 and 530 + 150 + 14 = 694. A
 * changed height moves every `top` below it.
 */
export default prefab(button_sheet, ui => (
  <node {...full}>
    <Panel heading="按钮" height={500} top={16}>
      <TextButton text="确定" x={-180} y={130} />
      <TextButton text="详情" x={180} y={130} role="jade" />
      <TextButton text="取消" x={-180} y={30} role="silk" />
      <TextButton text="已领取" x={180} y={30} role="off" />
      <MiniButton text="−" x={-230} y={-70} />
      <node frame="panel-well" x={-80} y={-68} width={190} height={64}>
        <label {...look.value} fontSize={32} string="3" />
      </node>
      <MiniButton text="+" x={70} y={-70} />
      <MiniButton text="最大" x={190} y={-70} />
      <TextButton text="升级" role="main" y={-175} />
    </Panel>
    <node frame="panel-lacquer" width={696} height={150} top={530}>
      <RoundIcon icon="icon-quest" text="任务" x={-240}>
        <Badge id={0} bind={ui.badges[0]} />
      </RoundIcon>
      <RoundIcon icon="icon-mail" text="邮件" x={-80}>
        <Badge id={0} bind={ui.badges[1]} />
      </RoundIcon>
      <RoundIcon icon="icon-quest" text="未开放" btnId={BUTTON.temple} x={80} />
      <RoundIcon icon="icon-mail" text="已开放" btnId={BUTTON.equipment} x={240} />
    </node>
    <Panel heading="功能按钮" height={390} top={694}>
      <TextButton text="未开放" btnId={BUTTON.temple} x={-180} y={70} />
      <TextButton text="打开界面" openUi={8} x={180} y={70} role="jade" />
      <TextButton text="冷却" click={ui.didCount} x={-180} y={-40} role="silk" />
      <TextButton text="长按" loginTouch click={ui.didCount} x={180} y={-40} role="silk" />
      <Digits bind={ui.count} y={-135} height={40} number={0} />
    </Panel>
  </node>
));
