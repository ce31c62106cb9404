/*
 * Checks the order of mails and the choice of their title and text by calling the functions
 * directly. Letters are built from one set of defaults, and the tables behind `i18n` and `Config`
 * are faked.
 */
import { expect, it } from 'vitest';
import type { Mail } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import { fakeTables } from '../../../../test/fake_tables';
import { inOrder, textOf, titleOf } from './letters';

/**
 * By default a mail without gifts that has not been read; each case names only what differs.
 */
const letter = (more: Partial<Mail.Mail>): Mail.Mail => ({
  mailId: 1,
  titleId: 0,
  titleStr: '',
  txtId: 0,
  name: '',
  time: 0,
  status: 0,
  state: 0,
  ...more,
});

it('puts what is still to be done first, and then the newest', () => {
  const attach = [{ id: CURRENCY.gold, count: 1 }];
  const letters = [
    letter({ mailId: 1, status: 1, time: 9 }),
    letter({ mailId: 2, attach, state: 2, time: 8 }),
    letter({ mailId: 3, attach: [], status: 1, time: 7 }),
    letter({ mailId: 4, attach, state: 1, status: 1, time: 1 }),
    letter({ mailId: 5, attach: [], time: 2 }),
  ];
  // 5 is unread, and 4 has gifts to claim although its `status` is 1, so both lead, the newer
  // first. The rest are done: times 9, 8, 7.
  expect(inOrder(letters).map(({ mailId }) => mailId)).toEqual([5, 4, 1, 2, 3]);
});

it('reads title and text from the letter or from tables', () => {
  fakeTables({
    i18n: {
      7: { value: '致${str0}' },
      8: { value: '${str1}敬上${str0}' },
      1001693: { value: '无' },
      1002155: { value: '猜${str0}' },
    },
    partyguess: { 3: { question: '谁胜' } },
  });
  const titles = [letter({ titleStr: '家书' }), letter({ titleId: 7, titleStr: '公瑾' }), letter({ titleId: 9 })];
  // Row 9 is not in the table, so the text of 1001693 takes its place.
  expect(titles.map(titleOf)).toEqual(['家书', '致公瑾', '无']);
  const texts = [{ str: ['安好<b>'] }, { txtId: 8, str: ['酒', '甲'] }, { txtId: 1002155, str: ['3'] }, { txtId: 9 }];
  expect(texts.map(text => textOf(letter(text)))).toEqual(['安好&lt;b>', '甲敬上酒', '猜谁胜', '无']);
});
