/*
 * Sums up nodes, store listeners, timers and pictures in one line of text, so that readings from
 * before and after a view can be compared.
 */
import { engine, type Node, scene } from '../../../engine';

/**
 * Starts from 1 to count the node itself: a parent of two leaves gives 3.
 */
const countNodes = (node: Node): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

/** All that a view could leave behind when it goes. */
export function census(): string {
  const { NewStore, CountMgr } = kivra;
  const listeners = Object.values(NewStore._stateListeners).reduce((sum, { data }) => sum + data.size, 0);
  const pictures = CountMgr.total('Res');
  return `${countNodes(scene)} nodes, ${listeners} listeners, ${engine.scheduler.size} timers, ${pictures} pictures in use`;
}
