/*
 * Lets pictures fail while a flag says offline, then announces the link and checks what the sprite
 * shows. A real store carries that event to the component, while the loader is a stub that answers
 * at once.
 */
import { expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { engine, Node, Picture, Sprite, SpriteFrame, scene } from '../../engine';
import { NewStore } from '../../newStore';
import { BaseComponent } from './base_component';

class view extends BaseComponent {}

it('asks again for a picture that did not come, once the link is back', () => {
  const frames = ['zhaoyun', 'machao'].map(name => new SpriteFrame(new Picture(name, 9, 9)));
  let isOnline = false;
  const getSpriteFrameFromNet = (path: string, done: (error: unknown, found: SpriteFrame | null) => void) =>
    isOnline ? done(null, frames.find(({ picture }) => path.endsWith(picture.url))!) : done(new Error('offline'), null);
  fakeKivra({ NewStore: new NewStore(), ResMgr: { getSpriteFrameFromNet, releaseWebRes() {} } });
  const holder = new Node().addComponent(view);
  const sprite = new Node().addComponent(Sprite);
  holder.node.addChild(sprite.node);
  scene.addChild(holder.node);
  const reconnect = () => {
    kivra.NewStore.triggerDesignListener('NetReconnected');
    // Ten steps make 0.2 s, enough for the 0.1 s that a request waits before it loads.
    for (let frames = 0; frames < 10; frames++) engine.step(0.02);
    return sprite.spriteFrame;
  };
  holder.autoSetSprite(sprite, 'art/head/zhaoyun');
  // Here the event comes before the load has failed, so it repeats nothing; the failure falls into
  // the steps after it.
  expect(reconnect()).toBeNull();
  isOnline = true;
  expect(reconnect()).toBe(frames[0]);
  isOnline = false;
  holder.autoSetSprite(sprite, 'art/head/zhangfei');
  expect(reconnect()).toBeNull();
  isOnline = true;
  // A new request forgets the missed path. Otherwise the reconnect would ask for the older
  // picture, and that newer request would displace this one.
  holder.autoSetSprite(sprite, 'art/head/machao');
  expect(reconnect()).toBe(frames[1]);
  holder.node.destroy();
  engine.step(0);
});
