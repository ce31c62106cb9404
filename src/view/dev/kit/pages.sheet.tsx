/*
 * Shows four ways of moving through content: whole pages with dots, a plain scroll with arrows, a
 * looping carousel and lines of text that appear on a click. The prefab wires the components to
 * their arrows through refs, and `onLoad` then fills the pages, the ring and the text show. Only
 * the plain scroll has its content in the prefab itself.
 */
import { VexascrollSpecify } from '../../../core/carousel/scroll_specify';
import { PageMove } from '../../../core/pages/page_move';
import { PageView } from '../../../core/pages/page_view';
import { PageViewIndicator } from '../../../core/pages/page_view_indicator';
import { ScrollOffset } from '../../../core/pages/scroll_offset';
import {
  Component,
  frameByName,
  Label,
  type Node,
  prefab,
  ref,
  register,
  type Scroll,
  type Slot,
  use,
} from '../../../engine';
import { combat_str } from '../../../entities/combat_str';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';

/**
 * One page each.
 */
const PAGES = ['春', '夏', '秋', '冬'];
/**
 * Used twice: by the prefab for the scroll, and by `onLoad` for the ring.
 */
const HEROES = ['刘备', '关羽', '张飞', '赵云', '马超', '黄忠', '诸葛亮'];

/** A card with a name. */
class pages_card extends Component {
  lbName!: Label;

  /**
   * The place is not used. `onLoad` calls this by hand for the pages, with 0 for each.
   */
  initData(_index: number, name: string): void {
    this.lbName.string = name;
  }
}
register(pages_card);

/**
 * Serves as a page and as the ring's item alike, so a change of its size or label shows in both.
 */
const card = prefab(pages_card, ui => (
  <node frame="panel-silk" width={200} height={130}>
    <label bind={ui.lbName} {...look.heading} />
  </node>
));

/** Pages that turn, a list that steps, a ring without an end, and texts that rise. */
class pages_sheet extends Component {
  pages!: PageView;
  ring!: VexascrollSpecify;
  /**
   * Needs `init` before `show`, which `onLoad` sees to.
   */
  texts!: combat_str;
  /**
   * The pattern for the rising texts, inactive in the prefab so that it isn't seen itself.
   */
  ndText!: Node;
  /**
   * Numbers the lines, so that one can tell each from the one before.
   */
  private count = 0;

  override onLoad(): void {
    for (const name of PAGES) {
      const page = card.instantiate();
      // Widens the card from 200 to 480, the width of the node that holds the `PageView`, so one
      // page fills it.
      page.setSize(480, 130);
      page.getComponent(pages_card)?.initData(0, name);
      this.pages.addPage(page);
    }
    this.ring.showList(HEROES);
    // The callback writes each text into the label of the node it is handed; the pattern must
    // therefore have a `Label`.
    this.texts.init(this.ndText, ({ content }, text) => {
      content.getComponent(Label)!.string = text;
    });
  }

  didClickText(): void {
    // Raised first, so the first line says 1.
    this.count++;
    this.texts.show(`第${this.count}句`);
  }
}
register(pages_sheet);

export const title = '翻页';

/**
 * The picture points to the right, and the sign of `x` mirrors it: -290 gives a scale of -1, 290
 * gives 1. An `x` of 0 would give 0 and hide the arrow.
 */
const Arrow = ({ node, x, y = 0 }: { node: Slot<Node>; x: number; y?: number }) => (
  <node node={node} frame="arrow-next" x={x} y={y} scale={[Math.sign(x), 1]} />
);

export default prefab(pages_sheet, ui => {
  // Made anew for each instance, so two sheets would not share nodes. The components name these
  // refs before the arrows that fill them appear further down, which is why refs are passed and
  // not nodes. `slots` is no arrow but the node in which the ring lays its cards.
  const [left, right, back, on, before, after, slots] = Array.from({ length: 7 }, () => ref());
  // Lets `ScrollOffset`, which stands before the scroll, point to it.
  const list = ref<Scroll>();
  return (
    <node {...full}>
      <Panel heading="翻页" height={270} top={16}>
        {use(PageMove, { pageView: ui.pages, left, right })}
        <node width={480} height={130}>
          {use(PageView, { bind: ui.pages })}
        </node>
        <node y={-95}>
          {use(PageViewIndicator, {
            pageView: ui.pages,
            spriteFrame: frameByName('dot-on'),
            spriteFrame2: frameByName('dot-off'),
          })}
        </node>
        <Arrow node={left} x={-290} />
        <Arrow node={right} x={290} />
      </Panel>
      <Panel heading="逐个" height={240} top={296}>
        {use(ScrollOffset, { scrollView: list, left: back, right: on })}
        <scroll bind={list} width={480} height={130} y={-20} horizontal vertical={false}>
          <layout type="horizontal" spacingX={10}>
            {HEROES.map(name => (
              <node frame="panel-silk" width={150} height={130}>
                <label string={name} {...look.heading} />
              </node>
            ))}
          </layout>
        </scroll>
        <Arrow node={back} x={-290} y={-20} />
        <Arrow node={on} x={290} y={-20} />
      </Panel>
      <Panel heading="循环" height={270} top={546}>
        {use(VexascrollSpecify, {
          bind: ui.ring,
          pfItem: card,
          content: slots,
          spacingX: 160,
          leftBtn: before,
          rightBtn: after,
        })}
        <node width={480} height={150} y={-20} clips>
          <node node={slots} />
        </node>
        <Arrow node={before} x={-290} y={-20} />
        <Arrow node={after} x={290} y={-20} />
      </Panel>
      <node top={1000}>{use(combat_str, { bind: ui.texts as never })}</node>
      <label node={ui.ndText} active={false} {...look.scene} />
      <TextButton text="再来一句" top={1010} click={ui.didClickText} />
    </node>
  );
});
