import { CURRENCY, ITEM } from '../../../content/names';
import { bounty, tidy } from '../../../content/rules/economy';
import { HOUR } from '../../../content/rules/time';
import { BOSSES, overlordStage } from '../../../content/rules/walls';
import { amounts, type Thing } from '../rows';

// ---- tasks

interface Task {
  title: string;
  task: string;
  model: string;
  limit: number;
  hours: number;
  gem: number;
  /** Pay and gems of the plain task, then of its twin. */
  counts: [pay: number, gems: number][];
  more?: [item: number, count: number][][];
}

const TASKS: Task[] = [
  {
    title: '巡视乡里',
    model: 'yellow-horse-saddled',
    limit: 60,
    hours: 1,
    gem: ITEM.redGem,
    task: '骑上黄骠马，到乡里走一遭。查问收成，安抚百姓，顺路捉几个偷鸡的小贼。',
    counts: [
      [40, 8],
      [65, 13],
    ],
  },
  {
    title: '护送粮车',
    model: 'xiliang-horse-saddled',
    limit: 62,
    hours: 2,
    gem: ITEM.amberGem,
    task: '前线断粮三日，三十辆粮车今夜启程。护着它们穿过山谷，一袋也不能少。',
    counts: [
      [60, 10],
      [95, 16],
    ],
  },
  {
    title: '清剿山贼',
    model: 'dayuan-horse-saddled',
    limit: 64,
    hours: 4,
    gem: ITEM.greenGem,
    task: '黑风岭的山贼又下山劫道。带一队精骑抄了他们的山寨，还商旅一条太平路。',
    counts: [
      [100, 12],
      [160, 19],
    ],
  },
  {
    title: '远巡边关',
    model: 'swan-horse-saddled',
    limit: 66,
    hours: 8,
    gem: ITEM.blueGem,
    task: '边关烽火连月不息。逐一巡视关隘，点验军械，让塞外的狼骑知难而退。',
    counts: [
      [200, 15],
      [320, 24],
    ],
    more: [
      [[ITEM.treasureCharm, 1]],
      [
        [ITEM.treasureCharm, 1],
        [CURRENCY.gold, 5],
      ],
    ],
  },
];
/** Of whoever takes the harder tasks. */
const TWIN_LIMIT = 180;

export const cruise = [0, 1].flatMap(kind =>
  TASKS.map(({ title, task, model, limit, hours, gem, counts, more }, place) => ({
    id: TASKS.length * kind + place + 1,
    type: kind + 1,
    title,
    task,
    model,
    limit: kind ? TWIN_LIMIT : limit,
    expired: HOUR * hours,
    reward: amounts([CURRENCY.armyPay, counts[kind][0]], [gem, counts[kind][1]], ...(more?.[kind] ?? [])),
  })),
);

// ---- overlords

/** Stages of the campaign whose lords hold the levels, with what people call them and say of them. */
const OVERLORDS: [stage: number, name: string, describe: string][] = [
  [120, '辽东宿将 徐荣', '汴水一战，曹操险些丧命于他手。飞熊铁卫守得极稳，须以久战取胜。'],
  [124, '关西猛虎 华雄', '汜水关前连斩数将，刀沉力猛。莫与他硬拼，先断其左右。'],
  [132, '河北枪魁 文丑', '与颜良并称河北双雄，大戟士随他进退。先登弩手最是难防。'],
  [136, '河北刀魁 颜良', '十万军中来去自如，刀快得看不清。护住后排，方有胜算。'],
  [140, '江夏太守 黄祖', '据江而守，弩手如林。快攻近身，弓弩便无用处。'],
  [144, '西凉太师 董卓', '废立天子，权倾朝野。铁骑环护左右，破其前阵乃第一要务。'],
  [152, '长安凶将 李傕', '兵锋直入长安，巫祝之言不离口。其军散而凶，各个击破可胜。'],
  [160, '陷阵之将 高顺', '所将七百余人，号称千人，每战必克。陷阵营不退，须耗其锐气。'],
  [164, '淮南刀将 纪灵', '三尖刀重五十斤，奉命截杀徐州援军。祈禳方士须先除去。'],
  [172, '仲家皇帝 袁术', '得玉玺而称帝，禁卫甲胄鲜明。外强中干，猛攻其中军即溃。'],
  [188, '宛城枪王 张绣', '北地枪王，麾下并州狼骑来去如风。先破两翼弓骑，其阵自乱。'],
  [180, '东莱义士 太史慈', '弦不虚发，单骑突围求援。江东弓手与他同心，切莫久战。'],
  [184, '东吴德王 严白虎', '聚众万余，自号德王。江贼人多势众，群攻之计可收奇效。'],
  [192, '雁门飞将 张辽', '八百破十万，江东小儿闻名止啼。他先动手，便先输一半。'],
  [196, '人中吕布', '方天画戟，赤兔嘶风，天下无人敢当。胜他者，可称当世英雄。'],
  [200, '虎痴 许褚', '倒曳牛尾行百步，裸衣上阵斗马超。虎卫护主，宁死不退。'],
  [212, '四世三公 袁绍', '带甲百万，虎踞河北。兵多而令不一，直取主帅方为上策。'],
  [216, '乌巢守将 淳于琼', '坐守粮仓，酒不离手。一把火便可定胜负，只要近得了身。'],
  [224, '追命刀 蔡阳', '为甥报仇，千里追来。青州兵剽悍，霹雳弩手更须提防。'],
  [228, '毅重之将 于禁', '治军最严，营垒如铁。急攻无用，当以计策乱其阵脚。'],
  [232, '天人将军 曹仁', '八门金锁阵由他亲布。寻得生门而入，方能全身而退。'],
  [236, '拔矢啖睛 夏侯惇', '父精母血，不可弃也。越是受伤，越是凶猛，须一鼓作气。'],
  [240, '巧变之将 张郃', '识变数，善处营阵，连诸葛亮也忌惮三分。布阵切莫一成不变。'],
  [244, '魏武 曹操', '宁教我负天下人。虎豹骑天下骁锐，先挡住第一阵冲锋。'],
  [256, '百步穿杨 黄忠', '年过六旬，犹能开三石弓。后排若无护卫，三轮便要尽失。'],
  [260, '锦马超', '西凉铁骑踏破潼关，曹操割须弃袍。唯有长枪密阵可以拒马。'],
  [264, '西凉小将 马岱', '随兄转战千里，刀藏暗处。看似平常，最后一击却最致命。'],
  [268, '落凤坡前 张任', '蜀中名将，伏弩射落凤雏。两侧山林俱是杀机，步步为营。'],
  [276, '虎步关右 夏侯渊', '三日五百，六日一千。来得极快，阵脚未稳时最是危险。'],
  [280, '白马将军 庞德', '抬棺出战，誓死不归。他既不惜命，便须以守待攻。'],
  [284, '白衣渡江 吕蒙', '士别三日，刮目相待。他从不正面而来，留心后军。'],
  [288, '书生都督 陆逊', '忍辱负重，一把火烧尽连营七百里。阵势勿连，防他火攻。'],
  [292, '南中蛮王 孟获', '七擒七纵，心服口服。猛虎当先，蛮祝在后，先除巫祝。'],
  [300, '冢虎 司马懿', '受得巾帼之辱，等得十年之机。与他耗时日，不如速战速决。'],
  [304, '子午奇谋 魏延', '愿领精兵五千，直取长安。善出奇兵，无当弩手随时杀出。'],
  [308, '燕王 公孙渊', '据辽东而称王，乌桓雪狼为爪牙。天寒地冻，速胜为宜。'],
  [320, '雪夜短兵 丁奉', '雪中解甲，持短刀夺营。天越冷，江东儿郎越勇。'],
  [328, '小赵云 文鸯', '年方十八，单枪匹马七进七出。挡得住他，便挡得住千军。'],
  [340, '偷渡阴平 邓艾', '裹毡滚山，凿道七百里。天险不足恃，唯有严阵以待。'],
  [360, '霸主之首 钟会', '谋略如子房，志在天下。胜过此人，九州之内再无霸主。'],
];
const TOKENS = 2;
/** One level in so many brings a plan for machines besides. */
const WITH_PLAN = 5;

export const cruiseboss = OVERLORDS.map(([stage, name, describe], place) => {
  const id = place + 1;
  const gears: Thing = [ITEM.woodenGear, tidy(4 * bounty(overlordStage(id)))];
  const plan: Thing[] = id % WITH_PLAN ? [] : [[ITEM.machinePlan, 1]];
  const reward = amounts([ITEM.overlordToken, TOKENS], gears, ...plan);
  return { id, name, describe, robotid: BOSSES + stage, reward };
});

// ---- robberies

const spoils = (count: number) => amounts([CURRENCY.armyPay, count], [ITEM.ironOre, count], [ITEM.mulberry, count]);

export const cruiserob = [{ reward: spoils(20), expelreward: spoils(10) }];
