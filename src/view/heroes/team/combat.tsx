import { type Label, type NodeProps, ref, type Slot, use } from '../../../engine';
import { look } from '../../../kit/text';
import { COMBAT, combat_values } from './combat_values';

interface CombatProps extends Pick<NodeProps, 'bottom'> {
  bind: Slot<combat_values>;
}

const COLUMNS = 4;
const CELL = { left: 20, top: 13, width: 171, height: 36 };

/** What the chosen hero fights with. The script gives it with `show`. */
export const Combat = ({ bind, bottom }: CombatProps) => {
  const labels = () => COMBAT.map(() => ref<Label>());
  const [names, values, changes] = [labels(), labels(), labels()];
  return (
    <node frame="row" width={704} height={96} bottom={bottom}>
      {use(combat_values, { bind, lbNames: names, lbValues: values, lbChanges: changes })}
      {COMBAT.map((_, i) => (
        <node
          left={CELL.left + (i % COLUMNS) * CELL.width}
          top={CELL.top + Math.floor(i / COLUMNS) * CELL.height}
          width={CELL.width}
          height={CELL.height}
        >
          <layout type="horizontal" align="center" spacingX={6} left={0} centerY={0}>
            <label bind={names[i]} {...look.note} />
            <label bind={values[i]} {...look.value} />
            <node>
              <label bind={changes[i]} anchor={[0, 0.5]} opacity={0} {...look.scene} fontSize={20} />
            </node>
          </layout>
        </node>
      ))}
    </node>
  );
};
