// What a frame of playing takes of the processor, beside PixiJS's part of it, and whether fights leave anything behind.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { HERO } from '../../content/names';
import { createWorld } from '../../server/create_world';
import { launch, openPage } from '../browser';
import { startPlaying } from '../player';
import { holdTime, live, objectsSize } from './page/frames';
import { tell } from './page/limit';
import { profile } from './page/profile';

const FRAME_RATE = 60;
/** The browser compiles for minutes what is run again and again; whoever plays has that behind them. */
const WARM_UP = 600;
/** Real ones: a frame costs more when it is shown, and when nothing has run for a while. */
const SECONDS = 60;
/** For the heap, which need not be smooth. */
const LONG = { seconds: 300, frameRate: 20, pause: 5 };

const HEROES = [HERO.lvBu, HERO.zhugeLiang, HERO.guanYu, HERO.huangZhong, HERO.sunShangxiang];

/** These heroes join the player against six who last as long as they do. */
function matchSixAgainstSix(heroes: number[]): void {
  const { NewStore, SceneMgr, SkillMgr } = kivra;
  const own = { ...NewStore.getData('groupData').list![0], maxHP: 5000, attack: 1000 };
  const others = heroes.map((id, i) => ({ ...own, id, uid: 9000 + i, pos: i + 2 }));
  const list = [own, ...others];
  NewStore.dispatchData(Proto_MAP.Card.MsgUpdateCardDataRsp.id, { list });
  NewStore.dispatchData(Proto_MAP.Card.MsgFightGroupRsp.id, { list: list.map(({ pos, uid }) => ({ pos, uid })) });
  const stage = SceneMgr.getCurScene()!;
  const addEnemy = stage._addEnemy;
  stage._addEnemy = function () {
    this._parBaseInfo = [10301, 10303, 10305, 10306, 10309, 10310].map((imageId, i) => ({
      side: 2,
      pos: i + 1,
      hp: 5000,
      attack: 1000,
      skillId: [11, 21, 31, 41, 51, 31][i],
      imgInfo: { imageId, name: '西凉骑', quality: 1 },
    }));
    addEnemy.call(this);
  };
  SkillMgr.stopSceneFight();
}

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const { page, problems } = await openPage(browser, 'about:blank', {}, 0);
  await holdTime(page, world);
  await page.goto(`${world.url}/?uid=bench`);
  await startPlaying(page);
  const session = await page.context().newCDPSession(page);
  const measure = async (what: string, limit: number) => {
    await profile(session, () => live(page, WARM_UP, FRAME_RATE));
    await page.waitForLoadState('networkidle');
    const { own, pixi, top } = await profile(session, () => page.waitForTimeout(SECONDS * 1000));
    tell(`${what}: own code, of PixiJS's time`, own / pixi, limit, top);
  };
  await measure('the stage', 0.7);
  await page.evaluate(matchSixAgainstSix, HEROES);
  await measure('six against six', 0.7);

  const { seconds, frameRate, pause } = LONG;
  await live(page, seconds, frameRate, pause);
  const before = await objectsSize(session);
  await live(page, seconds, frameRate, pause);
  tell('heap after five more minutes of fights, of before', (await objectsSize(session)) / before, 1.03);
  if (problems.length) throw new Error(problems.join('\n'));
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
