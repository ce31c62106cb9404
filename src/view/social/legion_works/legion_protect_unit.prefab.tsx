/*
 * Lays out one guard: his picture fills the row, and a panel on the right holds name, health, up
 * to three rewards and a corner for the fight. The script fills the slots and decides what stands
 * in that corner.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Countdown } from '../../../kit/controls/time';
import { full, inFrame } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { look, SHORT } from '../../../kit/text';
import { legion_protect_unit } from './legion_protect_unit';

/**
 * The places of the reward lines, 45 apart from 116 down. The script walks the labels bound here,
 * so this list sets how many rewards can show.
 */
const THINGS = [0, 1, 2];
/**
 * Shared by the fight button and the rest time, which take turns in the same spot. It starts at
 * 398 - 18 - 160 = 220, clear of the reward texts that end at 206.
 */
const CORNER = { width: 160, height: 84, right: 18, bottom: 34 };

export default prefab(legion_protect_unit, ui => (
  <node width={696} height={290}>
    <sprite bind={ui.spGuard} {...inFrame} sizeMode="custom" />
    <node frame="frame-scene" {...full} />
    <node frame="row" width={398} height={262} right={12} centerY={0}>
      <layout type="horizontal" align="center" spacingX={16} left={22} top={20}>
        <label bind={ui.lbName} {...look.name} fontSize={30} />
        <label bind={ui.lbLevel} {...look.value} />
      </layout>
      <label string="剩余生命" left={22} top={72} {...look.note} fontSize={22} />
      <ProgressBar bind={ui.health} role="red" width={254} right={22} top={70} />
      {THINGS.map(place => (
        <>
          <sprite
            bind={ui.spRewards[place]}
            sizeMode="custom"
            width={36}
            height={36}
            left={22}
            top={116 + 45 * place}
          />
          <label
            bind={ui.lbRewards[place]}
            left={66}
            width={140}
            height={32}
            overflow="shrink"
            top={118 + 45 * place}
            {...look.value}
            fontSize={22}
          />
        </>
      ))}
      <TextButton node={ui.ndFight} role="jade" text="挑战" {...CORNER} click={ui.didClickFight} />
      <node node={ui.ndRest} {...CORNER} active={false}>
        <label bind={ui.lbRest} y={22} {...look.note} />
        <Countdown bind={ui.rest} y={-16} {...look.value} fontSize={32} color={SHORT} />
      </node>
    </node>
  </node>
));
