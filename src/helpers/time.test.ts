/*
 * Checks the clock, the countdown and duration texts, and the daily opening windows against a
 * fixed server time. Words and opening hours come from fake tables set up before each test, and
 * the answers depend on both. One test takes the server time away to see the device clock step in.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { DAY, HOUR } from '../../content/rules/time';
import { fakeKivra } from '../../test/fake_kivra';
import { useTables } from '../tables/config';
import { lang, setLangArray } from '../tables/lang_cn';
import * as windows from './day_windows';
import * as time from './time';

/** A Wednesday, 06:13:20 in China. */
const NOW = 1_700_000_000;
/**
 * Seconds since midnight in China at NOW: 6 × 3600 + 13 × 60 + 20.
 */
const SECONDS = 22_400;

beforeEach(() => {
  // The fraction shows that getServTime gives whole seconds.
  fakeKivra({ TimeMgr: { getServTimes: () => NOW + 0.9 } });
  vi.stubGlobal('GameLimit', null);
  useTables({
    text: member =>
      ({
        'i18n.json': JSON.stringify({
          1001675: { value: '离线' },
          1001668: { value: '超过' },
          1001678: { value: '秒' },
          1001679: { value: '分' },
          1001680: { value: '天' },
          1001685: { value: '时' },
          1001686: { value: '分钟' },
          1001687: { value: '小时' },
        }),
        'configvalue.json': '{}',
        'limitedtimeactive.json': JSON.stringify({
          13: {
            opendays: [3],
            startTime: [
              { start: 0, endl: SECONDS },
              { start: SECONDS, endl: SECONDS + 1 },
            ],
          },
          14: { opendays: [2], startTime: [{ start: 0, endl: DAY }] },
        }),
      })[member] ?? null,
  });
  setLangArray();
});

// Each question is wrapped in a function because this table is built before beforeEach has run; a
// direct call would miss the fake clock and tables. 90061 seconds are one day, one hour, one
// minute and one second, hence 25:01:01 where days are not split off. Activity 13 has one window
// ending at this very second and another starting at it: the answer is the end of the second, so a
// start belongs to its window and an end does not. Activity 14 opens on another weekday and gives
// 0.
it.each([
  [() => time.getServTime(), NOW],
  [() => time.getPreSeconds(), SECONDS],
  [() => time.getCountDownByTimeStamp(NOW - 5), 0],
  [() => time.getCountDownByTimeStamp(undefined), 0],
  [() => time.change13Timestamp(-1_700_000_000.5), 1_700_000_000_000],
  [() => time.change13Timestamp(1_700_000_000_000), 1_700_000_000_000],
  [() => time.getTimeDownStrAtSecond(3725), '01:02:05'],
  [() => time.getTimeDownStrAtSecond(HOUR), '01:00:00'],
  [() => time.getTimeDownStrAtSecond(125), '02:05'],
  [() => time.getTimeDownStrAtSecond(90061), '1天01:01:01'],
  [() => time.getTimeDownStrAtSecond(86461), '1天00:01:01'],
  [() => time.getTimeDownStrAtSecond(90061, true, true), '25:01:01'],
  [() => time.getTimeDownStrAtSecond(-1), '00:00'],
  [() => time.getTimeToChinese(HOUR), '01小时00秒'],
  [() => time.getTimeToChinese(3725, false, true, true), '1时2分'],
  [() => time.getTimeToChinese(0), '0秒'],
  [() => time.getSecondTByTimeString(7200), '02小时'],
  [() => time.getStringBySecond(90061), '25:01:01'],
  [() => windows.getLimiTimeStr([{ start: 0, endl: DAY }]), ['00:00-24:00']],
  [() => windows.formatTimeToStr({ start: 43200, endl: DAY }), '12:00-00:00'],
  [() => time.setOffStr(NOW - 30), '离线1分'],
  [() => time.setOffStr(NOW - 10 * DAY), '离线超过7天'],
  [() => windows.getActOpenData(13), SECONDS + 1],
  [() => windows.getActOpenData(14), 0],
  [() => windows.boolTourNowTimeState(), { index: 2 }],
  [() => windows.boolWangZheNowTimeState(), { index: 3 }],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});

it('runs on the device clock until the server has told the time', () => {
  // The next beforeEach builds the fake game again, so this change does not outlast the test.
  kivra.TimeMgr.getServTimes = () => undefined;
  // The two seconds leave room for a dropped fraction and for the time that passes between both
  // readings.
  expect(Math.abs(time.getServTime() - Date.now() / 1000)).toBeLessThan(2);
});

it('has empty words where a table lacks them', () => {
  expect([lang.Me, lang.EquipMentType[999], lang.PosName[3]]).toEqual(['', '', '']);
});
