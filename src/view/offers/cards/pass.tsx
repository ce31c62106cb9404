import { type Label, type NodeProps, type RichText, ref, type Slot, type Sprite, use } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import type { countdown } from '../../../kit/controls/countdown';
import { Countdown } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import type { price_button } from '../../../kit/offers/price_button';
import { Stamp } from '../../../kit/offers/stamps';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { pass_card } from './pass_card';

interface PassProps extends NodeProps {
  bind: Slot<pass_card>;
  kind: 'month' | 'forever';
  title: string;
  buy: Click;
  claim: Click;
}

const SCENE = { top: 14, centerX: 0, width: 632, height: 380 };
/** What the pictures have above. */
const HIGHER = 150;
/** Scale of the price tag. */
const LARGE = 1.44;

/** A card in its landscape, with what it brings; below stands its price. */
export const Pass = ({ bind, kind, title, buy, claim, ...rest }: PassProps) => {
  const [frame, text] = [ref<Sprite>(), ref<RichText>()];
  const [bonus, note] = [ref<Label>(), ref<Label>()];
  const [time, timer] = [ref(), ref<countdown>()];
  const [tag, price] = [ref(), ref<price_button>()];
  const [get, got] = [ref(), ref()];
  return (
    <node width={664} height={560} grows={HIGHER} {...rest}>
      {use(pass_card, {
        bind,
        spFrame: frame,
        rtText: text,
        lbBonus: bonus,
        lbNote: note,
        ndTime: time,
        time: timer,
        ndBuy: tag,
        price,
        ndGet: get,
        ndGot: got,
      })}
      <sprite bind={frame} frame="row" {...full} />
      <FramedScene picture={`scene/card-${kind}`} {...SCENE} grows={HIGHER}>
        <node frame={`pass-${kind}`} left={56} centerY={0} width={206} height={362} />
        <rich bind={text} x={126} y={34} {...look.scene} fontSize={30} align="center" />
        <label bind={bonus} x={126} y={-104} {...look.scene} fontSize={22} />
      </FramedScene>
      <label left={34} bottom={78} {...look.heading} fontSize={42} string={title} />
      <label bind={note} left={34} bottom={36} {...look.note} />
      <layout node={time} type="horizontal" left={34} bottom={36} active={false}>
        <label {...look.note} string="剩余" />
        <Countdown bind={timer} inWords {...look.note} />
      </layout>
      <node node={tag} right={24} bottom={28} width={276} height={104}>
        <node scale={LARGE}>
          <PriceButton bind={price} width={276 / LARGE} click={buy} />
        </node>
      </node>
      <TextButton role="main" text="领取" node={get} right={24} bottom={26} width={276} height={108} click={claim} />
      <Stamp kind="got" node={got} right={60} bottom={34} />
    </node>
  );
};
