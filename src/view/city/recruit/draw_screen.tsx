/*
 * Builds the page that draws share: landscape, figures, chances, the count towards the sure prize,
 * and two columns with a price above a button. The caller hands in the figures and chances as
 * nodes, and `kind` as the first half of two captions, so `武将` gives `武将预览` and `武将兑换`. Labels and
 * nodes are bound to `ui`, whose script decides what is seen. In the left column several price
 * nodes share nearly the same spot: a free draw shows only `ndFree`, otherwise the countdown
 * stands above either the order text or the gold price.
 */
import { type Children, type Holder, type Members, type NodeProps, set } from '../../../engine';
import { type Click, RoundIcon, TextButton } from '../../../kit/button';
import { Countdown } from '../../../kit/controls/time';
import { SureCount } from '../../../kit/draws/sure';
import { full } from '../../../kit/full';
import { Panel } from '../../../kit/panel';
import { Landscape } from '../../../kit/scenery/landscape';
import { ENOUGH, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { CornerText, TitleBar } from '../../../kit/window';
import type { city_card_sys } from './city_card_sys';

/**
 * From the top of a column, prices have the first 96, the button reaches from 96 to 196, and the
 * points lie below it. Their middle is at 134 + 98 = 232, so two lines of 28 span 204 to 260 and
 * still fit into 268. A taller button or a third line would break this.
 */
const COLUMN = { top: 226, width: 328, height: 268 };
/** What a draw brings besides, in one line or two. */
const POINTS = { ...look.note, fontSize: 22, lineHeight: 28, align: 'center', y: -98 } as const;
const WAY = { top: 18, width: 84, height: 84 };

/**
 * The children are what stands above and below the button; they are placed by their own offsets,
 * not stacked.
 */
interface ColumnProps extends NodeProps, Holder {
  text: string;
  role: 'jade' | 'red';
  click: Click;
}

/** What a draw costs, above its button. */
const Column = ({ text, role, click, children, ...rest }: ColumnProps) => (
  <node frame="row" {...COLUMN} {...rest}>
    {children}
    <TextButton role={role} text={text} width={296} height={100} top={96} centerX={0} click={click} />
  </node>
);

interface DrawScreenProps {
  /**
   * Any view that uses this page must offer the members of `city_card_sys` that are bound here,
   * click handlers included.
   */
  ui: Members<city_card_sys>;
  title: string;
  /** What is drawn, for the ways to its preview and to its exchange. */
  kind: string;
  picture: string;
  /** Who can be had, in front of the landscape. */
  figures: Children;
  chances: Children;
}

/** A page for draws, one by one or ten at once: what can come, how often, and what it costs. */
export const DrawScreen = ({ ui, title, kind, picture, figures, chances }: DrawScreenProps) => (
  <node {...full}>
    {set(ui.hideMain, true)}
    <Landscape picture={picture} />
    <node width={720} centerX={0} top={96} bottom={0}>
      {figures}
      <node frame="plate" width={366} height={66} top={10} centerX={0}>
        <rich bind={ui.rtTopTen} y={2} {...look.plate} fontSize={28} />
      </node>
      <rich bind={ui.rtTopRed} top={84} centerX={0} {...look.scene} />
      <RoundIcon icon="icon-gallery" text={`${kind}预览`} left={18} {...WAY} click={ui.didClickPreLook} />
      <RoundIcon icon="icon-exchange" text={`${kind}兑换`} right={18} {...WAY} click={ui.didClickExc} />
      <Panel height={510} bottom={12} centerX={0}>
        {chances}
        <SureCount bind={ui.counted} size={108} left={18} top={112} />
        <rich bind={ui.rtLeftCount} left={140} top={130} {...look.body} bold />
        <rich bind={ui.rtMustOra} left={140} top={172} {...look.note} fontSize={22} />
        <TextButton role="silk" text="概率说明" right={16} top={128} width={188} height={76} click={ui.didClickRate} />
        <Column role="jade" text="招募一次" left={16} click={ui.didClickDrawOne}>
          <label node={ui.ndFree} top={34} centerX={0} {...look.value} fontSize={32} color={ENOUGH} string="免费" />
          <layout node={ui.ndActTime} type="horizontal" top={12} centerX={0}>
            <Countdown bind={ui.freeTime} {...look.value} />
            <label {...look.note} string="后免费" />
          </layout>
          <node node={ui.ndLeftDia} top={50} centerX={0} height={40}>
            <Price bind={ui.leftPrice} />
          </node>
          <label bind={ui.txtLeftBook} top={52} centerX={0} {...look.value} />
          <rich bind={ui.rtLeftScore} {...POINTS} />
        </Column>
        <Column role="red" text="招募十次" right={16} click={ui.didClickDrawTen}>
          <label bind={ui.txtRightBook} top={14} centerX={0} {...look.value} />
          <Price bind={ui.rightPrice} top={50} centerX={0} />
          <rich bind={ui.rtRightScore} {...POINTS} />
        </Column>
      </Panel>
    </node>
    <TitleBar title={title} back={ui.close}>
      <CornerText label={ui.txtPreScore} width={196} />
    </TitleBar>
  </node>
);
