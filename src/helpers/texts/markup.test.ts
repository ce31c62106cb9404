/*
 * Checks the builders of rich-text markup by their strings, and the touch handler of a label
 * through a mocked request. Tables and globals are set before each test, since the default outline
 * comes from a table row that one test changes.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { Node, RichText } from '../../engine';
import * as markup from './markup';

const TABLES: Record<string, object> = {
  color: { 8: { color: '#eeeeee' } },
  item: { 7: { name: '剑', quality: 2 } },
};
const request = vi.fn();

const useOutline = (content: string) => {
  const tables: Record<string, object> = { ...TABLES, err: { 37040: { content } } };
  fakeTables(tables);
};

beforeEach(() => {
  useOutline('192041');
  fakeKivra({ Net: { request } });
  vi.stubGlobal('Proto_MAP', { OtherPeople: { MsgOtherPeopleDataReq: 'ask' } });
});

/**
 * This outline belongs to the item's quality and has a `#`; the default from `err` is inserted as
 * written, without one.
 */
const SWORD = '<outline width=2 color=#192041><color=#39db00>剑</color></outline>';

// `addRtColor` normalises colours to lowercase with a `#`, and takes 0 as black, not as missing.
// Colour row 8 has no outline, so `setRtColor` ends up with the default one.
it.each([
  [() => markup.addRtProto('a', 'b'), '<b>a</b>'],
  [() => markup.addRtColor('a', 'C13DFF'), '<color=#c13dff>a</color>'],
  [() => markup.addRtColor('a', 0), '<color=#000000>a</color>'],
  [() => markup.addRtColor('a'), 'a'],
  [() => markup.addRtClick('a', 'access|5'), "<on click='access|5'> a</on>"],
  [() => markup.setTxtOutLine('a'), '<outline width=2 color=192041>a</outline>'],
  [() => markup.setTxtOutLine('a', '#000001', false), 'a'],
  [() => markup.setRtColor(null, 'a'), '<outline width=2 color=192041><color=#eeeeee>a</color></outline>'],
  [() => markup.clearRtProto(SWORD), '剑'],
  [() => markup.setItemRichtext(7), SWORD],
  [() => markup.setItemRichtext(7, null, 'X2', '刀'), SWORD.replace('剑', '刀X2')],
  [() => markup.setAlertName(7), '<color=#2c8a10>剑</color>'],
])('%s', (ask, answer) => {
  expect(ask()).toBe(answer);
});

it('leaves texts without an outline when there is none by default', () => {
  useOutline('');
  expect(markup.setTxtOutLine('a')).toBe('a');
});

it('shows the name of a player as it was written, and asks for whom the label shows now', () => {
  const label = new Node().addComponent(RichText);
  markup.setRoleRichtext(1, label, '甲');
  // The same label now serves another player: the handler for role 1 is removed first, so the
  // touch below asks once, for role 2.
  expect(markup.setRoleRichtext(2, label, '<b>乙', '!', true)).toBe(label.string);
  // The `<b>` of the name was escaped, so it survives the removal of tags.
  expect(markup.clearRtProto(label.string)).toBe('<b>乙!');
  label.node.emit('touch-start');
  expect(request.mock.calls).toEqual([['ask', { roleId: 2 }]]);
});

it('says which item does not exist', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect(markup.setItemRichtext(99)).toBe('');
  expect(error).toHaveBeenCalledWith('没这个道具', 99);
});
