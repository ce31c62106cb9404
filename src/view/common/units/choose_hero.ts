import { VIEW } from '../../../../content/names';
import { tell } from '../../../helpers/tell';
import { openDesignatedUI } from '../../../helpers/ways/navigation';

interface Choice {
  /** How the list draws heroes. */
  showType: 'level' | 'wear7';
  /** Told when there is no hero to choose: a row of `i18n`. */
  nobody: number;
  /** Comes before the request. */
  chosen?(): void;
}

/** Lets the player choose who is to stand at a position of the team. */
export function chooseHero(pos: number | undefined, { showType, nobody, chosen }: Choice): void {
  const click = ({ uid }: { uid: number }) => {
    chosen?.();
    kivra.Net.request(Proto_MAP.Card.MsgReplaceCardReq, { uid, pos });
  };
  const heroes = kivra.DataMgr.getDataInst('Card').getNoUpCard();
  const itemList = heroes.map(hero => ({ ...hero, showType, click }));
  if (itemList.length) openDesignatedUI(VIEW.heroChoice, { itemList });
  else tell(nobody);
}
