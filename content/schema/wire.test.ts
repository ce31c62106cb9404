/*
 * Checks the codec by sending records through encode and decode, and the frames by their exact
 * bytes. One small schema serves the whole codec group; its messages are compiled at first use and
 * then kept, so the tests share them.
 */
import { describe, expect, test } from 'vitest';
import { Codec, packFrame, readFrame } from './wire';

/**
 * Msg names Row without a scope; it is found because both stand in Test.
 */
const codec = new Codec({
  nested: {
    Test: {
      nested: {
        Row: { edition: '2023', fields: { id: { type: 'int64', id: 1 }, name: { type: 'string', id: 2 } } },
        Msg: {
          edition: '2023',
          fields: {
            count: { type: 'int64', id: 1 },
            name: { type: 'string', id: 2 },
            open: { type: 'bool', id: 3 },
            data: { type: 'bytes', id: 4 },
            row: { type: 'Row', id: 5 },
            list: { rule: 'repeated', type: 'Row', id: 6 },
            ids: { rule: 'repeated', type: 'int64', id: 7 },
          },
        },
      },
    },
  },
});

describe('Codec', () => {
  // The sizes cross the borders of the encoding: 127 takes one byte, 128 two (0 + 1 * 128). A
  // negative number takes ten, more than the eight that NumberReader adds up itself, so the
  // library reads it.
  test.each([
    ['nothing', {}],
    ['zeros', { count: 0, name: '', open: false, data: new Uint8Array() }],
    ['nested records', { row: {}, list: [{ id: 0 }, { name: '关羽' }, {}] }],
    ['numbers of every size', { ids: [127, 128, 2 ** 31, 2 ** 32 + 1, Number.MAX_SAFE_INTEGER, -1, -(2 ** 40)] }],
    ['bytes', { data: new Uint8Array([0, 255]) }],
  ])('a record arrives with exactly the fields that were sent: %s', (_, record) => {
    // The strict comparison also fails on a field that is present but undefined, and on an
    // instance of a class.
    expect(codec.decode('Test.Msg', codec.encode('Test.Msg', record))).toStrictEqual(record);
  });

  test('an empty list is not sent', () => {
    expect(codec.decode('Test.Msg', codec.encode('Test.Msg', { list: [], ids: [] }))).toStrictEqual({});
  });

  // The innermost message is named, so a wrong idx in the list is reported under Row. An array
  // given for a single row counts as an object, and its key 0 is looked up as a field.
  test.each([
    [{ cuont: 1 }, 'Test.Msg.cuont'],
    [{ list: [{ id: 1 }, { idx: 1 }] }, 'Test.Row.idx'],
    [{ count: '1' }, 'Test.Msg.count'],
    [{ count: 0.5 }, 'Test.Msg.count'],
    [{ ids: 1 }, 'Test.Msg.ids'],
    [{ row: [{ id: 1 }] }, 'Test.Row.0'],
  ])('refuses %j', (record, field) => {
    expect(() => codec.encode('Test.Msg', record)).toThrow(field);
  });

  test('bytes that break off throw', () => {
    const bytes = codec.encode('Test.Msg', { count: 2 ** 40, row: { name: '张飞' } });
    // The first cut falls within the number, whose six bytes follow a tag; the second takes the
    // last byte of the name.
    for (const end of [3, bytes.length - 1]) {
      expect(() => codec.decode('Test.Msg', bytes.subarray(0, end))).toThrow();
    }
  });
});

describe('frames', () => {
  test('a header of 3 bytes and an empty body make 15 bytes, the first word 11', () => {
    const frame = packFrame(new Uint8Array([8, 1, 2]), new Uint8Array());
    expect([...frame]).toEqual([11, 0, 0, 0, 3, 0, 0, 0, 8, 1, 2, 0, 0, 0, 0]);
  });

  test('reads a frame within a larger buffer, whatever its first word says', () => {
    const header = new Uint8Array([1]);
    const body = new Uint8Array([2, 3]);
    const buffer = Buffer.from([9, 9, ...packFrame(header, body)]);
    // The frame starts at byte 2, so this spoils its first word, which was 11.
    buffer[2] = 0;
    expect(readFrame(buffer.subarray(2))).toStrictEqual({ header, body });
  });

  // Byte 4 starts the header length. With a header of one byte, byte 9 starts the body length.
  test.each([4, 9])('refuses a length beyond the frame (byte %i)', at => {
    const frame = packFrame(new Uint8Array([1]), new Uint8Array([2, 3]));
    frame[at] = 200;
    expect(() => readFrame(frame)).toThrow(RangeError);
  });
});
