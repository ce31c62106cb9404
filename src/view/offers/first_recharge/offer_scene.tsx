import { type Children, type Label, type Node, type RichText, type Slot, type Sprite, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import type { Click } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Burst } from '../../../kit/scenery/burst';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';

/** Where the words beside the hero stand. */
export const COLUMN = { x: 210, width: 260, height: 60, align: 'center', overflow: 'shrink' } as const;
export const PRICE = {
  font: 'body',
  fontSize: 120,
  bold: 900,
  color: '#ffd23c',
  outline: { width: 6, color: 0x8e1d1d },
} as const;
/** Above the landscape. */
const SKY = '#1f6f88';
/** Against his size on the stage. */
const FIGURE = 3;

interface OfferSceneProps {
  title: string;
  close: Click;
  /** Stands on the left, and is as large as the script makes it. */
  hero?: Slot<Node>;
  figure: Slot<entity_static_player>;
  picture?: Slot<Sprite>;
  price?: Slot<RichText>;
  text?: Slot<Label>;
  describe?: Slot<Label>;
  name: Slot<Label>;
  des?: Slot<Label>;
  children: Children;
}

interface SceneWindowProps {
  title: string;
  close: Click;
  picture: string;
  /** Above the picture, in high windows. */
  sky?: string;
  children: Children;
}

/** The name of a window without a frame, and the way out. */
export const SceneTitle = ({ title, close }: Pick<SceneWindowProps, 'title' | 'close'>) => (
  <node width={720} height={130} centerX={0} top={0}>
    <node frame="title" width={448} top={28} centerX={0}>
      <label y={4} {...look.windowTitle} fontSize={46} string={title} />
    </node>
    <button frame="btn-close" right={14} top={24} quick click={close} />
  </node>
);

/** A window that is a landscape as a whole. */
export const SceneWindow = ({ title, close, picture, sky = SKY, children }: SceneWindowProps) => (
  <node {...full}>
    <fill {...full} color={sky} />
    <Landscape picture={picture} />
    <node width={720} height={1280} centerX={0} bottom={0}>
      {children}
    </node>
    <SceneTitle title={title} close={close} />
  </node>
);

/** Somebody to be won waits in a landscape, with the words that praise him. */
export const OfferScene = ({
  title,
  close,
  hero,
  figure,
  picture,
  price,
  text,
  describe,
  name,
  des,
  children,
}: OfferSceneProps) => (
  <SceneWindow title={title} close={close} picture="scene/gathering">
    <node x={-124} y={230} opacity={90}>
      <Burst />
    </node>
    <node node={hero} x={-124} y={-76}>
      <node scale={FIGURE}>
        <node>{use(entity_static_player, { bind: figure })}</node>
      </node>
      {picture && <sprite bind={picture} y={250} active={false} />}
    </node>
    <label bind={text} {...COLUMN} y={404} {...look.windowTitle} fontSize={40} outline={look.scene.outline} />
    <rich bind={price} x={COLUMN.x} y={310} {...PRICE} />
    <label bind={describe} {...COLUMN} y={212} {...look.windowTitle} fontSize={34} outline={look.scene.outline} />
    <label bind={name} {...COLUMN} y={150} {...look.windowTitle} fontSize={54} />
    <label bind={des} {...COLUMN} y={94} {...look.scene} />
    {children}
  </SceneWindow>
);
