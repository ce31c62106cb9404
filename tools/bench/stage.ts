// Fights of the idle stage, six against six with the main screen: what a frame costs, and whether an hour leaves anything behind.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createWorld } from '../../server/world/world';
import { launch, openPage } from '../browser';
import { startPlaying } from '../player';
import { holdFrames, live, measure, objectsSize } from './page/frames';

const SECONDS = 60;
const FRAME_RATE = 60;
/** The hour need not be smooth. */
const SIMULATED = { warmUp: 600, seconds: 3600, frameRate: 20, pause: 5 };

/** 吕布, 诸葛亮, 关羽, 黄忠 and 孙尚香 join the player against six who last as long as they do. */
function matchSixAgainstSix(): void {
  // This function runs in the page, so it may use only its own values and the page's globals; that
  // is why the ids are written out inside it.
  const { NewStore, SceneMgr, SkillMgr } = kivra;
  const own = { ...NewStore.getData('groupData').list![0], maxHP: 5000, attack: 1000 };
  // Each is a copy of the player's own entry with another id, uids 9000 to 9004 and places 2 to 6,
  // so all six share health and attack.
  const others = [10101, 10103, 10104, 10107, 10115].map((id, i) => ({ ...own, id, uid: 9000 + i, pos: i + 2 }));
  const list = [own, ...others];
  // The cards go in before the line-up, which names them only by place and uid.
  NewStore.dispatchData(Proto_MAP.Card.MsgUpdateCardDataRsp.id, { list });
  NewStore.dispatchData(Proto_MAP.Card.MsgFightGroupRsp.id, { list: list.map(({ pos, uid }) => ({ pos, uid })) });
  const stage = SceneMgr.getCurScene()!;
  const addEnemy = stage._addEnemy;
  // A plain function, since it needs the stage as `this`. It sets a new list of enemies before
  // each call of the kept method, so later fights get the same six at full health.
  stage._addEnemy = function () {
    this._parBaseInfo = [10301, 10303, 10305, 10306, 10309, 10310].map((imageId, i) => ({
      ...{ side: 2, pos: i + 1, hp: 5000, attack: 1000, skillId: [11, 21, 31, 41, 51, 31][i] },
      imgInfo: { imageId, name: '西凉骑', quality: 1 },
    }));
    addEnemy.call(this);
  };
  // Comes last, when the team and the replaced method are both in place.
  SkillMgr.stopSceneFight();
}

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const { page, problems } = await openPage(browser, 'about:blank');
  // An init script runs only in documents loaded after it is added, so the page opens blank and
  // goes to the game afterwards.
  await page.addInitScript(holdFrames);
  await page.goto(`${world.url}/?uid=bench`);
  await startPlaying(page);
  await page.evaluate(matchSixAgainstSix);
  const session = await page.context().newCDPSession(page);
  const { frame, picture, pictures, top } = await measure(page, session, SECONDS, FRAME_RATE);
  // Compares one frame's script with one picture's drawing: 1.5 ms against 2 ms gives 0.75.
  console.log(`six against six: own script ${(frame / picture).toFixed(2)} of PixiJS's drawing (at most 1.00)`);
  console.log(`  ${frame.toFixed(3)} ms a frame; ${picture.toFixed(3)} ms a picture, of which there were ${pictures}`);
  console.log(`  most of it: ${top}`);

  const { warmUp, seconds, frameRate, pause } = SIMULATED;
  // Ten simulated minutes pass before the first size is taken, so that what fills up once does not
  // count as growth.
  await live(page, warmUp, frameRate, pause);
  const before = await objectsSize(session);
  await live(page, seconds, frameRate, pause);
  const growth = (await objectsSize(session)) / before;
  console.log(`heap after an hour of fights: ${growth.toFixed(3)} of before (1: no growth)`);
  if (problems.length) throw new Error(problems.join('\n'));
} finally {
  await browser.close();
  // The browser goes first, then the world that serves it, and last the directory that the world
  // was given for its data.
  world.close();
  await rm(dataDir, { recursive: true });
}
