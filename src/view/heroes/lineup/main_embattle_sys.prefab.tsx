/*
 * Lays out the line-up screen and wires two scripts into it: main_embattle_sys for the heroes and
 * flag_board for the flags. Both work on the same field node, so their positions can be compared
 * with PLACES. The slots made here connect flag_board to its nodes, while those of the main script
 * come from ui. The field holds, from below to above, the rows, the ring, the heroes with their
 * badges and the flags; the list and the flag taken from it come after.
 */
import { BUTTON } from '../../../../content/names';
import { type Node, prefab, ref, type Slot, set, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { type Click, RoundIcon } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { cover_screen } from '../../../kit/scenery/cover_screen';
import { look } from '../../../kit/text';
import { TitleBar } from '../../../kit/window';
import { flag_board } from './flag_board';
import { FlagCell } from './flag_cell';
import flag_left_unit from './flag_left_unit.prefab';
import type { flag_lit_unit } from './flag_lit_unit';
import { main_embattle_sys } from './main_embattle_sys';
import hero from './main_embattle_unit.prefab';
import { FEET, PLACES, ROOM, rowOf } from './places';

/** Between the title bar and the buttons. */
const FIELD = { top: 96, bottom: 130, width: 720 };
/**
 * Only the picture under the feet. Touches and drops go by ROOM, which is much higher.
 */
const GROUND = { width: 212, height: 94 };
/** Over the first place of the row. */
const BANNER = { y: 362, width: 80, height: 225 };
/** Beside the hero's head. */
const BADGE = { x: -82, y: 55, scale: 0.48 };
/**
 * Ends 144 from the left edge of the field, 216 left of its middle. A back row shifted by 40
 * begins at -148 + 40 - 105 = -213, just clear of it.
 */
const LIST = { left: 8, width: 136, height: 724 };
const ROUND = 80;
/**
 * Numbered like PLACES. Slots are made in this order, so an index into flags or badges is a place,
 * as flag_board expects.
 */
const places = [0, 1, 2, 3, 4, 5];

/** Wide windows see the same picture again on both sides. */
const Plain = () => (
  <node width={960} height={1280} anchor={[0.5, 0]}>
    {use(cover_screen)}
    {[-1, 0, 1].map(place => (
      <node frame="scene/plain" anchor={[0.5, 0]} x={place * 720} width={720} height={1280} />
    ))}
  </node>
);

interface RowProps {
  node: Slot<Node>;
  /** 0 for the front row. */
  row: number;
  /**
   * Both rows get the same slots and fill their own part, 0 to 2 in front and 3 to 5 behind. The
   * index comes from the place, so the back row can be drawn first.
   */
  grounds: { readonly [place: number]: Slot<Node> };
}

/** Three places below a banner that tells which row they are. */
const Row = ({ node, row, grounds }: RowProps) => (
  <node node={node}>
    <node frame={row ? 'banner-back' : 'banner'} x={PLACES[row * 3].x} {...BANNER}>
      <label y={21} {...look.plate} lineHeight={38} align="center" string={row ? '后\n排' : '前\n排'} />
    </node>
    {places
      .filter(place => rowOf(place) === row)
      .map(place => (
        <node node={grounds[place]} x={PLACES[place].x} y={PLACES[place].y} {...ROOM}>
          <node frame="place" y={FEET - 4} {...GROUND} />
        </node>
      ))}
  </node>
);

interface WayProps {
  icon: string;
  text: string;
  /** Of its badge. */
  btnId?: number;
  click: Click;
}

/**
 * Without btnId there is no badge, as for the ways that set flags and share.
 */
const Way = ({ icon, text, btnId, click }: WayProps) => (
  <RoundIcon icon={`icon-${icon}`} text={text} width={ROUND} height={ROUND} click={click}>
    {!!btnId && <Badge id={btnId} />}
  </RoundIcon>
);

/**
 * Some details here are needed by the scripts. Badges have z 1 because heroes join their layer
 * later. The touch catcher lies last in the list and does not swallow, so the rows below hear
 * touches, too. The flag under the finger has a node of its own beyond the list, yet flag_board
 * reckons its position in ndContent; both parents must therefore keep the same origin. Flags get
 * no position here, since flag_board sets it.
 */
export default prefab(main_embattle_sys, ui => {
  const [front, back, flagLayer, list, empty, dropArea, catcher] = [ref(), ref(), ref(), ref(), ref(), ref(), ref()];
  const flags = places.map(() => ref<flag_lit_unit>());
  // Small copies for the closed board; flag_board hides them while the large flags are shown.
  const badges = places.map(() => ref<flag_lit_unit>());
  const moved = ref<flag_lit_unit>();
  // Takes its type from the field it fills, so the two cannot drift apart.
  const left = ref<flag_board['vwLeftSkill']>();
  return (
    <node {...full}>
      {set(ui.winFull, true)}
      {set(ui.hideMain, true)}
      {set(ui.pfbTank, hero)}
      {use(flag_board, {
        bind: ui.flags,
        ndContent: ui.ndContent,
        ndFront: front,
        ndBack: back,
        ndFlags: flagLayer,
        flags,
        badges,
        ndLeftView: list,
        vwLeftSkill: left,
        ndEmpty: empty,
        ndLeftRect: dropArea,
        noTouch: catcher,
        moved,
      })}
      <Plain />
      <node {...FIELD} centerX={0}>
        <node node={ui.ndContent}>
          <Row node={back} row={1} grounds={ui.ndAddTank} />
          <Row node={front} row={0} grounds={ui.ndAddTank} />
          <node node={ui.ndRing} frame="fx-ring" width={250} height={110} active={false} />
          <node node={ui.ndHeroes}>
            {places.map(place => (
              <FlagCell
                bind={badges[place]}
                x={PLACES[place].x + BADGE.x}
                y={PLACES[place].y + BADGE.y}
                scale={BADGE.scale}
                z={1}
                active={false}
              />
            ))}
          </node>
          <node node={flagLayer} active={false}>
            {places.map(place => (
              <FlagCell bind={flags[place]} />
            ))}
          </node>
        </node>
        <node node={list} frame="panel-lacquer" {...LIST} centerY={0} active={false}>
          <label node={empty} {...look.onDark} lineHeight={32} align="center" string={'暂无\n战旗'} />
          <List bind={left} item={flag_left_unit} width={128} height={690} />
          <node node={dropArea} {...full} />
          <node node={catcher} {...full} swallow={false} />
        </node>
        <node>
          <FlagCell bind={moved} active={false} />
        </node>
      </node>
      <node frame="panel-lacquer" width={700} height={116} centerX={0} bottom={12}>
        <layout type="horizontal" spacingX={58} y={8}>
          <Way icon="formation" text="插旗" click={ui.didClickFlag} />
          <Way icon="recruit" text="战旗" btnId={BUTTON.flags} click={ui.didClickFlagUp} />
          <Way icon="job-1" text="兵种" btnId={BUTTON.troops} click={ui.didClickCorp} />
          <Way icon="machine" text="器械" btnId={BUTTON.machines} click={ui.didClickCMecha} />
          <Way icon="share" text="分享" click={ui.didClickShareBtn} />
        </layout>
      </node>
      <TitleBar title="布 阵" back={ui.close} />
    </node>
  );
});
