/*
 * Lays out the card of a daily dungeon: picture, name plate, tries, a hint about the next level
 * and the controls at the foot. The buttons and the lock share the same room at the bottom, so the
 * script must switch them against each other: two narrow buttons, a wide one, or the lock with its
 * condition.
 */
import { prefab } from '../../../engine';
import { PlusButton, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look, SHORT } from '../../../kit/text';
import { daily_copy_unit } from './daily_copy_unit';

/**
 * Shared by the buttons at the foot. Two of 160 with gaps of 8 at the edges and between them fill
 * the card's 344.
 */
const button = { height: 80, bottom: 8 };

/**
 * The plus button has no slot and stays on a locked card too, so its handler has to answer for
 * that case. Both challenge buttons call the same handler.
 */
export default prefab(daily_copy_unit, ui => (
  <node frame="row" width={344} height={322}>
    <node left={0} top={0} width={344} height={136}>
      <sprite bind={ui.spPic} sizeMode="custom" left={9} right={9} top={7} bottom={7} />
      <node frame="frame-scene" {...full} />
    </node>
    <node frame="plate" width={270} height={50} top={104} centerX={0}>
      <layout type="horizontal" y={2}>
        <label bind={ui.txtName} {...look.scene} />
        <label bind={ui.txtLevel} {...look.accent} />
      </layout>
    </node>
    <layout type="horizontal" align="center" spacingX={8} left={24} top={160}>
      <label {...look.note} string="次数" />
      <label bind={ui.txtCount} {...look.value} fontSize={28} />
    </layout>
    <PlusButton right={8} top={142} click={ui.didClickAddCount} />
    <label
      bind={ui.txtNext}
      {...look.note}
      fontSize={22}
      left={24}
      top={198}
      width={296}
      height={32}
      overflow="shrink"
    />
    <TextButton node={ui.ndWipe} role="silk" text="扫荡" width={160} left={8} {...button} click={ui.didClickWipe} />
    <TextButton
      node={ui.ndChallenge}
      role="jade"
      text="挑战"
      width={160}
      right={8}
      {...button}
      click={ui.didClickChaBtn}
    />
    <TextButton
      node={ui.ndChallengeOnly}
      role="jade"
      text="挑战"
      width={322}
      centerX={0}
      {...button}
      click={ui.didClickChaBtn}
    />
    <node node={ui.ndLocked} left={0} right={0} bottom={0} height={110}>
      <node frame="city-lock" centerX={0} top={-8} width={60} height={60} />
      <label bind={ui.txtLocked} {...look.value} color={SHORT} centerX={0} bottom={16} />
    </node>
  </node>
));
