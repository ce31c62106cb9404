import type { Label, Node, NodeProps, Slot } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';

const LOOKS = ['red', 'silk', 'off'] as const;

interface FightButtonsProps extends NodeProps {
  /** The script shows one of them, by `Chance`. */
  nodes: { readonly [place: number]: Slot<Node> };
  labels?: { readonly [place: number]: Slot<Label> };
  click: Click;
}

/** A challenge in each of its looks. Also one that is not open yet can be tapped, and tells why. */
export const FightButtons = ({ nodes, labels, ...rest }: FightButtonsProps) =>
  LOOKS.map((role, place) => (
    <TextButton node={nodes[place]} label={labels?.[place]} role={role} text="挑战" interactable {...rest} />
  ));
