/*
 * Lays out the login screen and wires it to its two components, which both sit on the root node.
 * The refs made here are handed to the components and bound to the nodes in the same pass, so both
 * sides speak of the same nodes. `login_sys` gets the server plate, buttons and small print, while
 * `login_pictures` gets the logo and background. Slots for the moving parts come from the caller.
 */
import { version } from '../../../../package.json';
import { type Label, type Node, ref, type Slot, type Sprite, use } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { ServerMark, type server_mark } from '../servers/server_mark';
import { login_pictures } from './login_pictures';
import { login_sys } from './login_sys';

/**
 * The lower strip is this wide and centred, so x inside it counts from the middle: the age button
 * at -298 with width 88 begins 18 from the left edge.
 */
const WIDTH = 720;

interface LoginScreenProps {
  /** The decorations that the root component moves. */
  leftArrow: Slot<Node>;
  rightArrow: Slot<Node>;
  /**
   * The red face inside the enter button, not the button: moving it leaves the node that takes the
   * tap where it is.
   */
  enter: Slot<Node>;
  node: Slot<Node>;
}

export const LoginScreen = ({ node, leftArrow, rightArrow, enter }: LoginScreenProps) => {
  // An empty holder: `login_pictures` adds the landscape when background 1 is chosen and destroys
  // it when the screen is disabled.
  const landscape = ref();
  // The built-in logo and motto, shown only while no logo number is chosen.
  const title = ref();
  // Shown at the picture's own size, which `fitLogo` needs to scale it down: a logo of 1156 by 400
  // gets scale 0.5.
  const logo = ref<Sprite>();
  const background = ref<Sprite>();
  // The keys must be the field names of the component, odd spellings such as `severName` included.
  const parts = {
    ndServer: ref(),
    btnServer: ref(),
    severName: ref<Label>(),
    txtArea: ref<Label>(),
    spSerSteIcon: ref<server_mark>(),
    ndNewServer: ref(),
    newSerName: ref<Label>(),
    ndLoginBtn: ref(),
    btnEnter: ref(),
    ndGongGaoBtn: ref(),
    ndRelogin: ref(),
    ndBtnAgreement: ref(),
    spAge: ref<Sprite>(),
    ndBtns: ref(),
    txtTips: ref<Label>(),
    txtPlateTips: ref<Label>(),
    ndVerClick: ref(),
    txtVersions: ref<Label>(),
  };
  // The button for the newest server sits inside `ndServer`, so hiding the server hides it too,
  // whatever `setNewServerInfo` chose. `ndVerClick` comes last in the strip to lie above the small
  // print and catch the quick touches that fill `txtVersions`.
  return (
    <node node={node} name="login_sys" {...full}>
      {use(login_sys, parts)}
      {use(login_pictures, { ndLandscape: landscape, ndTitle: title, bgLogo: logo, bgBigImgSp: background })}
      <node node={landscape} {...full} />
      <sprite bind={background} sizeMode="raw" />
      <node node={title} {...full}>
        <node frame="loginLogo/logo1" top={70} centerX={0} />
        <Plate text="群英问鼎 山河入画" fontSize={26} top={266} centerX={0} width={320} height={68} />
      </node>
      <node top={200} centerX={0}>
        <sprite bind={logo} sizeMode="raw" />
      </node>
      <RoundIcon node={parts.ndGongGaoBtn} left={12} top={350} icon="icon-notice" text="公告" />
      <RoundIcon node={parts.ndRelogin} right={12} top={350} icon="ico-account" text="账号" />
      <layout node={parts.ndBtns} right={8} top={470} />
      <label bind={parts.txtVersions} left={12} top={10} {...look.onDark} />
      <node bottom={0} centerX={0} width={WIDTH} height={300} anchor={[0.5, 0]}>
        <node node={parts.ndServer} y={251}>
          <button node={parts.btnServer} frame="plate" width={540} height={76}>
            <layout type="horizontal" align="center" spacingX={12} left={70} centerY={3}>
              <label bind={parts.txtArea} {...look.plate} />
              <label bind={parts.severName} {...look.plate} />
              <ServerMark bind={parts.spSerSteIcon} />
            </layout>
            <label right={70} centerY={3} {...look.accent} string="换区 ›" />
          </button>
          <button node={parts.ndNewServer} frame="pill" x={168} y={52} width={220} height={52}>
            <layout type="horizontal" align="center" spacingX={8}>
              <node frame="login/state-new" />
              <label bind={parts.newSerName} {...look.accent} />
            </layout>
          </button>
        </node>
        <button node={parts.ndBtnAgreement} x={-298} y={146} width={88} height={88}>
          <sprite bind={parts.spAge} frame="login/age-12" />
        </button>
        <node node={parts.ndLoginBtn} y={150}>
          <node node={leftArrow} frame="ico-arrow" x={-226} />
          <node node={rightArrow} frame="ico-arrow" x={226} scale={[-1, 1]} />
          <button node={parts.btnEnter} width={400} height={100}>
            <node node={enter} frame="btn-red" width={400} height={100}>
              <label y={4} {...look.buttonMain} spacing={8} string="进入游戏" />
            </node>
          </button>
        </node>
        <layout align="center" spacingY={2} bottom={6} centerX={0}>
          <label bind={parts.txtTips} {...look.onDark} />
          <label bind={parts.txtPlateTips} {...look.onDark} opacity={190} />
          <label {...look.onDark} opacity={150} string={`版本 ${version}`} />
        </layout>
        <node node={parts.ndVerClick} bottom={0} centerX={0} width={300} height={72} />
      </node>
    </node>
  );
};
