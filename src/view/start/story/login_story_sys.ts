import { cutMarkup, type Label, type RichText, register, type Scroll, visibleLength } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { unquoted } from '../../../helpers/texts/text';
import { view_base } from '../../view_base';

const PROLOGUE = 36011;
const SECONDS_PER_CHARACTER = 0.1;
const READ = '继续';

interface StoryData {
  content?: string;
}

/** Types out a story: the prologue of a new account, or the text it was given. */
export class login_story_sys extends view_base {
  rtTxt!: RichText;
  scText!: Scroll;
  txtJump!: Label;

  private text = '';
  private length = 0;
  private shown = 0;
  private wait = 0;
  private isPrologue = true;

  override initData(data?: StoryData): void {
    this.isPrologue = !data?.content;
    if (data?.content) {
      this.tell(data.content);
      return;
    }
    kivra.ResMgr.initLoginConfig(() => this.isValid && this.tell(getErrTxt(PROLOGUE) ?? ''));
  }

  private tell(text: string): void {
    this.text = unquoted(text);
    this.length = visibleLength(this.text);
    // the lines begin where they do once the whole text stands there
    const { node } = this.rtTxt;
    this.rtTxt.string = this.text;
    node.x = -node.width / 2;
    this.rtTxt.string = '';
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.shown >= this.length) return;
    this.wait -= dt;
    if (this.wait >= 0) return;
    this.wait += SECONDS_PER_CHARACTER;
    this.rtTxt.string = cutMarkup(this.text, ++this.shown);
    // whoever has scrolled reads at a pace of their own
    if (!this.scText.wasDragged) this.scText.scrollToBottom();
    if (this.shown === this.length) this.txtJump.string = READ;
  }

  didClickJump(): void {
    if (!this.isPrologue) {
      this.close();
      return;
    }
    // the player can try again if it does not open
    kivra.ViewMgr.showUI('role_create', () => this.close());
    kivra.SdkMgr.reportSkipPlot();
  }
}

register(login_story_sys);
