import { CURRENCY, HERO } from '../../../content/names';
import { Component, prefab } from '../../engine';
import { TextButton } from '../button';
import { full } from '../full';
import { ChatBubble } from './chat';
import type { chat_bubble } from './chat_bubble';
import { MailRow } from './mail';
import type { mail_row } from './mail_row';
import type { player_row } from './player_row';
import { PlayerRow } from './players';

const TIME = 1_800_000_000;

export class people_sheet extends Component {
  players!: player_row[];
  mails!: mail_row[];
  lines!: chat_bubble[];

  override onLoad(): void {
    const [here, away, asking] = this.players;
    here.setPlayer({ head: HERO.lvBu, name: '醉卧沙场秋点兵', lv: 72, lastlogout: 0 });
    away.setPlayer({ head: HERO.simaYi, name: '青萝', lv: 31, lastlogout: 1 });
    asking.setPlayer({ head: HERO.guanYu, name: '陆听涛', lv: 50, note: '请求加为好友' });
    const [gift, letter, done] = this.mails;
    const gifts = [
      { id: CURRENCY.gold, count: 800 },
      { id: CURRENCY.coin, count: 50_000 },
    ];
    gift.setMail({ title: '竞猜得中', time: TIME, gifts });
    letter.setMail({ title: '入营须知', time: TIME, from: '醉卧沙场' });
    done.setMail({ title: '竞技场每日奖励', time: TIME, gifts, isDone: true });
    const [long, shared, own] = this.lines;
    long.setLine({
      name: '醉卧沙场（骠骑将军·三）',
      quality: 7,
      text: '前排换盾兵，诸葛亮放后排攒怒气，第二回合就能放大招。',
    });
    shared.setLine({ name: '陆听涛', quality: 4, text: '盛宴已开，诚邀天下豪杰共饮此杯', icon: 'ico-feast' });
    own.setLine({ name: '白马听风', quality: 6, text: '备马，这就来。', kind: 'own' });
  }

  didClick(): void {}
}

export const title = '社交';

export default prefab(people_sheet, ui => (
  <node {...full}>
    <node frame="panel-lacquer" width={696} height={1084} top={10}>
      {[0, 1, 2].map(i => (
        <PlayerRow bind={ui.players[i]} click={ui.didClick} top={14 + i * 127}>
          <TextButton text="删除" role="silk" width={122} height={76} />
          <TextButton text="聊天" role="jade" width={122} height={76} />
        </PlayerRow>
      ))}
      {[0, 1, 2].map(i => (
        <MailRow bind={ui.mails[i]} claim={ui.didClick} read={ui.didClick} top={396 + i * 127} />
      ))}
      <layout type="vertical" spacingY={10} top={784}>
        {[0, 1, 2].map(i => (
          <ChatBubble bind={ui.lines[i]} />
        ))}
      </layout>
    </node>
  </node>
));
