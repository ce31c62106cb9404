import { expect, it } from 'vitest';
import { scriptFaults } from './check/scripts';
import { parse } from './check/syntax';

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
