/*
 * Lays out two areas under the chapter picture: ndGame with the great heroes, the table of cards
 * and the bar below, and ndCover with a fan of card backs and the start button. Both begin
 * inactive and take up the same space; showAreas of act_revelry_flip_unit switches one on and the
 * other off.
 */
import { prefab, set } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { Tick } from '../../../kit/controls/check';
import { Countdown } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { Burst } from '../../../kit/scenery/burst';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import card from './act_revelry_flip_board_unit.prefab';
import { act_revelry_flip_unit } from './act_revelry_flip_unit';
import { RevelryPage } from './revelry_page';

/** What the pictures of chapters have above. */
const HIGHER = 240;
/** The table takes what is left of the highest windows. */
const ROOM = 88;
/**
 * Layout, tick and name of a hero go to the same index of ui.cores, ui.ticks and ui.names, which
 * showCores walks together. A stage with more great heroes than this shows only the first four.
 */
const MOST_CORES = 4;
/** Backs that lie on the cover like a fan: x, y and how far each is turned. */
const FAN = [
  [-196, -26, -22],
  [-104, 10, -10],
  [0, 24, 0],
  [104, 10, 10],
  [196, -26, 22],
];

/**
 * The sizes on the table depend on each other: cards are 122 by 152 with gaps of 9, so five side
 * by side take 5 × 122 + 4 × 9 = 646 of the 650 the grid has. Twenty cards then make four rows, 4
 * × 152 + 3 × 9 = 635 high, on a table of 694. A gap above 10 would leave no room for the fifth
 * card.
 */
export default prefab(act_revelry_flip_unit, ui => (
  <RevelryPage>
    {set(ui.winFull, true)}
    <FramedScene sprite={ui.spChapter} grows={HIGHER} width={664} height={112} top={24} centerX={0} />
    <node node={ui.ndGame} {...full} active={false}>
      <node frame="panel-lacquer" width={692} height={72} top={154} centerX={0}>
        <label bind={ui.lbCores} left={26} {...look.accent} font="title" fontSize={30} />
        <layout type="horizontal" align="center" spacingX={34} left={188}>
          {Array.from({ length: MOST_CORES }, (_, place) => (
            <layout node={ui.cores[place]} type="horizontal" align="center" spacingX={8}>
              <Tick tick={ui.ticks[place]} size={30} />
              <label bind={ui.names[place]} {...look.scene} fontSize={26} />
            </layout>
          ))}
        </layout>
      </node>
      <node frame="flip-table" width={696} height={694} grows={ROOM} top={236} centerX={0}>
        <Few bind={ui.vwCards} item={card} width={650} spacingX={9} spacingY={9} />
      </node>
      <node frame="panel-lacquer" width={692} height={112} bottom={18} centerX={0}>
        <label bind={ui.lbFree} left={30} top={20} {...look.scene} fontSize={28} />
        <layout node={ui.ndNext} type="horizontal" left={30} bottom={20}>
          <label bind={ui.lbNext} {...look.onDark} fontSize={24} />
          <Countdown bind={ui.next} {...look.onDark} fontSize={24} />
        </layout>
        <RoundIcon icon="icon-chest" text="奖励" right={20} centerY={8} click={ui.onClickAward} />
      </node>
    </node>
    <node node={ui.ndCover} frame="flip-table" width={696} top={154} bottom={18} centerX={0} active={false}>
      <node left={14} right={14} top={14} bottom={14} opacity={120} clips>
        <Burst y={56} glow={520} />
      </node>
      {FAN.map(([x, y, degrees]) => (
        <node frame="flip-back" x={x} y={y + 40} rotation={degrees} scale={1.42} />
      ))}
      <TextButton role="main" text="" label={ui.lbStart} width={336} bottom={162} centerX={0} click={ui.onClickStart} />
    </node>
  </RevelryPage>
));
