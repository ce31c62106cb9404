import { type NodeProps, prefab, ref, type Slot, use } from '../../engine';
import { look } from '../text';
import { Barrage } from './barrage';
import { comment_line } from './comment_line';

const line = prefab(comment_line, ui => <label bind={ui.lbText} anchor={[0, 1]} {...look.scene} />);

interface CommentsProps extends Omit<NodeProps, 'clips' | 'anchor'> {
  bind: Slot<Barrage<string>>;
}

/** Words of people who are there: they cross a scene without haste. The script gives them with `showBarrageList`. */
export const Comments = ({ bind, ...rest }: CommentsProps) => {
  const area = ref();
  return (
    <node {...rest} node={area} anchor={[0, 1]} clips>
      {use(Barrage<string>, { bind, content: area, pfbBarrage: line, barrgeCD: 2.4, moveSpeed: 90 })}
    </node>
  );
};
