/** What fights ask of the idle stage. */
export interface FightStage {
  /** The formation marches on, and the next wave comes in a while. */
  reccoverMove(noAutoCheck?: boolean): void;
  /** Back from a server's battle. */
  recoverBat(): void;
  showMainSceneUI(): void;
  /** The automatic challenge has ended. */
  _hideAutoPro(): void;
}

export const fightStage = (): FightStage | undefined => kivra.SceneMgr.getCurScene();
