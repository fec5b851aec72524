/**
 * What the clients of the guessing game may wish for: four things for each step. `signs` are the words by which a child
 * can tell a thing from the other three, and `emoji` is a picture beside them that tells the same to who cannot read.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { idOf } from '../models/wardrobe/wear';

export interface Candidate {
  readonly partId: string;
  readonly emoji: string;
  readonly signs: readonly string[];
}
const { sticker, hair, headdress, dress, wings } = PART_TYPE;
const candidate = (type: number, set: number, emoji: string, ...signs: readonly string[]): Candidate => ({
  partId: idOf(type, set),
  emoji,
  signs,
});

export const steps = {
  face: {
    cat: candidate(sticker, 83, 'cat-face', '胡须', '喵', '猫'),
    hearts: candidate(sticker, 1, 'love-letter', '爱心', '喜欢你', '♥'),
    stars: candidate(sticker, 3, 'glowing-star', '星星', '许愿', '闪闪'),
    flowers: candidate(sticker, 46, 'honeybee', '花瓣', '春天', '蜜蜂'),
  },
  hair: {
    blue: candidate(hair, 17, 'spouting-whale', '大海', '蓝'),
    pinkTails: candidate(hair, 20, 'flamingo', '马尾', '棉花糖'),
    blackBuns: candidate(hair, 44, 'panda', '丸子', '黑', '圆圆'),
    blondeCurls: candidate(hair, 35, 'sun', '金', '卷', '阳光'),
  },
  head: {
    ears: candidate(headdress, 83, 'rabbit-face', '耳朵', '动物'),
    crown: candidate(headdress, 45, 'castle', '王冠', '女王', '宝石'),
    sunhat: candidate(headdress, 3, 'beach-with-umbrella', '太阳', '晒', '沙滩'),
    wreath: candidate(headdress, 11, 'bouquet', '花环', '花园', '编'),
  },
  dress: {
    mermaid: candidate(dress, 17, 'tropical-fish', '鱼', '尾巴', '海底'),
    qipao: candidate(dress, 44, 'red-envelope', '红包', '过年', '旗袍'),
    tutu: candidate(dress, 15, 'ballet-shoes', '芭蕾', '天鹅', '跳舞'),
    coat: candidate(dress, 81, 'snowman', '雪', '冬天', '暖'),
  },
  back: {
    angel: candidate(wings, 15, 'dove', '羽毛', '天使', '白云'),
    imp: candidate(wings, 42, 'bat', '蝙蝠', '万圣节', '捣蛋'),
    butterfly: candidate(wings, 50, 'bug', '蝴蝶', '毛毛虫', '花蜜'),
    bow: candidate(wings, 9, 'wrapped-gift', '礼物', '丝带'),
  },
} as const satisfies Readonly<Record<string, Readonly<Record<string, Candidate>>>>;
export type Step = keyof typeof steps;

export const hintPicture = ({ emoji }: Candidate) => `res/ui/guessing/${emoji}.png`;
