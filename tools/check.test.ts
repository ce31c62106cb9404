import protobuf from 'protobufjs';
import { expect, it } from 'vitest';
import { compare, fragments } from './check/reducers';
import { scriptFaults } from './check/scripts';
import { readSlices } from './check/slices';
import { parse } from './check/syntax';
import { listMessages, listTypes } from './content/schema';

const modules = (files: Record<string, string>) =>
  new Map(Object.entries(files).map(([file, text]) => [file, parse(file, text)]));

const BASE =
  'class Component { node!: Node } class tea_base extends Component { onDestroy() {} lbTea!: Label; private lbHidden!: Label }';
const PREFAB = 'export default prefab(tea_pop, ui =>';

it.each([
  [
    'class tea_pop extends tea_base { onDestroy() { super.onDestroy(); } }',
    `${PREFAB} <label bind={ui.lbTea} />);`,
    [],
  ],
  ['class tea_pop extends tea_base { init() { [this.lbTea] = made; } }', `${PREFAB} <node />);`, []],
  ['class tea_pop extends tea_base {}', `import { Cup } from './cup'; ${PREFAB} <Cup of={ui} />);`, []],
  [
    'class tea_pop extends tea_base {}',
    `${PREFAB} <node />);`,
    ['a/tea_pop.prefab.tsx: nothing is bound to tea_pop.lbTea'],
  ],
  [
    'class tea_pop extends Component {} class pot extends tea_base {}',
    `${PREFAB} <node>{use(pot, { x: 1 })}{use(pot, { lbTea: label })}{use(pot, settings)}</node>);`,
    ['a/tea_pop.prefab.tsx: nothing is bound to pot.lbTea'],
  ],
  [
    'class tea_pop extends tea_base { onDestroy() {} onLoad() {} declare brew: () => void; declare cups: number }',
    `${PREFAB} <label bind={ui.lbTea} />);`,
    [
      'a/tea_pop.ts: tea_pop.brew is declared, but nobody wrote it',
      'a/tea_pop.ts: tea_pop.onDestroy does not call super.onDestroy',
    ],
  ],
])('judges %s in %s', (script, prefab, faults) => {
  const pieces = { 'a/cup.tsx': 'export const Cup = ({ of }) => <label bind={of.lbTea} />;', 'a/tea_base.ts': BASE };
  expect([...scriptFaults(modules({ ...pieces, 'a/tea_pop.ts': script, 'a/tea_pop.prefab.tsx': prefab }))]).toEqual(
    faults,
  );
});

const SCHEMA = `
  syntax = "proto3"; package Tea;
  message Cup { int32 id = 1; }
  message Whole { option (id) = 1; option (keys) = "tea"; int32 price = 1; repeated Cup cups = 2; }
  message Part { option (id) = 2; option (keys) = "tea,spare"; int32 price = 1; }
  message Change { option (id) = 3; option (keys) = "tea"; int32 price = 1; repeated int32 cups = 2; }
  message Kept { option (id) = 4; option (keys) = "tea"; int32 price = 1; }
  message Guest { option (id) = 5; option (keys) = "guests"; int32 id = 1; }`;
const SLICES = `
  interface Extra { poured?: number }
  export type Slices = Complete<{
    tea: msg.Tea.Whole & Extra & Partial<msg.Tea.Guest>; spare: { price: number }; guests: Record<number, msg.Tea.Guest>;
  }>;`;

it('finds messages that would tear their slices, and holds them against the list of known ones', () => {
  const { root } = protobuf.parse(SCHEMA);
  root.resolveAll();
  const torn = fragments(listMessages(root), new Set(['Tea.Kept']), readSlices(listTypes(root), SLICES));
  expect(Object.fromEntries(torn)).toEqual({
    'Tea.Part': 'tea would lose cups',
    'Tea.Change': 'tea would lose cups',
    'Tea.Guest': 'guests would lose all that is in it',
  });
  expect(compare(torn, ['Tea.Part', 'Tea.Guest', 'Tea.Kept'])).toEqual([
    'src/newReducers: Tea.Change needs a reducer, else tea would lose cups',
    'tools/check/reducers_to_write.txt: Tea.Kept leaves its slice whole; strike it',
  ]);
});
