import { DataClass } from './data_class';

/** Nobody asks about skills yet. */
export class skill_data extends DataClass {}
