import { type Label, type Node, prefab, type RichText, ref, type Slot, type Sprite, use } from '../../../engine';
import { PlusButton, RoundIcon, TextButton } from '../../../kit/button';
import { Countdown } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Seal } from '../../../kit/offers/stamps';
import { breathing } from '../../../kit/scenery/breathing';
import { ENOUGH_ON_DARK, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { LowerBar, RuleButton, WIDTH } from '../../../kit/window';
import { HitterTexts } from './hitter_texts';
import { monthmid_boss_sys } from './monthmid_boss_sys';
import { monthmid_boss_unit } from './monthmid_boss_unit';
import row from './monthmid_boss_unit.prefab';
import { monthmid_bossbox_unit } from './monthmid_bossbox_unit';
import { rank_asker } from './rank_asker';
import { tyrant_stage } from './tyrant_stage';

/** The battlefield begins below the title bar, behind the tabs. */
const FIELD = { top: -106, height: 1600 };
const PLATES = [0, 1, 2];
const BAR = { left: 64, width: 598 };
const BOX = 118;

interface StageProps {
  bind: Slot<tyrant_stage>;
  /** Holds a box. */
  box: Slot<Node>;
}

/** The tyrant with his name and his health. */
const Stage = ({ bind, box }: StageProps) => {
  const fields = PLATES.map(() => ref<Sprite>());
  const [tyrant, name] = [ref<Sprite>(), ref<Sprite>()];
  const marks = [ref(), ref()];
  const [names, chosen] = [PLATES.map(() => ref<RichText>()), PLATES.map(() => ref())];
  const [health, fill] = [ref<Label>(), ref()];
  const unit = { spChest: ref<Sprite>(), ndGlow: ref(), ndLine: ref(), lbPercent: ref<Label>() };
  return (
    <>
      {use(tyrant_stage, {
        bind,
        spFields: fields,
        spTyrant: tyrant,
        spName: name,
        ndMarks: marks,
        rtNames: names,
        ndChosen: chosen,
        lbHealth: health,
        ndFill: fill,
        width: BAR.width - 8,
      })}
      {fields.map((field, place) => (
        <sprite
          bind={field}
          sizeMode="custom"
          centerX={(place - 1) * WIDTH}
          width={WIDTH}
          {...FIELD}
          scale={[place === 1 ? 1 : -1, 1]}
        />
      ))}
      <node centerX={36} top={534}>
        <sprite bind={tyrant} anchor={[0.5, 0]} y={-23} scale={[-0.76, 0.76]}>
          {use(breathing)}
        </sprite>
      </node>
      {PLATES.map(place => (
        <node frame="row-dark" width={228} height={56} left={12 + place * 234} top={12}>
          <node node={chosen[place]} frame="seg-on" {...full} active={false} />
          <rich bind={names[place]} {...look.scene} fontSize={22} centerX={0} centerY={1} />
        </node>
      ))}
      <sprite bind={name} sizeMode="custom" width={126} height={210} left={25} top={148} />
      {['负伤', '已击败'].map((text, state) => (
        <node node={marks[state]} frame="row" width={124} height={54} left={26} top={366} active={false}>
          <Seal text={text} scale={0.85} />
        </node>
      ))}
      <node frame="panel-lacquer" width={692} height={158} top={554} centerX={0}>
        <node frame="bar" {...BAR} height={42} top={80}>
          <node node={fill} frame="bar-red" left={4} height={34} />
          <label bind={health} {...look.scene} y={1} />
        </node>
        <node left={BAR.left} top={74} width={0}>
          <node node={box} width={BOX}>
            <button width={104} height={138} y={0} zoom={1}>
              {use(monthmid_bossbox_unit, unit)}
              <fill node={unit.ndLine} y={-27} width={2} height={32} color="#192041" opacity={150} />
              <node node={unit.ndGlow} frame="glow" y={28} width={150} height={150} active={false} />
              <sprite bind={unit.spChest} frame="chest" sizeMode="custom" y={30} width={72} height={67} />
              <label bind={unit.lbPercent} {...look.scene} y={-62} />
            </button>
          </node>
        </node>
      </node>
    </>
  );
};

interface OwnPlaceProps {
  bind: Slot<monthmid_boss_unit>;
}

const OwnPlace = ({ bind }: OwnPlaceProps) => {
  const texts = {
    spMedal: ref<Sprite>(),
    lbRank: ref<Label>(),
    lbName: ref<Label>(),
    lbDamage: ref<Label>(),
    lbShare: ref<Label>(),
  };
  return (
    <node frame="row-on" width={676} height={50} bottom={8} centerX={0}>
      {use(monthmid_boss_unit, { bind, ...texts })}
      <HitterTexts ui={texts} own />
    </node>
  );
};

export default prefab(monthmid_boss_sys, ui => (
  <node {...full}>
    {use(rank_asker, { bind: ui.asker })}
    <node width={WIDTH} top={0} bottom={0} centerX={0}>
      <Stage bind={ui.stage} box={ui.ndBox} />
      <node frame="pill" width={256} height={38} left={10} top={80}>
        <Countdown bind={ui.time} inWords {...look.accent} fontSize={22} y={1} />
      </node>
      <label bind={ui.lbHours} {...look.scene} fontSize={22} right={14} top={84} />
      <RoundIcon icon="icon-chest" text="奖励" right={20} top={146} click={ui.didClickReward} />
      <RuleButton size={54} right={20} top={560} click={ui.didClickBoxRule} />
      <node frame="panel-lacquer" width={692} top={724} bottom={130} centerX={0}>
        <List bind={ui.svRanks} item={row} width={676} top={8} bottom={60} centerX={0} />
        <label node={ui.ndNobody} {...look.onDark} fontSize={28} string="虚位以待" centerY={28} active={false} />
        <OwnPlace bind={ui.own} />
      </node>
      <LowerBar>
        <layout type="horizontal" align="center" spacingX={4} left={14} top={8} scale={0.9}>
          <label bind={ui.lbCheer} {...look.scene} fontSize={22} color={ENOUGH_ON_DARK} />
          <Price onDark bind={ui.cheerPrice} size={28} />
        </layout>
        <TextButton role="jade" text="鼓舞" width={190} height={70} left={16} bottom={10} click={ui.didClickCheer} />
        <TextButton
          role="main"
          text="挑战"
          node={ui.btnFights[0]}
          width={264}
          height={98}
          centerX={0}
          centerY={0}
          click={ui.didClickBattle}
        />
        <TextButton
          role="off"
          text="挑战"
          node={ui.btnFights[1]}
          interactable
          width={264}
          height={88}
          centerX={0}
          centerY={0}
          click={ui.didClickBattle}
        />
        <layout type="horizontal" align="center" spacingX={12} right={92} centerY={0}>
          <label {...look.scene} string="次数" />
          <label bind={ui.lbCount} {...look.accent} fontSize={30} />
        </layout>
        <PlusButton right={12} centerY={0} click={ui.didClickBuy} />
      </LowerBar>
    </node>
  </node>
));
