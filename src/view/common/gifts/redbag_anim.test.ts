/*
 * Lets the envelope fall, and catches it, on a stepped engine with a fake network and view
 * manager. Before each test a fresh envelope starts to fall through initData; afterwards the scene
 * is emptied, so no fall runs on into the next test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import '../../../global';
import { addFrame, engine, Picture, SpriteFrame, scene } from '../../../engine';
import type { redbag_anim } from './redbag_anim';
import prefab from './redbag_anim.prefab';

for (const name of prefab.frames) addFrame(name, new SpriteFrame(new Picture(name, 100, 100)));

const request = vi.fn();
const closeUI = vi.fn(() => true);
let bag: redbag_anim;

beforeEach(() => {
  request.mockClear();
  closeUI.mockClear();
  vi.stubGlobal('Proto_MAP', { RedPacket: { MsgRobRedPacketReq: 'rob' } });
  fakeKivra({
    Net: { online: true, request },
    ViewMgr: { closeUI },
  });
  const node = prefab.instantiate();
  bag = node.getComponent('redbag_anim') as redbag_anim;
  bag.initData();
  scene.addChild(node);
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('falls for ten seconds, and is gone', () => {
  const { x, y } = bag.ndRedBag;
  // Ten steps of 0.95 make 9.5 seconds, just short of the ten that the fall takes; the extra
  // second below carries it past the end.
  for (let second = 0; second < 10; second++) engine.step(0.95);
  expect([Math.abs(x) <= 250, bag.ndRedBag.x === x, bag.ndRedBag.y < y]).toEqual([true, true, true]);
  expect(closeUI).not.toHaveBeenCalled();
  engine.step(1);
  expect(closeUI).toHaveBeenCalledTimes(1);
});

it('is caught once, and only with a connection', () => {
  kivra.Net.online = false;
  bag.getRedBag();
  engine.step(0.5);
  expect(request).not.toHaveBeenCalled();

  kivra.Net.online = true;
  // Read after the tap without a connection, during which the envelope fell on. From the next tap
  // it must stay at this height.
  const { y } = bag.ndRedBag;
  bag.getRedBag();
  engine.step(0.05);
  bag.getRedBag();
  // The shake takes 0.4 seconds, so these steps run past its end, and the view must have closed
  // once.
  for (let frame = 0; frame < 5; frame++) engine.step(0.1);
  expect([request.mock.calls, closeUI.mock.calls.length, bag.ndRedBag.y]).toEqual([[['rob', {}]], 1, y]);
});
