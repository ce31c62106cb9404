import { levelText } from '../../../../content/rules/terms';
import type { MaincityRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setQualityColor } from '../../../helpers/texts/colors';

/** How far pictures reach below the foot. */
const BELOW_FOOT = 32;
/** Buildings higher than this have a scaffold for towers. */
const HIGH = 220;
const SCAFFOLDS = { wide: [252, 150], tower: [200, 220] } as const;
/** Levels between one ornament beside the plate and the next, which is finer. */
const GRADE = 10;
const BESIDE_PLATE = 18;
/** People before the door would hide it further down. */
const BELOW_LOCK = 42;
/** Plates, after that of buildings that nobody raises. */
const Plate = { Level: 1, Hall: 2 };

/** How a building of the city looks: open or not, how far it has come, and whether somebody works on it. */
export class building_look extends BaseComponent {
  spBuild!: Sprite;
  ndLock!: Node;
  /** Why it is locked. */
  txtLockLv!: Label;
  ndScaffold!: Node;
  ndBuilders!: Node;
  plates: Node[] = [];
  names: Label[] = [];
  levels: Label[] = [];
  grades: Sprite[] = [];

  override onLoad(): void {
    this.spBuild.node.on('size-changed', this.fit, this);
    for (const plate of this.plates) plate.on('size-changed', () => this.placeGrades(plate), this);
    this.fit();
  }

  setPicture(path: string, name: string, shown: () => void): void {
    for (const label of this.names) label.string = name;
    this.autoSetSprite(this.spBuild, path, shown);
  }

  setOpen(isOpen: boolean): void {
    this.spBuild.setState(isOpen ? 0 : 1);
  }

  setLevel({ lv, titlename, quality }: MaincityRow): void {
    const kind = titlename ? Plate.Hall : Plate.Level;
    this.levels[kind - 1].string = titlename ?? levelText(lv);
    if (titlename) setQualityColor(this.levels[kind - 1], quality);
    const grade = Math.floor(lv / GRADE);
    for (const sprite of this.grades) {
      sprite.node.active = grade > 0;
      if (grade) sprite.spriteFrame = frameByName(`city-grade-${grade}`);
    }
    this.showPlate(kind);
  }

  setBusy(isBusy: boolean): void {
    this.ndScaffold.active = isBusy;
  }

  private showPlate(kind: number): void {
    this.plates.forEach((plate, place) => {
      plate.active = place === kind;
    });
    this.placeGrades(this.plates[kind]);
  }

  private placeGrades(plate: Node): void {
    if (!plate.active) return;
    this.grades.forEach(({ node }, place) => {
      node.x = (place ? 1 : -1) * (plate.width / 2 + BESIDE_PLATE);
    });
  }

  /** Its foot stands where the node does. */
  private fit(): void {
    const { height } = this.spBuild.node;
    if (!height) return;
    this.spBuild.node.anchorY = BELOW_FOOT / height;
    this.ndLock.y = height / 2 - BELOW_FOOT;
    this.txtLockLv.node.y = this.ndLock.y - BELOW_LOCK;
    const [width, top] = height > HIGH ? SCAFFOLDS.tower : SCAFFOLDS.wide;
    this.ndScaffold.setSize(width, top);
    this.ndBuilders.y = top - 64;
  }
}

register(building_look);
