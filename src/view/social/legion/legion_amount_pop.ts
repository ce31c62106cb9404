import { type Edit, type Label, type Node, register } from '../../../engine';
import { refuse, tell } from '../../../helpers/tell';
import { clearRtProto } from '../../../helpers/texts/markup';
import { view_base } from '../../view_base';
import { isOfficer, role } from '../legions/legions';
import { withoutFaces } from './plain_words';

/** The kind of text for whoever checks its words. */
const DECLARATION = 6;
const CHANGED = 1001518;
const LONGEST = 60;
/** Of the window where there is nothing to write. */
const READING_HEIGHT = 364;

/** What a legion tells everybody. Leader and deputies may change it. */
export class legion_amount_pop extends view_base {
  ndFrame!: Node;
  edText!: Edit;
  lbText!: Label;
  ndChange!: Node;
  ndWriting!: Node;

  override initWidget(): void {
    const legion = role().getMyAliData();
    const mayWrite = isOfficer();
    this.edText.maxLength = LONGEST;
    this.edText.string = this.lbText.string = legion ? legion.declar : '';
    this.edText.node.active = this.ndChange.active = mayWrite;
    this.lbText.node.active = !mayWrite;
    this.ndWriting.active = false;
    if (!mayWrite) this.ndFrame.height = READING_HEIGHT;
    this.edText.node.on('text-changed', () => this.didClickChange(), this);
  }

  didClickChange(): void {
    this.ndChange.active = false;
    this.ndWriting.active = true;
  }

  didClickSure(): void {
    const txt = withoutFaces(clearRtProto(this.edText.string));
    kivra.SdkMgr.checkComments(txt, DECLARATION, ({ result, msg = '' }) => {
      if (!this.isValid) return;
      if (!result) {
        refuse(msg);
        return;
      }
      tell(CHANGED);
      kivra.Net.request(Proto_MAP.Alliance.MsgModDeclarReq, { txt });
      this.close();
    });
  }
}

register(legion_amount_pop);
