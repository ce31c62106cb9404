import '@fontsource-variable/noto-sans-sc';
import '@fontsource/zcool-xiaowei';
import './fonts.css';
import './global';
import './app/game.prefab';
import { BACKDROP, DESIGN } from './app/screen_fit';
import { loadStartScene } from './app/start';
import { addFrames, load, scene, setFonts } from './engine';
import { startBrowser } from './engine/browser';
import { nativeBridge } from './lib/host';
import './view/prefabs';

const SCREEN = {
  height: DESIGN.height,
  widest: 0.75,
  ground: '#0f2440',
  backdrop: `${RES_SERVER + BACKDROP}.png`,
  // the pages of native shells are not told of the keyboard
  keyboard: nativeBridge() ? 0.5 : 0,
};
setFonts({ title: 'ZCOOL XiaoWei', body: 'Noto Sans SC Variable' });

async function start(): Promise<void> {
  const [atlas] = await Promise.all([
    load(`${RES_SERVER}atlas/ui.json`, 'atlas'),
    startBrowser(document.getElementById('game') as HTMLElement, SCREEN),
  ]);
  addFrames(atlas);
  loadStartScene((error, node) => {
    if (!node) {
      fail(error);
      return;
    }
    scene.addChild(node);
    if (!new URLSearchParams(location.search).has('kit')) return;
    // before its first frame, which would ask for an account
    kivra.Game.ndLogin.active = false;
    kivra.ViewMgr.showUI('kit_scene');
  });
}

/** Nothing can be drawn yet, so the page itself has to tell. */
function fail(error: unknown): void {
  console.error(error);
  const note = document.createElement('p');
  note.textContent = '网络错误, 请刷新页面';
  note.style.cssText = 'position: fixed; inset: 45% 0 auto; text-align: center; font: 20px sans-serif; color: #fff3d0';
  document.body.append(note);
}

start().catch(fail);
