import { type Label, type Node, register, type Sprite } from '../../engine';
import { Config } from '../../mgrs/config';
import { breathe } from '../kit/breathe';
import { view_base } from '../view_base';
import type { main_sceneUI_sys } from './main_sceneUI_sys';

const FIRST_MAP = 'spring';

/** The idle stage behind all other screens: the battlefield of the next level, with the player's own hero on it. */
export class main_scene_sys extends view_base {
  /** Sprites of the background's layers. */
  spMap1!: Sprite[];
  spMap2!: Sprite[];
  spMap4!: Sprite[];
  spMap5!: Sprite[];
  ndAddPar!: Node;
  spHero!: Sprite;
  lbHero!: Label;

  private hud: main_sceneUI_sys | undefined;
  private isDrawn = false;
  private readonly waiting: (() => void)[] = [];

  override initWidget(): void {
    this.addStateLister(() => this.drawMap(), 'MsgMainPassLvUpdate');
    this.addStateLister(() => this.addPartners(), 'MsgUpdateCardDataRsp');
    this.addUI<main_sceneUI_sys>('main_sceneUI_sys', hud => {
      this.hud = hud;
    });
    this.drawMap();
    breathe(this.spHero.node);
  }

  /** The battlefield of the level that comes next; after the last one its own. */
  private drawMap(): void {
    const levels = Config('mainpass');
    const { passLv = 0 } = kivra.NewStore.getData('PassLv');
    const folder = (levels?.[passLv + 1] ?? levels?.[passLv])?.map ?? FIRST_MAP;
    const layers = { 1: this.spMap1, 2: this.spMap2, 4: this.spMap4, 5: this.spMap5 };
    const pictures = Object.entries(layers).flatMap(([layer, sprites]) =>
      sprites.map(sprite => [sprite, `map/${folder}/${layer}`, undefined, true] as const),
    );
    this.autoSetSpriteBat(pictures, () => {
      this.isDrawn = true;
      for (const call of this.waiting.splice(0)) call();
    });
  }

  /** Calls back as soon as there is a landscape to be seen. */
  whenDrawn(call: () => void): void {
    if (this.isDrawn) call();
    else this.waiting.push(call);
  }

  getBtnById(btnId: number): Node | undefined {
    return this.hud?.getBtnById(btnId);
  }

  addPartners(): void {
    const { roleData } = kivra.NewStore.getData('roleInfo');
    const looks = Object.values(Config('roleimage') ?? {});
    const own = looks.find(({ job, sex }) => job === roleData?.job && sex === roleData?.sex);
    if (!own) return;
    this.lbHero.string = roleData.name;
    this.autoSetSprite(this.spHero, `art/card/${own.image}`);
  }
}

register(main_scene_sys);
