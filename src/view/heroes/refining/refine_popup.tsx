/*
 * Lays out the popup for rolling a piece's lines anew: the piece on top, two rows of lines, the
 * price, and the buttons to save and to roll. Each row holds a lock, the present line, an arrow
 * and the new line. Nothing is stored here; the elements bind to members of `refine_view`, which
 * fills and hides them and answers the clicks.
 */
import { type Label, type Members, ref, type Slot, type Sprite, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { StarRow } from '../../../kit/heroes/heroes';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import type { progress_bar } from '../../../kit/progress_bar';
import { look } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { Showcase } from '../../../kit/things/showcase';
import { refine_line } from './refine_line';
import type { refine_view } from './refine_view';

/**
 * Width of the rows. `left` counts from their edge but `x` from their middle, which is why the
 * captions and the arrow subtract half of it.
 */
const WIDTH = 540;
const LINE = { width: 196, height: 104 };
/**
 * Left edges of the columns. The old line runs from 90 to 286 and the new one from 540 - 196 = 344
 * to 540; the arrow, 46 wide and centred at 344 - 31 = 313, fits between them.
 */
const COLUMNS = { lock: 0, old: 90, fresh: WIDTH - LINE.width };
/**
 * Side of the square lock button; it ends 16 before the old line starts.
 */
const LOCK = 74;
const SAVED = '保存后，新属性将替换原有属性';

interface LineProps {
  bind: Slot<refine_line>;
  frame: string;
  left: number;
}

/**
 * One cell of a row. The script sits in the framed node, so `setLine` without a line hides the
 * frame together with the texts and the bar.
 */
const Line = ({ bind, frame, left }: LineProps) => {
  const [name, value] = [ref<Label>(), ref<Label>()];
  const bar = ref<progress_bar>();
  return (
    <node frame={frame} {...LINE} left={left} top={0}>
      {use(refine_line, { bind, lbName: name, lbValue: value, bar })}
      <label bind={name} left={14} top={16} {...look.note} fontSize={22} />
      <label bind={value} right={14} top={16} {...look.value} fontSize={22} />
      <ProgressBar bind={bar} width={LINE.width - 24} centerX={0} bottom={14} />
    </node>
  );
};

interface RefinePopupProps {
  /**
   * The rows bind by place: 0 and 1 are the indexes in `old`, `fresh`, `ndLocks`, `spLocks` and
   * `ndArrows`. The lock button sends the same place as a string, and `didClickArrow` turns it
   * into a line number.
   */
  view: Members<refine_view>;
  title: string;
  /** What is refined has stars. */
  starred?: boolean;
}

/** The lines of a worn piece beside the new ones, with their locks and the price. */
export const RefinePopup = ({ view: ui, title, starred }: RefinePopupProps) => (
  <Popup view={ui} title={title}>
    <Showcase bind={ui.showcase}>
      {starred && <StarRow bind={ui.stars as never} size={34} width={170} right={26} top={42} />}
      <node frame="pill" width={196} height={42} right={14} bottom={16}>
        <layout type="horizontal" align="center" spacingX={4}>
          <label bind={ui.lbHeld} {...look.scene} fontSize={22} />
          <label bind={ui.lbHeldCount} {...look.scene} fontSize={22} />
        </layout>
      </node>
    </Showcase>
    <node width={WIDTH} height={40}>
      <label {...look.heading} fontSize={26} x={COLUMNS.lock + LOCK / 2 - WIDTH / 2} string="锁定" />
      <label {...look.heading} fontSize={26} x={COLUMNS.old + LINE.width / 2 - WIDTH / 2} string="当前属性" />
      <label {...look.heading} fontSize={26} x={COLUMNS.fresh + LINE.width / 2 - WIDTH / 2} string="新属性" />
      <label bind={ui.lbNothing} {...look.note} top={150} centerX={0} string="尚无随机属性，洗炼后获得" />
    </node>
    {[0, 1].map(place => (
      <node width={WIDTH} height={LINE.height}>
        <button
          node={ui.ndLocks[place]}
          width={LOCK}
          height={LOCK}
          left={COLUMNS.lock}
          centerY={0}
          data={String(place)}
          click={ui.didClickArrow}
        >
          <sprite bind={ui.spLocks[place] as Slot<Sprite>} frame="lock-off" {...full} />
        </button>
        <Line bind={ui.old[place]} frame="panel-well" left={COLUMNS.old} />
        <node node={ui.ndArrows[place]} frame="arrow-next" width={46} height={34} x={COLUMNS.fresh - 31 - WIDTH / 2} />
        <Line bind={ui.fresh[place]} frame="panel-gain" left={COLUMNS.fresh} />
      </node>
    ))}
    <label {...look.note} fontSize={22} string={SAVED} />
    <Heading text="洗炼消耗" width={WIDTH} />
    <Costs bind={ui.costs} named />
    <layout type="horizontal" align="center" spacingX={16}>
      <TextButton node={ui.ndKeep} role="jade" text="保存" width={204} click={ui.didClickSave} />
      <TextButton role="main" text="洗炼" click={ui.didClickClear} />
    </layout>
  </Popup>
);
