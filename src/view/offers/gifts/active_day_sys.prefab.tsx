import { prefab, ref, type Sprite, use } from '../../../engine';
import { ArrowButton, TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { Window } from '../../../kit/window';
import { active_day_sys } from './active_day_sys';
import { page_dot } from './page_dot';

const PRICE = {
  font: 'body',
  fontSize: 140,
  bold: 900,
  color: '#ffd23c',
  outline: { width: 7, color: 0x8e1d1d },
} as const;
const TITLE = { ...look.windowTitle, fontSize: 60, outline: { width: 5, color: 0x12604e } };
const PLACE = { bottom: 78, centerX: 0 };
/** What the pictures of packs have above. */
const HIGHER = 240;
/** Scale of the price tag. */
const LARGE = 1.65;

export default prefab(active_day_sys, ui => {
  const dot = ref<Sprite>();
  return (
    <Window view={ui} title="每日礼包" titleLabel={ui.lbTitle}>
      <Panel top={8} bottom={12} centerX={0}>
        <FramedScene sprite={ui.spPack} width={664} height={640} grows={HIGHER} top={16} centerX={0}>
          <label bind={ui.txtName} left={42} top={30} {...TITLE} />
          <TimeRibbon bind={ui.time} left={28} top={106} />
          <rich bind={ui.rtPrice} right={50} centerY={40} {...PRICE} />
          <node node={ui.ndArrows} {...full}>
            <ArrowButton step={-1} node={ui.btnBack} left={10} bottom={150} click={ui.didClickBack} />
            <ArrowButton step={1} node={ui.btnOn} right={10} bottom={150} click={ui.didClickOn} />
          </node>
        </FramedScene>
        <layout type="horizontal" spacingX={10} top={668} centerX={0}>
          <node node={ui.ndDot} width={34} height={34} active={false}>
            {use(page_dot, { spDot: dot })}
            <sprite bind={dot} frame="mark-off" />
          </node>
        </layout>
        <ItemRow bind={ui.rewards} named spacingX={8} top={720} centerX={0} />
        <layout type="horizontal" top={898} centerX={0}>
          <label bind={ui.lbLeft} {...look.note} fontSize={28} />
          <label bind={ui.lbCount} {...look.name} />
        </layout>
        <node node={ui.ndBuy} {...PLACE} width={340} height={120}>
          <node scale={LARGE}>
            <PriceButton bind={ui.price} width={340 / LARGE} click={ui.didClickBuy} />
          </node>
        </node>
        <TextButton
          role="main"
          text="领取"
          node={ui.btnGet}
          {...PLACE}
          width={340}
          height={112}
          click={ui.didClickGet}
        />
        <Stamp kind="got" node={ui.ndGot} {...PLACE} />
      </Panel>
    </Window>
  );
});
