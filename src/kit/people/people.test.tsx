import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { onStage } from '../../../test/stage';
import { addFrame, Component, Picture, prefab, SpriteFrame } from '../../engine';
import { ChatBubble } from './chat';
import type { chat_bubble } from './chat_bubble';
import { MailRow } from './mail';
import type { mail_row } from './mail_row';

class social_sys extends Component {
  mail!: mail_row;
  line!: chat_bubble;
  didClick() {}
}

const social = prefab(social_sys, ui => (
  <node>
    <MailRow bind={ui.mail} claim={ui.didClick} read={ui.didClick} />
    <ChatBubble bind={ui.line} />
  </node>
));

for (const name of ['row', 'row-off', 'mail-letter', 'mail-gift', 'mail-open', 'bubble', 'bubble-own']) {
  addFrame(name, new SpriteFrame(new Picture(name, 10, 10), undefined, 1, null, name));
}

let view: social_sys;

beforeEach(() => {
  fakeTables({ item: { 1: { icon: 'ingot' } } });
  fakeKivra();
  view = onStage(social);
});

const gifts = [{ id: 1, count: 80 }];

it.each([
  ['with gifts', { gifts }, 'mail-gift', true, false],
  ['without', { from: '系统' }, 'mail-letter', false, true],
  ['that is done with', { gifts, isDone: true }, 'mail-open', false, false],
])('a letter %s', (_what, mail, picture, canClaim, canRead) => {
  const row = view.mail;
  row.setMail({ title: '捷报', time: 1_800_000_000, ...mail });
  const shown = [row.spLetter.spriteFrame?.name, row.ndClaim.active, row.ndRead.active];
  expect(shown).toEqual([picture, canClaim, canRead]);
});

it('a bubble is as high as its text, and stands on the side of whoever speaks', () => {
  const { line } = view;
  line.setLine({ name: '甲', text: '好' });
  const { height } = line.node;
  expect(line.pnlText.node.x).toBeLessThan(0);
  line.setLine({ name: '乙', text: '好'.repeat(50), kind: 'own' });
  expect(line.node.height).toBeGreaterThan(height + 30);
  expect(line.pnlText.node.x).toBeGreaterThan(0);
});
