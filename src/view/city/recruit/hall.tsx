import type { NodeProps } from '../../../engine';

/** The house of the recruiters, at the head of a page. */
export const Hall = ({ children }: Pick<NodeProps, 'children'>) => (
  <node width={692} height={184} top={8} centerX={0}>
    <sprite frame="scene/recruit-hall" left={4} right={4} top={4} bottom={4} />
    <sprite frame="frame-scene" left={0} right={0} top={0} bottom={0} />
    {children}
  </node>
);
