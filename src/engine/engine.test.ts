import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { call, delay, forever, moveBy, moveTo, parallel, repeat, scaleTo, sequence } from './actions';
import { Component } from './component';
import { engine } from './engine';
import { Node } from './node';
import { scene } from './scene';

const FRAME = 1 / 60;
let log: string[] = [];

class Recorder extends Component {
  get who() {
    return this.node.name;
  }
  override onLoad() {
    log.push(`${this.who} load`);
  }
  override onEnable() {
    log.push(`${this.who} enable`);
  }
  override start() {
    log.push(`${this.who} start`);
  }
  override update() {
    log.push(`${this.who} update`);
  }
  override onDisable() {
    log.push(`${this.who} disable`);
  }
  override onDestroy() {
    log.push(`${this.who} destroy`);
  }
}

function tree(): [Node, Node] {
  const parent = new Node('a');
  const child = new Node('b');
  parent.addChild(child);
  parent.addComponent(Recorder);
  child.addComponent(Recorder);
  return [parent, child];
}

function take(): string[] {
  const taken = log;
  log = [];
  return taken;
}

beforeEach(() => take());
afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

describe('life of a component', () => {
  it('loads and enables inside the attaching call, starts before the first update, ends in two steps', () => {
    const [parent] = tree();
    expect(take()).toEqual([]);
    scene.addChild(parent);
    expect(take()).toEqual(['a load', 'b load', 'a enable', 'b enable']);
    engine.step(FRAME);
    expect(take()).toEqual(['a start', 'b start', 'a update', 'b update']);
    parent.destroy();
    expect(parent.isValid || parent.children[0].isValid).toBe(false);
    expect(take()).toEqual(['a disable', 'b disable']);
    engine.step(FRAME);
    expect(take()).toEqual(['a destroy', 'b destroy']);
    engine.step(FRAME);
    expect(take()).toEqual([]);
  });

  it('keeps a failure from the components around it, and names its place', () => {
    const fail = vi.spyOn(engine, 'fail').mockReturnValue();
    class Broken extends Component {
      override onLoad() {
        throw new Error('load');
      }
      override onDestroy() {
        throw new Error('end');
      }
    }
    class Failing extends Component {
      override update() {
        throw new Error('frame');
      }
    }
    const [parent, child] = tree();
    child.addComponent(Failing);
    const broken = new Node();
    broken.addComponent(Broken);
    parent.addChild(broken, -1);
    scene.addChild(parent);
    expect([take().length, broken.components[0].broken, child.components[0].broken]).toEqual([4, true, false]);
    engine.step(FRAME);
    engine.step(FRAME);
    parent.destroy();
    engine.step(FRAME);
    expect(take()).toContain('b destroy');
    expect(fail.mock.calls.map(([, place]) => place)).toEqual(['Broken.onLoad', 'Failing.update', 'Broken.onDestroy']);
    fail.mockRestore();
  });

  it('destroys what was never active', () => {
    tree()[0].destroy();
    engine.step(FRAME);
    expect(take()).toEqual(['a destroy', 'b destroy']);
  });

  it('leaves a node that its parent switches off while loading asleep', () => {
    const [parent, child] = tree();
    class Closer extends Component {
      override onLoad() {
        child.active = false;
      }
    }
    parent.addComponent(Closer);
    scene.addChild(parent);
    expect(take()).toEqual(['a load', 'a enable']);
    child.active = true;
    expect(take()).toEqual(['b load', 'b enable']);
  });
});

describe('children', () => {
  it('are sorted by z, ties by arrival, as soon as they are read', () => {
    const parent = new Node();
    const names = () => parent.children.map(child => child.name).join('');
    for (const [name, z] of [
      ['a', 0],
      ['b', 2.5],
      ['c', -1],
      ['d', 0],
    ] as const)
      parent.addChild(new Node(name), z);
    expect(names()).toBe('cadb');
    parent.children[3].zIndex = -0.5;
    expect(names()).toBe('cbad');
  });

  it('are found depth first by name or nickname, loosely', () => {
    const root = new Node('root');
    const inner = new Node('7');
    const nick = new Node('x');
    nick._nickName = 7;
    root.addChild(new Node('box'));
    root.children[0].addChild(inner);
    root.addChild(nick);
    expect(root.find(7)).toBe(inner);
    expect(root.find('7', 1)).toBe(nick);
  });
});

describe('space', () => {
  it('converts through scale, mirror and clockwise rotation from the anchor point', () => {
    const parent = new Node();
    const child = new Node();
    parent.addChild(child);
    parent.setPosition(100, 50);
    parent.setScale(-2, 2);
    child.setPosition(10, 0);
    child.rotation = 90;
    const world = child.toWorld({ x: 0, y: 5 });
    expect(world.x).toBeCloseTo(70);
    expect(world.y).toBeCloseTo(50);
    expect(child.toLocal(world).y).toBeCloseTo(5);
    child.skew = { x: 45, y: 0 };
    expect(child.toWorld({ x: 0, y: 5 }).y).toBeCloseTo(40);
  });
});

describe('timers', () => {
  const owner = {};
  afterEach(() => engine.scheduler.unscheduleAll(owner));

  it('fire in the order of their times, never in the frame that made them, and keep their beat', () => {
    const { scheduler } = engine;
    scheduler.once(owner, () => log.push('late'), 0.2);
    scheduler.once(owner, () => log.push('first'), 0.1);
    scheduler.once(
      owner,
      () => {
        log.push('second');
        scheduler.once(owner, () => log.push('next frame'));
      },
      0.1,
    );
    engine.step(0.3);
    expect(take()).toEqual(['first', 'second', 'late']);
    engine.step(0);
    expect(take()).toEqual(['next frame']);

    scheduler.schedule(owner, () => log.push('beat'), 1, 2);
    for (let i = 0; i < 9; i++) engine.step(0.4);
    expect(take()).toEqual(['beat', 'beat', 'beat']);
  });

  it('replace an earlier one of the same callback, end with their owner and rest with its node', () => {
    const [parent] = tree();
    const component = parent.components[0];
    const tick = () => log.push('tick');
    component.schedule(tick, 5);
    component.schedule(tick, 1);
    engine.step(10);
    expect(take()).toEqual([]);
    scene.addChild(parent);
    engine.step(1);
    expect(take().filter(each => each === 'tick')).toHaveLength(1);
    parent.destroy();
    engine.step(1);
    expect(take()).not.toContain('tick');
    expect(engine.scheduler.size).toBe(0);
  });
});

describe('actions', () => {
  it('carry the rest of a frame over to the next step of a sequence', () => {
    const node = new Node();
    scene.addChild(node);
    node.runAction(
      sequence(
        moveTo(1, 100, 0),
        call(() => log.push('there')),
        moveBy(1, 0, 100),
      ),
    );
    engine.step(0.5);
    expect(node.x).toBe(50);
    engine.step(1);
    expect([node.x, node.y]).toEqual([100, 50]);
    expect(take()).toEqual(['there']);
  });

  it('repeat, run side by side and survive a callback that stops or destroys its own node', () => {
    const node = new Node();
    scene.addChild(node);
    node.runAction(parallel(repeat(moveBy(1, 10, 0), 3), scaleTo(0.5, 2)));
    for (let i = 0; i < 7; i++) engine.step(0.5);
    expect([node.x, node.scaleX]).toEqual([30, 2]);
    node.runAction(
      forever(
        sequence(
          delay(0),
          call(() => {
            log.push('once');
            node.stopAllActions();
            node.runAction(call(() => node.destroy()));
          }),
        ),
      ),
    );
    engine.step(0.1);
    engine.step(0.1);
    engine.step(0.1);
    expect(take()).toEqual(['once']);
    expect(node.isValid).toBe(false);
    expect(engine.actions.size).toBe(0);
  });
});
