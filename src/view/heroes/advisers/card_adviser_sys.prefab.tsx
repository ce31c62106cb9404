/*
 * Lays out the adviser view in two parts: a framed scene with the slots and two round icons above,
 * and a silk panel below with the gains, two skill lines and the buttons. The tree holds no slots
 * itself: `set` hands card_adviser_unit to the script as `pfSlot`, and the script instantiates it
 * into `ndSlots`. `ndChange` and `ndWear` sit at the same bottom edge, and the script shows one of
 * them at a time.
 */
import { prefab, set } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { Heading } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Attributes } from '../../../kit/values/attributes';
import { card_adviser_sys } from './card_adviser_sys';
import card_adviser_unit from './card_adviser_unit.prefab';
import { SkillLine } from './skill_line';

/**
 * Grows the 160 by 222 slots to about 232 by 322, so two of them with their gap of 15 take about
 * 486 across.
 */
const SCALE = 1.45;
/**
 * Shared by the heading, the skill lines and, by sum, the button row: 178 + 178 + 280 and two gaps
 * of 12 make 660.
 */
const WIDTH = 660;

/**
 * 更换 and 任命 both call `didClickChangeBtn`, since replacing an adviser and filling an empty slot
 * send the same request.
 */
export default prefab(card_adviser_sys, ui => (
  <node {...full}>
    {set(ui.pfSlot, card_adviser_unit)}
    <FramedScene picture="scene/adviser-library" zoom={1.25} height={420} top={6} centerX={0}>
      <layout node={ui.ndSlots} type="horizontal" spacingX={15} scale={SCALE} />
      <RoundIcon icon="icon-notice" text="图鉴" width={76} height={76} left={6} top={10} click={ui.didClickBook} />
      <RoundIcon
        icon="icon-advisers"
        text="合成"
        width={76}
        height={76}
        right={6}
        top={10}
        click={ui.didClickConspiracy}
      />
    </FramedScene>
    <node frame="panel-silk" width={704} top={438} bottom={12} centerX={0}>
      <Heading text="军师属性" width={WIDTH} top={16} />
      <Empty node={ui.ndEmpty} picture="table" text="任命军师，为武将出谋划策" onSilk size={0.78} y={70} />
      <Attributes bind={ui.gains} role="total" width={600} top={58} centerX={0} />
      <layout type="vertical" spacingY={10} top={144} centerX={0}>
        <SkillLine bind={ui.skills[0]} frame="row" width={WIDTH} />
        <SkillLine bind={ui.skills[1]} frame="row" width={WIDTH} />
      </layout>
      <layout node={ui.ndChange} type="horizontal" align="center" spacingX={12} bottom={24} centerX={0}>
        <TextButton role="silk" text="卸下" width={178} click={ui.didClickDown} />
        <TextButton role="jade" text="更换" width={178} click={ui.didClickChangeBtn} />
        <TextButton text="洗炼" width={280} click={ui.didClickOffer} />
      </layout>
      <TextButton node={ui.ndWear} text="任命" width={280} bottom={24} centerX={0} click={ui.didClickChangeBtn} />
    </node>
  </node>
));
