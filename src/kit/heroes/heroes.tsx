/*
 * Builds the nodes of star rows, kingdom seals and hero cards, and ties them to the scripts that
 * fill them. Each component makes refs, gives them to its script through use, and sets the same
 * refs on the nodes below; the caller reaches the script through bind. What depends on the hero
 * starts hidden or blank until the script is told of one.
 */
import {
  type Holder,
  type Label,
  type NodeProps,
  type RichText,
  ref,
  type Slot,
  type Source,
  type Sprite,
  use,
} from '../../engine';
import { fit_width } from '../fit_width';
import { look } from '../text';
import { camp_seal } from './camp_seal';
import { hero_card, ROOM } from './hero_card';
import { star_row } from './star_row';

interface StarRowProps extends Omit<NodeProps, 'height'> {
  bind: Slot<star_row>;
  /**
   * Both width and height of a star. The script gets the same number, as it reckons the distance
   * between stars from it.
   */
  size?: number;
}

/** Stars of a hero, closer together when there are many. The script gives them with `setStars`. */
export const StarRow = ({ bind, size = 40, width = 360, ...rest }: StarRowProps) => {
  // The pattern that star_row copies, itself not shown. It has to stay the first child: flash
  // finds the star at a place by place + 1.
  const star = ref();
  return (
    <node width={width} height={size} {...rest}>
      {use(star_row, { bind, ndStar: star, size })}
      <node node={star} width={size} height={size} frame="star-0" active={false} />
    </node>
  );
};

interface CampSealProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<camp_seal>;
  size?: number;
}

/** The character of a hero's kingdom. The script gives it with `setCamp`. */
export const CampSeal = ({ bind, size = 40, ...rest }: CampSealProps) => {
  // The letter grows with the seal: 24 for a size of 40. Its outline is set after the spread of
  // look.scene, or that would win.
  const [seal, camp] = [ref<Sprite>(), ref<Label>()];
  return (
    <node width={size} height={size} {...rest}>
      {use(camp_seal, { bind, spSeal: seal, lbCamp: camp })}
      <sprite bind={seal} sizeMode="custom" width={size} height={size} />
      <label bind={camp} {...look.scene} fontSize={size * 0.6} outline={null} />
    </node>
  );
};

interface HeroCardProps extends Omit<NodeProps, 'width' | 'height' | 'frame'>, Holder {
  bind: Slot<hero_card>;
  /**
   * Goes to the script as tapped, not to the button, so that the handler is given the card itself.
   */
  click?: Source<(card: hero_card) => void>;
}

const HALO = { left: -14, right: -14, top: -14, bottom: -14 };

/** A hero with stars, name and level, or a place for one. The script gives him with `setHero`. */
export const HeroCard = ({ bind, click, children, ...rest }: HeroCardProps) => {
  const [ground, head, frame] = [ref<Sprite>(), ref<Sprite>(), ref<Sprite>()];
  const [name, level, markText] = [ref<RichText>(), ref<Label>(), ref<Label>()];
  // One switch on words hides stars, name and level together. nameLine is apart from the text so
  // that showName can move it from -41 to -38 when the name takes a second line.
  const [words, nameLine, mark, select] = [ref(), ref(), ref(), ref()];
  // Filled by the StarRow below and read by hero_card, which passes the stars on. Five of them
  // stand 18 apart here: (96 - 24) / 4 is less than 0.86 * 24.
  const stars = ref<star_row>();
  return (
    <button width={114} height={174} {...rest}>
      {use(hero_card, {
        bind,
        spGround: ground,
        spHead: head,
        spFrame: frame,
        ndWords: words,
        ndName: nameLine,
        rtName: name,
        lbLevel: level,
        stars,
        ndMark: mark,
        lbMark: markText,
        ndSelect: select,
        tapped: click,
      })}
      <node node={select} frame="select" {...HALO} active={false} />
      <sprite bind={ground} sizeMode="custom" y={27} width={94} height={100} />
      <sprite bind={head} sizeMode="custom" y={27} width={94} height={100} />
      <sprite bind={frame} frame="card-0" />
      <node node={words}>
        <StarRow bind={stars} size={24} width={96} />
        <node node={nameLine}>
          {use(fit_width, { room: ROOM })}
          <rich bind={name} {...look.scene} fontSize={21} lineHeight={22} align="center" />
        </node>
        <node y={-66}>
          {use(fit_width, { room: ROOM })}
          <label bind={level} {...look.value} fontSize={20} />
        </node>
      </node>
      <node node={mark} frame="slot-badge" left={-2} top={-4} width={60} height={32} active={false}>
        <label bind={markText} y={1} {...look.count} />
      </node>
      {children}
    </button>
  );
};
