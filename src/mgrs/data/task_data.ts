import { DataClass } from './data_class';

/** What is asked about tasks, `TaskMgr` answers. */
export class task_data extends DataClass {}
