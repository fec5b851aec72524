/**
 * The townspeople who call after the first twenty clients: how they look, and what they say as customers of the makeup
 * shop.
 */
import type { HeadName } from '../art/items/own';
import type { ToneName } from '../kit/theme/color';

interface Looks {
  readonly name: string;
  /** The tone of the round frame. */
  readonly ground: ToneName;
  /**
   * The head is drawn in the tones of fur and ornament. A client without one is a girl with a photo (see
   * `art/girls.ts`).
   */
  readonly head?: readonly [drawing: HeadName, main: ToneName, accent: ToneName];
  /** What the client says as a customer of the makeup shop. Orders are random, so this must not name a thing. */
  readonly request: string;
}

export const neighbours: Readonly<Record<string, Looks>> = {
  r71: { name: '玫玫', ground: 'rose', request: '花都插好了，就差我自己还没打扮。' },
  r72: { name: '叶子', ground: 'mint', request: '别太鲜艳哦，小鹿会以为我是点心。' },
  r73: { name: '小满', ground: 'gold', request: '要去爬山啦！要结实的，也要笑起来好看的！' },
  r74: { name: '霜霜', ground: 'sky', request: '凉凉的颜色最适合我，热的我会融化哦。' },
  r75: { name: '麦穗', ground: 'gold', request: '我刚从麦田里跑来，头发上有没有小麻雀？' },
  r76: { name: '糖豆', ground: 'pink', request: '每样都好想要！不行，妈妈说只能挑几样。' },
  r77: { name: '小露珠', ground: 'mint', request: '太阳出来之前，能不能打扮好呀？' },
  r78: { name: '桃子', ground: 'peach', request: '春天来接我了，不能让它等太久！' },
  r79: { name: '红豆', ground: 'rose', request: '今晚有灯会，我想和灯笼比一比谁更好看。' },
  r80: { name: '绒绒', ground: 'lilac', request: '要暖暖的、软软的，像抱着一只小羊。' },
  r81: { name: '小书包', ground: 'sky', request: '明天要上台领奖状，今天先练习漂亮！' },
  r82: { name: '信信', ground: 'peach', request: '最后一封信是写给自己的：请好好打扮。' },
  r83: { name: '滚滚', ground: 'mint', head: ['panda', 'pearl', 'mint'], request: '我只有黑和白，请多借我几种颜色！' },
  r84: { name: '桉桉', ground: 'lilac', head: ['koala', 'lilac', 'pink'], request: '你慢慢挑……我先……眯一小会儿……' },
  r85: { name: '鬃鬃', ground: 'sky', head: ['lion', 'gold', 'peach'], request: '先说好，我的头发不用再加东西了。' },
  r86: { name: '虎妞', ground: 'gold', head: ['tiger', 'peach', 'sky'], request: '嗷！不是凶你，我是说：哇，好漂亮！' },
  r87: { name: '呱呱', ground: 'sky', head: ['frog', 'mint', 'gold'], request: '跳起来不会掉的，都给我看看，呱！' },
  r88: {
    name: '瓜子',
    ground: 'mint',
    head: ['hamster', 'peach', 'pink'],
    request: '能放进嘴巴里带走吗？……我就问问。',
  },
  r89: { name: '嘟嘟', ground: 'mint', head: ['pig', 'pink', 'sky'], request: '我想变漂亮，最好赶在午饭以前。' },
  r90: { name: '米粒', ground: 'peach', head: ['mouse', 'lilac', 'rose'], request: '请低头看一看，我在柜台下面！' },
  r91: { name: '汪小跑', ground: 'sky', head: ['dog', 'peach', 'gold'], request: '我只有三分钟！两分钟用来摇尾巴！' },
  r92: {
    name: '咕咕老师',
    ground: 'gold',
    head: ['owl', 'lilac', 'gold'],
    request: '白天我看不太清，漂不漂亮由你说了算。',
  },
  r93: { name: '棉棉', ground: 'sky', head: ['lamb', 'pearl', 'pink'], request: '我已经够蓬了，要一点不蓬的。' },
  r94: {
    name: '小栗子',
    ground: 'mint',
    head: ['hedgehog', 'peach', 'rose'],
    request: '不怕扎手的，请帮我戴一下，谢谢！',
  },
  r95: { name: '悠悠', ground: 'mint', head: ['monkey', 'peach', 'gold'], request: '倒过来也好看的，有没有？' },
  r96: {
    name: '洗洗',
    ground: 'gold',
    head: ['raccoon', 'lilac', 'mint'],
    request: '我洗过手了，洗了八遍，可以摸摸看吗？',
  },
  r97: {
    name: '八宝',
    ground: 'sky',
    head: ['octopus', 'rose', 'gold'],
    request: '八只手都说要自己挑，你来劝劝它们吧。',
  },
  r98: { name: '慢慢', ground: 'gold', head: ['turtle', 'mint', 'peach'], request: '我上个月就出门了，总算赶上啦。' },
  r99: {
    name: '滴答',
    ground: 'peach',
    head: ['robot', 'sky', 'rose'],
    request: '滴答。正在搜索“漂亮”。结果：请你帮忙。',
  },
  r100: {
    name: '飘飘',
    ground: 'lilac',
    head: ['ghost', 'lilac', 'pink'],
    request: '别怕，我比你还怕。我只是想变好看。',
  },
  r101: { name: '小太阳', ground: 'sky', head: ['sun', 'gold', 'peach'], request: '我一会儿就得上班，请给我亮亮的！' },
  r102: { name: '长长', ground: 'peach', head: ['elephant', 'sky', 'pink'], request: '我走路轻轻的，保证不碰倒架子！' },
  r103: { name: '噗噗', ground: 'gold', head: ['whale', 'sky', 'gold'], request: '要不怕水的。我一笑就会喷水，噗！' },
  r104: { name: '嗡嗡', ground: 'sky', head: ['bee', 'gold', 'rose'], request: '店里有花香！是你，还是那边的架子？' },
  r105: {
    name: '松松',
    ground: 'mint',
    head: ['squirrel', 'peach', 'gold'],
    request: '帮我记住我买了什么，我怕又忘了。',
  },
  r106: {
    name: '钟爷爷',
    ground: 'lilac',
    head: ['grandpa', 'pearl', 'sky'],
    request: '老伴让我打扮打扮，我听她的，也听你的。',
  },
  r107: {
    name: '小石头',
    ground: 'mint',
    head: ['boy', 'peach', 'sky'],
    request: '是帮妹妹买的！……好吧，我也想试一下。',
  },
  r108: {
    name: '彩虹',
    ground: 'pink',
    head: ['unicorn', 'lilac', 'pink'],
    request: '颜色我自己带了七种，再给我一点闪光！',
  },
  r109: { name: '铃铃', ground: 'gold', head: ['deer', 'peach', 'rose'], request: '我的角上还空着呢，能挂点什么吗？' },
  r110: { name: '啾啾', ground: 'peach', head: ['bird', 'sky', 'gold'], request: '轻一点的！重了我就只能走路回家。' },
  r111: { name: '马美美', ground: 'sky', head: ['hippo', 'sky', 'rose'], request: '我们马都爱美。……河马怎么不算马？' },
  r112: { name: '拍拍', ground: 'mint', head: ['seal', 'lilac', 'rose'], request: '我要是鼓掌了，不是要买，是高兴！' },
  r113: {
    name: '鼓鼓',
    ground: 'peach',
    head: ['pufferfish', 'gold', 'peach'],
    request: '慢慢来，我不急。……我没鼓！我本来就圆！',
  },
  r114: { name: '夹夹', ground: 'gold', head: ['crab', 'rose', 'gold'], request: '帮我打扮吧！我的手只会剪东西。' },
  r115: { name: '小屋', ground: 'pink', head: ['snail', 'peach', 'pink'], request: '我在家呢，你在门口给我打扮就行。' },
  r116: {
    name: '一朵',
    ground: 'lilac',
    head: ['cloud', 'lilac', 'pink'],
    request: '快一点哦，风一吹，我又不是这个样子了。',
  },
  r117: {
    name: '单单',
    ground: 'rose',
    head: ['flamingo', 'pink', 'gold'],
    request: '我站着等就行。换脚的时候请别看。',
  },
  r118: { name: '牵牵', ground: 'sky', head: ['otter', 'peach', 'sky'], request: '请牵着我的手挑，不然我会漂走。' },
  r119: { name: '塔塔', ground: 'gold', request: '要亮一点！……也别太亮，船会开进来的。' },
  r120: { name: '水花', ground: 'mint', request: '我擦过脚了！……好吧，擦了一只。' },
  r121: { name: '波波', ground: 'peach', request: '我在家对着枕头练过了，现在来真的！' },
  r122: { name: '小瓶', ground: 'lilac', request: '漂亮了告诉我一声，写信也行，我不急。' },
  r123: {
    name: '钟奶奶',
    ground: 'rose',
    head: ['grandma', 'pearl', 'rose'],
    request: '老头子在门口等。让他等，我慢慢挑。',
  },
  r124: {
    name: '咕嘟',
    ground: 'mint',
    head: ['teapot', 'pink', 'gold'],
    request: '谁来过你店里？说说嘛，我不告诉别人！',
  },
  r125: {
    name: '不扎',
    ground: 'peach',
    head: ['cactus', 'mint', 'pink'],
    request: '我叫不扎。妈妈起名字时，很有信心。',
  },
  r126: { name: '早早', ground: 'sky', head: ['rooster', 'gold', 'rose'], request: '快一点，我要回去睡……去上班！' },
  r127: {
    name: '呜呜',
    ground: 'lilac',
    head: ['crocodile', 'mint', 'lilac'],
    request: '你对我真好……呜……我没哭，真的！',
  },
  r128: {
    name: '七点',
    ground: 'gold',
    head: ['ladybird', 'rose', 'sky'],
    request: '我叫七点。现在八点了，我还是七点。',
  },
  r129: {
    name: '元宝',
    ground: 'pink',
    head: ['dumpling', 'lilac', 'rose'],
    request: '刚出锅，有点烫，请先吹一吹我。',
  },
  r130: { name: '卷卷', ground: 'mint', head: ['alpaca', 'peach', 'sky'], request: '漂亮吗？我看不见，刘海太长了。' },
  r131: { name: '小丢', ground: 'sky', request: '我带钱包了……钱包呢？哦，在手里。' },
  r147: { name: '阿修', ground: 'gold', request: '坏了的别扔！我能把一个修成两个。' },
  r148: { name: '汤汤', ground: 'peach', request: '闻到面汤味了吗？那是我的香水。' },
  r149: { name: '老大', ground: 'rose', request: '弟弟还不会挑，我先挑给他看。' },
  r135: { name: '急急', ground: 'mint', head: ['sloth', 'peach', 'mint'], request: '我很急。你看，我都眨眼睛了。' },
  r136: { name: '夜宵', ground: 'lilac', head: ['bat', 'lilac', 'gold'], request: '早上好！……哦，你们管这叫晚上。' },
  r137: { name: '迟迟', ground: 'peach', head: ['dinosaur', 'mint', 'peach'], request: '我是不是来晚了？晚了一亿年？' },
  r138: {
    name: '孔帅帅',
    ground: 'gold',
    head: ['peacock', 'sky', 'gold'],
    request: '随便挑，我怎么都好看。……挑慢点！',
  },
  r139: { name: '小伞', ground: 'sky', head: ['mushroom', 'rose', 'pearl'], request: '我刚学会说“你好”。你好！你好！' },
  r140: {
    name: '站站',
    ground: 'mint',
    head: ['scarecrow', 'peach', 'sky'],
    request: '帮我拿一下好吗？我的手放不下来。',
  },
  r141: { name: '出口', ground: 'pink', head: ['alien', 'mint', 'gold'], request: '你好，我要一杯漂亮，不要冰。' },
  r142: { name: '北北', ground: 'rose', head: ['polarBear', 'sky', 'rose'], request: '我在这儿！对，就是白墙前面！' },
  r143: { name: '悄悄', ground: 'lilac', request: '嘘……请小声一点，把我变漂亮。' },
  r144: { name: '望望', ground: 'sky', request: '要从很远也看得见，比如从月亮上。' },
  r145: { name: '棋棋', ground: 'rose', request: '让我想想……让我再想想……该你了。' },
  r146: { name: '齐齐', ground: 'peach', request: '我什么都带了，就是忘了打扮！' },
};
