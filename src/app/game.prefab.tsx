import { DelayCanTouch } from '../core/buttons/delay_can_touch';
import { Touches } from '../core/buttons/touches';
import { prefab, use } from '../engine';
import { full } from '../kit/full';
import { look } from '../kit/text';
import { LoginScreen } from '../view/start/login/login_screen';
import { game } from './game';

const NOTICE = [
  '抵制不良游戏，拒绝盗版游戏。',
  '注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。',
  '合理安排时间，享受健康生活。',
].join('\n');

/** Layers of views, from back to front; views choose theirs by their names. */
const LAYERS = [
  'scene_view',
  'ui_view',
  'pop_view',
  'info_view',
  'anim_view',
  'guide_view',
  'maskPreNode',
  'load_view',
  'click_node',
];

/** Units and effects come and go there all the time, in front of them hardly anything. */
const BUSIEST = 'scene_view';

/** The start scene: login screen, layers, health notice. */
export default prefab(game, ui => (
  <node {...full}>
    {use(Touches)}
    {use(DelayCanTouch, { bind: ui.vexaDelayCanTouch })}
    <LoginScreen node={ui.ndLogin} leftArrow={ui.ndLeftArrow} rightArrow={ui.ndRightArrow} enter={ui.ndBtnEnter} />
    <node node={ui.ndLayer} name="layer_view" z={990} {...full}>
      {LAYERS.map(name => (
        <node name={name} anchor={[0, 1]} apart={name === BUSIEST} {...full} />
      ))}
      <fill node={ui.ndShowLimitTxt} name="ndFangChenMiBg" color="#0f2440" z={1000} {...full}>
        <label y={110} {...look.plate} fontSize={44} string="健康游戏忠告" />
        <label y={-40} {...look.onDark} fontSize={26} lineHeight={52} align="center" string={NOTICE} />
      </fill>
    </node>
    <node node={ui.ndBeginBg} z={980} active={false} {...full}>
      <sprite bind={ui.spBeginBg} />
    </node>
  </node>
));
