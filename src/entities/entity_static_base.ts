import { register } from '../engine';
import { entity_newPlayer } from './entity_newPlayer';

/** A unit of battles under another name. Only host pages reach it. */
export class entity_static_base extends entity_newPlayer {}

register(entity_static_base);
