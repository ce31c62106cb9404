import { afterEach, expect, it } from 'vitest';
import { Component, cloneNode, engine, type Label, type Node, type NodeProps, prefab, ref, scene, use } from '..';
import { Button } from '../widgets/button';

class badge extends Component {
  ndMark!: Node;
  key = 0;
}

class shop_sys extends Component {
  lbCoin!: Label;
  ndRows!: Node[];
  badge!: badge;
  taps: unknown[] = [];
  protected secret!: Label;

  didClickBuy(_event: unknown, data: unknown): void {
    this.taps.push(data);
  }
}

const Mark = (props: NodeProps) => <node frame="badge" {...props} />;

const shop = prefab(shop_sys, ui => {
  const mark = ref();
  return (
    <node width={300} height={200}>
      <label bind={ui.lbCoin} string="128" left={10} />
      <node node={ui.ndRows[0]} />
      <node node={ui.ndRows[1]} nick="second" />
      <button click={ui.didClickBuy} data={7} width={80} height={40}>
        {use(badge, { bind: ui.badge, ndMark: mark, key: 12 })}
        <node node={mark} name="mark" />
      </button>
    </node>
  );
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('binds members, lists of members, handlers and parts that come later', () => {
  const node = shop.instantiate();
  const script = node.getComponent(shop_sys) as shop_sys;
  expect(node.name).toBe('shop_sys');
  expect(script.lbCoin.string).toBe('128');
  expect(script.ndRows.map(row => row._nickName)).toEqual([undefined, 'second']);
  expect([script.lbCoin.node, ...script.ndRows, script.badge.node].map(({ name }) => name)).toEqual([
    'lbCoin',
    'ndRows0',
    'ndRows1',
    'badge',
  ]);
  expect([script.badge.ndMark.name, script.badge.key]).toEqual(['mark', 12]);
  node.getComponentsInChildren(Button)[0].click?.(undefined as never, 7);
  expect(script.taps).toEqual([7]);
});

it('leaves the default where a piece hands on an option that nobody gave', () => {
  const node = prefab(shop_sys, ui => (
    <label node={undefined} bind={ui.lbCoin} fontSize={undefined} x={undefined} left={undefined} />
  )).instantiate();
  const { lbCoin } = node.getComponent(shop_sys) as shop_sys;
  expect([lbCoin.fontSize, node.x, node.components.length]).toEqual([24, 0, 2]);
});

it('copies a live tree with its inner references and its own handlers', () => {
  const node = shop.instantiate();
  scene.addChild(node);
  const script = node.getComponent(shop_sys) as shop_sys;
  script.lbCoin.string = '999';
  const copy = cloneNode(node);
  const twin = copy.getComponent(shop_sys) as shop_sys;
  expect([twin.awake, twin.lbCoin.string, twin.lbCoin.node.parent]).toEqual([false, '999', copy]);
  expect(twin.badge.ndMark.parent).toBe(twin.badge.node);
  copy.getComponentsInChildren(Button)[0].click?.(undefined as never, 7);
  expect([script.taps, twin.taps]).toEqual([[], [7]]);
});

it('refuses at compile time what does not fit', () => {
  prefab(shop_sys, ui => (
    <node>
      {/* @ts-expect-error no such member */}
      <label bind={ui.lbCoins} />
      {/* @ts-expect-error a label is no node */}
      <label bind={ui.ndRows[0]} />
      {/* @ts-expect-error a node cannot be called */}
      <button click={ui.ndRows} />
      {/* @ts-expect-error not public */}
      <label bind={ui.secret} />
      {/* @ts-expect-error a piece without room for others */}
      <Mark x={8}>
        <node />
      </Mark>
    </node>
  ));
});
