import '../content/made/fonts/fonts.css';
import './global';
import './app/first_views';
import { loadStartScene } from './app/start';
import { stock } from './app/stock';
import { type Node, scene, setFonts } from './engine';
import { startBrowser } from './engine/browser';
import { DESIGN } from './global/limits';
import { nativeBridge } from './lib/host';
import './view/prefabs';

const SCREEN = {
  height: DESIGN.height,
  widest: 0.75,
  ground: '#0f2440',
  backdrop: '/desk.svg',
  // the pages of native shells are not told of the keyboard
  keyboard: nativeBridge() ? 0.5 : 0,
};
// the name of this script, which every build changes
if (import.meta.env.PROD) globalThis.CVER ??= import.meta.url.split('/').at(-1);
setFonts({ title: { name: 'ZCOOL XiaoWei', weight: 400, wide: 1.024 }, body: { name: 'Noto Sans SC', wide: 1 } });
// only what players write needs it
import('../content/made/fonts/slices.css');

// while the files are on their way, the graphics card gets ready
const startScene = new Promise<Node>((resolve, reject) => {
  loadStartScene((error, node) => (node ? resolve(node) : reject(error)));
});
const screen = startBrowser(document.getElementById('game') as HTMLElement, SCREEN);
Promise.all([startScene, screen]).then(([node]) => show(node), fail);
stock();

function show(node: Node): void {
  scene.addChild(node);
  if (!new URLSearchParams(location.search).has('kit')) return;
  // before its first frame, which would ask for an account
  kivra.Game.ndLogin.active = false;
  kivra.ViewMgr.showUI('kit_scene');
}

/** Nothing can be drawn yet, so the page itself has to tell. */
function fail(error: unknown): void {
  console.error(error);
  const note = document.createElement('p');
  const canDraw = document.createElement('canvas').getContext('webgl');
  note.textContent = canDraw ? '网络错误, 请刷新页面' : '浏览器无法显示游戏画面，请开启硬件加速，或换用其他浏览器';
  note.style.cssText = 'position: fixed; inset: 45% 0 auto; text-align: center; font: 20px sans-serif; color: #fff3d0';
  document.body.append(note);
}
