import type { Attributes, RatedAttributes } from '../../../content/tables/rows/forms';
import type { AttributeValue, GearRecord } from '../data_classes';
import { DataClass } from './data_class';

export class card_data extends DataClass {
  declare getMyHeroCardData: () => { level: number };
  declare getNowAndNextErnamentsData: (gear: GearRecord, kind: number) => { nowData: RatedAttributes };
  declare getEquipAllAttr: (gear: GearRecord) => AttributeValue[];
  declare getAttrWepon: (gear: GearRecord, kind: number) => Attributes;
  declare getErnamentScore: (gear: GearRecord, kind: number) => number;
  declare getSkilBagData: (gear: GearRecord, kind: number) => number;
}
