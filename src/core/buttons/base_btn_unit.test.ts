import { expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Component, Node, register, type TouchEvent } from '../../engine';
import { BaseBtnUnit } from './base_btn_unit';

class bag_sys extends Component {
  calls: unknown[][] = [];
  sell(...args: unknown[]): void {
    this.calls.push(args);
  }
}
register(bag_sys);

it.each([
  ['its data', { func: 'sell' }, 'data'],
  ['an argument of its own', { func: 'sell', args: 0 }, 0],
  ['nothing, for there is no such method', { func: 'buy' }, undefined],
])('calls the method that its data name with %s', (_case, click, first) => {
  const container = new Node('common_uibase_sys');
  const page = new Node('bag_sys');
  container.addChild(page);
  const view = page.addComponent(bag_sys);
  const host = container.addComponent(bag_sys);
  fakeKivra({ ViewMgr: { getScriptFromPath: () => host } });
  const unit = new BaseBtnUnit();
  const data = { jspath: 'bag_sys', click };
  const event = {} as TouchEvent;
  unit.setData(data);
  unit.onClick(event);
  expect(view.calls).toEqual(first === undefined ? [] : [[first === 'data' ? data : first, event]]);
});
