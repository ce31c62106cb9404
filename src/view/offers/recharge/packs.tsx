/*
 * Lists the packs of a recharge view in two columns: two cards of 328 and a gap of 8 make up the
 * 664.
 */
import type { Members, NodeProps } from '../../../engine';
import { List } from '../../../kit/list';
import pack from './main_recharge_unit.prefab';
import type { recharge_sys } from './recharge_sys';

/**
 * These props are spread last, so a caller's own width or centerX wins.
 */
interface PacksProps extends NodeProps {
  ui: Members<recharge_sys>;
}

/** All packs of gold, two beside each other. */
export const Packs = ({ ui, ...rest }: PacksProps) => (
  <List bind={ui.svPacks} item={pack} columns={2} spacing={8} width={664} centerX={0} {...rest} />
);
