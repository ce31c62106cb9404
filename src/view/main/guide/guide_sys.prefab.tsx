import { prefab, type RichText, ref, type Slot, type Sprite, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Joint } from '../../../kit/effects/joint';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { guide_cover } from './guide_cover';
import { guide_pointer } from './guide_pointer';
import { guide_speaker } from './guide_speaker';
import { guide_sys } from './guide_sys';

/** Places in it count from its lower left corner. */
const corner = { anchor: [0, 0] } as const;
const ICON = { width: 76, height: 76 };

const Cover = ({ bind }: { bind: Slot<guide_cover> }) => {
  const [ndBlackBg, ndBlack, ndFrames, ndRect] = [ref(), ref(), ref(), ref()];
  return (
    <node {...corner}>
      {use(guide_cover, { bind, ndBlackBg, ndBlack, ndFrames, ndRect })}
      <node node={ndBlackBg} {...corner}>
        <fill node={ndBlack} {...corner} color="#0b1430" opacity={168} />
      </node>
      <node node={ndFrames} {...corner}>
        <node node={ndRect} {...corner} frame="guide-hole" />
      </node>
    </node>
  );
};

const Speaker = ({ bind }: { bind: Slot<guide_speaker> }) => {
  const [ndGrilBg, ndGirl, ndDialog, ndDialogBg] = [ref(), ref(), ref(), ref()];
  const [spGirl, rtContent] = [ref<Sprite>(), ref<RichText>()];
  return (
    <node {...corner}>
      {use(guide_speaker, { bind, ndGrilBg, ndGirl, spGirl, ndDialog, ndDialogBg, rtContent })}
      <node node={ndGrilBg}>
        <node node={ndGirl}>
          <sprite bind={spGirl} anchor={[0.5, 0]} sizeMode="raw" />
        </node>
      </node>
      <node node={ndDialog} {...corner}>
        <node {...full}>
          <node node={ndDialogBg} {...full} frame="guide-bubble" />
        </node>
        <rich bind={rtContent} anchor={[0, 1]} {...look.body} lineHeight={38} />
      </node>
    </node>
  );
};

const Pointer = ({ bind }: { bind: Slot<guide_pointer> }) => {
  const [ndHandPos, ndHand, ndHandAct, ndTipsHalo] = [ref(), ref(), ref(), ref()];
  const [ndArrowsPos, ndArrows, direction] = [ref(), ref(), ref<Joint>()];
  return (
    <node {...corner}>
      {use(guide_pointer, { bind, ndHandPos, ndHand, ndHandAct, ndTipsHalo, ndArrowsPos, ndArrows, direction })}
      <node frame="guide-drag">{use(Joint, { bind: direction })}</node>
      <node node={ndTipsHalo} frame="guide-halo" />
      <node node={ndArrowsPos}>
        <node node={ndArrows}>
          <node frame="guide-arrow" rotation={-90} />
        </node>
      </node>
      <node node={ndHandPos}>
        <node node={ndHand}>
          <node frame="guide-tap" {...ICON} />
          <node node={ndHandAct} frame="guide-hand" />
        </node>
      </node>
    </node>
  );
};

export default prefab(guide_sys, ui => (
  <node>
    <node node={ui.ndGuide} {...corner}>
      <Cover bind={ui.cover} />
      <Speaker bind={ui.speaker} />
      <Pointer bind={ui.pointer} />
      <TextButton node={ui.ndSkip} role="silk" text="跳过" width={156} height={76} click={ui.didClickSkip} />
    </node>
  </node>
));
