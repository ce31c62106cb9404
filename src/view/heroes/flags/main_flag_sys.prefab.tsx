import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { RuleButton, Window } from '../../../kit/window';
import tab from '../../common/pages/shop_btn_unit.prefab';
import { FlagItemCell, FlagSkillCell } from './cells';
import flagTab from './flag_tab_unit.prefab';
import { main_flag_sys } from './main_flag_sys';
import { FeedingPage, LevelPage, SkillPage } from './pages';

const TABS = { width: 700, height: 96, spacing: 5, horizontal: true, centerX: 0 } as const;
/** Their feet, from the middle of the scene. */
const GUARDS = [-284, -214, -144, 144, 214, 284];
/** Three on each side, from above. */
const SKILLS = [0, 1, 2, 3, 4, 5].map(place => {
  const row = Math.floor(place / 2);
  return { x: (place % 2 ? 1 : -1) * (row === 1 ? 186 : 230), y: 122 - 124 * row };
});
const FLAG = { width: 216, height: 326 };
const SCENE = { width: 684, height: 386 };

export default prefab(main_flag_sys, ui => (
  <Window view={ui} title="战旗" corner={<RuleButton click={ui.didClickDetail} />}>
    {set(ui.topWidth, 170)}
    {set(ui.btnWidth, 228)}
    <FramedScene
      picture="scene/flag-field"
      {...SCENE}
      top={86}
      centerX={0}
      front={<FlagSkillCell bind={ui.tablets[0]} scale={0.86} right={14} top={20} />}
    >
      <node node={ui.ndGuards} {...full}>
        <node {...SCENE} bottom={0} centerX={0}>
          {GUARDS.map((x, place) => (
            <Figure name="recruit" size={0.28} x={x} y={-140} mirrored={x > 0} after={place * 0.2} />
          ))}
        </node>
        <node frame="row" left={18} top={14} width={104} height={148}>
          <label bind={ui.lbMotto[0]} x={24} {...look.heading} fontSize={28} lineHeight={33} />
          <label bind={ui.lbMotto[1]} x={-24} {...look.heading} fontSize={28} lineHeight={33} />
        </node>
        <node frame="pill" width={148} height={44} left={12} bottom={8}>
          <label bind={ui.lbLevel} {...look.scene} />
        </node>
      </node>
      <node frame="flag-stand" y={-152} width={250} />
      <sprite bind={ui.spFlag} sizeMode="custom" {...FLAG} y={20} />
      <node node={ui.ndSkills}>
        {SKILLS.map((place, index) => (
          <FlagItemCell bind={ui.skills[index]} {...place} />
        ))}
      </node>
    </FramedScene>
    <Panel top={564} bottom={12} centerX={0}>
      <node node={ui.ndPages[0]} {...full}>
        <LevelPage bind={ui.levelPage} activate={ui.didClickActBtn} raise={ui.didClickUpLv} />
      </node>
      <node node={ui.ndPages[1]} {...full}>
        <SkillPage bind={ui.skillPage} raise={ui.didClickUpSkill} give={ui.didClickAddMagic} />
        <FlagSkillCell bind={ui.tablets[1]} left={36} top={64} />
      </node>
      <node node={ui.ndPages[2]} {...full}>
        <FeedingPage bind={ui.feedingPage} feed={ui.didClickTun} />
      </node>
    </Panel>
    <List bind={ui.svFlags} item={flagTab} {...TABS} top={-2} />
    <List bind={ui.svPages} item={tab} {...TABS} top={480} />
  </Window>
));
