import { DataClass } from './data_class';

export class chat_data extends DataClass {}
