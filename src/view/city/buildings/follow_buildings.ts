import type { BaseComponent } from '../../../core/component/base_component';

const CHANGES = ['MsgBuildInfoRsp', 'MsgBuildLvUpRsp', 'MsgBuildLvUpSuccRsp', 'MsgQuickBuildLvUpRsp'] as const;

/** Calls back whenever a building of the city has got another level, or another time until the next one. */
export function followBuildings(part: BaseComponent, show: () => void): void {
  part.followState(show, ...CHANGES);
}
