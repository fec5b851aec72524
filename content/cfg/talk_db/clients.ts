/** Chats before some clients' levels, by the client. */
import type { TableContent } from '../../../src/tables/registry';
import { type Talk, talkRow } from '../../levels/talks';

const chats: Readonly<Record<string, Talk>> = {
  r1: [
    'talk_girl_hello',
    '你好呀，我是小莓！明天我过生日！',
    '生日快乐！你想打扮成什么样？',
    '又可爱又有活力！帮了我，天鹅芭蕾舞裙就送给你！',
    '哇，交给我吧！你会是最甜的那颗草莓！',
  ],
  r2: [
    'talk_girl_hello',
    '你好呀！我的面包店明天开张啦！',
    '恭喜恭喜！你想要什么样的打扮？',
    '清新一点，像早上的青草；有活力一点，像我的耳朵！',
    '耳朵会跳舞？那要很多很多活力！',
  ],
  r5: [
    'talk_girl_ask',
    '你吃过云吗？',
    '没有……云是什么味道？',
    '甜甜的，像棉花糖！可是它只托得住梦幻的人。',
    '那我就打扮得又梦幻又可爱，带我一起去吧！',
  ],
  r6: [
    'talk_lady_hello',
    '亲爱的，今晚的冰湖舞会，我不想再穿黑白两色了。',
    '您先生穿什么呢？',
    '黑白两色。他说那叫经典。',
    '好，那您来当最优雅、最帅气的那一个！',
  ],
  r9: [
    'talk_girl_sigh',
    '本喵要上杂志封面了。',
    '哇！你紧张吗？',
    '不紧张。只是把沙发抓了一遍，又抓了一遍。',
    '深呼吸！我来配一身清新又甜美的，沙发就安全了。',
  ],
  r10: [
    'talk_girl_ask',
    '嘘——告诉你一个秘密：今天是月亮的生日。',
    '它几岁啦？',
    '它不肯说。我们打扮得梦幻又古典，去逗它笑！',
    '好！我还要带一块弯弯的蛋糕。',
  ],
  r13: [
    'talk_girl_ask',
    '人类喝下午茶的时候，要先学会走路吗？',
    '你不会走路吗？',
    '我……我会游过去。裙子要长一点，梦幻一点，好吗？',
    '放心！再加一点清新，大家只会看见海风。',
  ],
  r17: [
    'talk_gentleman_ask',
    '大事不好，桌上的奶油蛋糕不见了！',
    '有线索吗？',
    '有。一根橘色的毛，很漂亮，很面熟。',
    '……我先换一身帅气的侦探装，我们慢慢查。',
  ],
  r19: [
    'talk_gentleman_hello',
    '我要去幼儿园讲故事，可是我的牙有一点点尖。',
    '笑一个给我看看？',
    '嗷呜——对不起，那是我的笑声。',
    '哈哈，好可爱！再优雅一点，他们一定会喜欢你。',
  ],
  r20: [
    'talk_lady_hello',
    '小造型师，我听说了你的很多故事。',
    '女王陛下！您听说了什么？',
    '听说企鹅在跳新舞步，月亮笑弯了腰，小狗不肯摘下蝴蝶结。',
    '这次，我要为您配一套最甜美、最古典的盛装！',
  ],
};

export default Object.fromEntries(
  Object.entries(chats).map(([client, talk]) => [client, talkRow(client, client, talk)]),
) satisfies TableContent<'talk_db'>;
