import type { MaincityarrRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { getBtnOpenTips, isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';

/** Text of a level as the condition of a building. */
const LEVEL_NEEDED = 1001274;
/** The gate to the world map is never barred. */
const WORLD_GATE = 23;
/** How far its picture reaches below the foot. */
const BELOW_FOOT = 32;

/** A building of the city. A tap leads to its function, or tells when that opens. */
export class entity_build extends BaseComponent {
  spBuild!: Sprite;
  txtBuildName!: Label;
  /** Of a closed building. */
  ndLock!: Node;
  txtLockLv!: Label;
  private row: MaincityarrRow = { id: 0 };

  initBuild(rowId: number): void {
    this.row = Config('maincityarr')![rowId];
  }

  override onLoad(): void {
    const { picture, name = '', buildid } = this.row;
    // the tutorial finds a building by its number
    this.node._nickName = buildid;
    this.txtBuildName.string = name;
    this.spBuild.node.on('size-changed', this.fit, this);
    this.autoSetSprite(this.spBuild, `art/citybuild/${picture}`);
    for (const change of ['MsgRoleAttrUpdate', 'MsgMainPassLvUpdate']) {
      this.addStateLister(() => this._setLockState(), change);
    }
    this._setLockState();
  }

  /** Its foot stands where the node does. */
  private fit(): void {
    const { height } = this.spBuild.node;
    this.spBuild.node.anchorY = BELOW_FOOT / height;
    this.ndLock.y = height / 2 - BELOW_FOOT;
  }

  private get buttonId(): number {
    return this.row.buttonid ?? 0;
  }

  private _setLockState(): void {
    const isOpen = isBtnOpen(this.buttonId);
    this.spBuild.setState(isOpen ? 0 : 1);
    this.ndLock.active = !isOpen && this.row.buildid !== WORLD_GATE;
    this.txtLockLv.string = isOpen ? '' : getBtnOpenTips(this.buttonId, LEVEL_NEEDED) || '';
  }

  didClickBuild(): void {
    const { buildid: buildId } = this.row;
    const { type } = Config('buttonsort')?.[this.buttonId] ?? {};
    if (!isBtnOpen(this.buttonId)) showBtnOpenTips(this.buttonId);
    else if (type) openDesignatedUI(type, { buildId });
  }
}

register(entity_build);
