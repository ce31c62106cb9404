import type { Members } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { SceneHead } from '../../../kit/offers/banner';
import { look } from '../../../kit/text';
import row from '../payments/recharge_one_unit.prefab';
import type { pack_view } from './pack_view';

/** Of a pack with the gap below it, and where the last of them ends. */
const [ROW, END] = [146, 784];

interface PackPageProps extends Pick<Parameters<typeof SceneHead>[0], 'picture' | 'title' | 'rim'> {
  ui: Pick<Members<pack_view>, 'time' | 'svPacks' | 'lbHint'>;
  /** How many can be seen at once. */
  packs: number;
}

/** Packs below a scene, and a word on them. */
export const PackPage = ({ ui, packs, ...scene }: PackPageProps) => {
  const top = END - packs * ROW;
  return (
    <node {...full}>
      <SceneHead {...scene} time={ui.time} height={top - 32} top={18} centerX={0} />
      <List bind={ui.svPacks} item={row} spacing={8} width={664} top={top} height={packs * ROW} centerX={0} />
      <label bind={ui.lbHint} bottom={26} centerX={0} {...look.note} />
    </node>
  );
};
