/*
 * Gives made-up content for the account views, keyed by view name: an entry carries `data`, `rows`
 * or nothing at all.
 */
import type { Samples } from '../../dev/kit/sample';

/** Behind no button, and without a picture. */
const PLAIN = { button: '', show: '1', open: '', icon: '' };

/**
 * In both agreement texts PLAIN is spread first, so the privacy entry can put its own button name
 * over the empty one. The agreement repeats one sentence under six headings, joined by blank
 * lines.
 */
export const samples: Samples = {
  login_GongG_pop: { data: [{ id: 1, type: 1, title: '开卷公告' }] },
  login_agreement_sys: {
    data: {
      type: 1,
      notice: {
        explain: {
          ...PLAIN,
          title: '用户协议',
          content: ['一、账号', '二、文明游戏', '三、公平竞技', '四、虚拟物品', '五、服务变更', '六、未成年人']
            .map(heading => `${heading}\n请妥善保管账号与密码，尊重其他玩家，不使用外挂或脚本，也不利用程序漏洞牟利。`)
            .join('\n\n'),
        },
        privacy: {
          ...PLAIN,
          title: '隐私保护指引',
          button: '隐私保护指引',
          content: "我们只保存运行游戏所必需的信息。\n<on click='openUrl|https://example.com/'><u>查看全文</u></on>",
        },
      },
    },
  },
  login_account_pop: {},
  login_agreement_unit: { rows: ['请妥善保管账号与密码，', '尊重其他玩家。'] },
  login_register_pop: {},
  sdk_login_pop: {},
  login_real_name_pop: {
    data: { str: '未成年人每日游戏时间为一小时，请合理安排，享受健康生活。', surename: '知道了' },
  },
};
