/**
 * The children of the detective games. Each has a hobby: three things of it are in her picture as clues, and the fourth
 * is what she has lost. No two share a hobby, so that each thing leads to only one child.
 */
import { boy, girl } from '../audio/voice/lines';
import type { Line } from '../audio/voice/speak';
import type { ToneName } from '../kit/theme/color';
import type { Mood } from '../people/moods';
import type { Recipe } from '../people/person';

/**
 * One child of the games. Her place in `suspects` is her identity: `idOf` derives her number from
 * it, and `figurePath`, `voiceOf` and `culprits` depend on it. Inserting or moving an entry
 * renumbers those after it, so their pictures, recordings and the culprits have to follow. A child
 * added at the end leaves the others as they are.
 */
export interface Suspect {
  /**
   * Not a mark of the child: lilac, sky, peach, mint and gold serve two children each.
   */
  readonly ground: ToneName;
  readonly mood: Mood;
  /**
   * Its `kind` has to agree with the voice in `says`, made with `boy` or `girl`; no type links the
   * two. `skin` and `wears` may be left out.
   */
  readonly recipe: Recipe;
  /** Names of the icon set. */
  readonly clues: readonly [string, string, string];
  /**
   * A plain string, so a misspelt name still compiles. It must not be among the clues of any
   * child, or the lost thing would already be in a picture.
   */
  readonly belonging: string;
  /** What she says about herself, without naming the lost thing. */
  readonly hint: string;
  /**
   * An English counterpart of the Chinese `hint`, not a literal translation. It too must leave out
   * the lost thing: the girl without her crayon speaks of rainbows, which are among her clues.
   */
  readonly says: Line;
}

// biome-ignore format: one child a paragraph
export const suspects: readonly Suspect[] = [
  { ground: 'lilac', mood: 'glad', recipe: { kind: 'girl', hair: ['bob', 'ginger'], eyes: ['round', 'green'], outfit: ['dungarees', 'sky', 'gold'], wears: ['beret'] },
    clues: ['artist-palette', 'paintbrush', 'rainbow'], belonging: 'crayon',
    hint: '我的手上常常有颜料，因为我最爱画彩虹！', says: girl('say', 'I love to paint rainbows!') },
  { ground: 'sky', mood: 'content', recipe: { kind: 'boy', hair: ['neat', 'midnight'], eyes: ['calm', 'blue'], outfit: ['blazer', 'plum', 'gold'] },
    clues: ['violin', 'trumpet', 'saxophone'], belonging: 'microphone',
    hint: '哆来咪！我走到哪里，哪里就有音乐。', says: boy('cheer', 'Music goes wherever I go!') },
  { ground: 'peach', mood: 'glad', recipe: { kind: 'girl', skin: 'rosy', hair: ['buns', 'chestnut'], eyes: ['round', 'amber'], outfit: ['pinafore', 'pink', 'cream'], wears: ['chefHat'] },
    clues: ['cupcake', 'cookie', 'croissant'], belonging: 'shortcake',
    hint: '我的围裙上有面粉，身上有奶油的香味。', says: girl('say', 'I always smell of fresh cream.') },
  { ground: 'mint', mood: 'calm', recipe: { kind: 'girl', hair: ['braids', 'blonde'], eyes: ['gentle', 'green'], outfit: ['petals', 'mint', 'rose'], wears: ['wreath'] },
    clues: ['tulip', 'sunflower', 'potted-plant'], belonging: 'seedling',
    hint: '每天早上，我先给花儿们浇水。', says: girl('comfort', 'Every morning I water my flowers.') },
  { ground: 'gold', mood: 'calm', recipe: { kind: 'girl', hair: ['long', 'cocoa'], eyes: ['gentle', 'brown'], outfit: ['sailor', 'navy', 'red'], wears: ['glasses'] },
    clues: ['books', 'open-book', 'bookmark'], belonging: 'notebook-with-decorative-cover',
    hint: '嘘，小声一点，我正读到最精彩的故事。', says: girl('hush', 'Hush, I am reading a story.') },
  { ground: 'lilac', mood: 'dazzled', recipe: { kind: 'girl', hair: ['wavy', 'blue'], eyes: ['round', 'violet'], outfit: ['starlight', 'navy', 'gold'], wears: ['starClip'] },
    clues: ['telescope', 'ringed-planet', 'crescent-moon'], belonging: 'rocket',
    hint: '天一黑，我就趴在窗边数星星。', says: girl('wonder', 'At night I count the stars.') },
  { ground: 'mint', mood: 'laughing', recipe: { kind: 'boy', skin: 'golden', hair: ['tousled', 'cocoa'], eyes: ['bright', 'brown'], outfit: ['dungarees', 'red', 'cream'] },
    clues: ['soccer-ball', 'running-shoe', 'sports-medal'], belonging: 'trophy',
    hint: '预备，跑！操场上没有人追得上我。', says: boy('cheer', 'Ready, go! Nobody runs as fast as I!') },
  { ground: 'pink', mood: 'winking', recipe: { kind: 'girl', hair: ['ringlets', 'pink'], eyes: ['round', 'rose'], outfit: ['gown', 'rose', 'gold'], wears: ['crown', 'pearls'] },
    clues: ['crown', 'ring', 'gem-stone'], belonging: 'high-heeled-shoe',
    hint: '我住在城堡里，今晚要去参加舞会。', says: girl('invite', 'Tonight I dance in my castle.') },
  { ground: 'gold', mood: 'glad', recipe: { kind: 'girl', hair: ['twintails', 'silver'], eyes: ['almond', 'teal'], outfit: ['coat', 'peach', 'pink'], wears: ['catEars'] },
    clues: ['cat-face', 'paw-prints', 'fish'], belonging: 'yarn',
    hint: '喵！我家的小毛球最喜欢跟着我。', says: girl('giggle', 'Meow! My little one follows me.') },
  { ground: 'sky', mood: 'glad', recipe: { kind: 'girl', skin: 'rosy', hair: ['ponytail', 'lilac'], eyes: ['round', 'blue'], outfit: ['coat', 'sky', 'pearl'], wears: ['earrings'] },
    clues: ['snowflake', 'ice-skate', 'sled'], belonging: 'scarf',
    hint: '我盼着冬天！我们一起堆雪人好吗？', says: girl('ask', 'Shall we build a snowman?') },
  { ground: 'peach', mood: 'winking', recipe: { kind: 'boy', skin: 'brown', hair: ['tousled', 'blonde'], eyes: ['bright', 'teal'], outfit: ['dungarees', 'navy', 'sky'] },
    clues: ['anchor', 'sailboat', 'spiral-shell'], belonging: 'ring-buoy',
    hint: '扬帆起航！我听见海浪在叫我。', says: boy('cheer', 'Set the sails! I hear the waves!') },
  { ground: 'rose', mood: 'winking', recipe: { kind: 'girl', hair: ['long', 'midnight'], eyes: ['almond', 'violet'], outfit: ['starlight', 'plum', 'gold'], wears: ['witchHat'] },
    clues: ['crystal-ball', 'magic-wand', 'test-tube'], belonging: 'broom',
    hint: '咕噜咕噜，变！我的咒语又学会了一句。', says: girl('hush', 'Abracadabra! I know a new spell.') },
];

/** Who took the key, case by case: places in the list. */
export const culprits = [0, 2, 4, 5, 8, 11];

/** Ids count from 1. */
export const idOf = (suspect: Suspect) => suspects.indexOf(suspect) + 1;
/**
 * Uses the number without padding, so the first child has `res/ui/suspects/1.png`. `idOf` compares
 * by object identity: for a copy with the same fields `indexOf` gives -1, and the path ends in
 * `0.png` without an error.
 */
export const figurePath = (suspect: Suspect) => `res/ui/suspects/${idOf(suspect)}.png`;
/**
 * Takes the name unchanged, hyphens included, so it has to match the file name exactly.
 */
export const thingPath = (name: string) => `res/ui/clues/${name}.png`;
/**
 * Pads the number to two digits, unlike `figurePath`: the first child gets `yy-xs-01`, the twelfth
 * `yy-xs-12`. Culprits count from 0, so culprit 11 is that twelfth child.
 */
export const voiceOf = (suspect: Suspect) => `yy-xs-${String(idOf(suspect)).padStart(2, '0')}`;
