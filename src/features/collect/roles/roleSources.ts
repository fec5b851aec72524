/** The games that give chips of characters, and what the page of a character says about hers. */
import type { JumpContext } from '../../../contracts/jumps';
import { CHARACTERS } from '../../../data/constants/CHARACTERS';
import { ROLEIDX_NAME_MAP as ROLE } from '../../../data/constants/collectIds';
import { JUMP_PANEL, type JumpId } from '../../../tables/codes';
import { type ChipSource, FOR_AD_OR_DIAMONDS } from '../ChipSourcePanel';

interface Game {
  readonly title: string;
  readonly descOf: (name: string) => string;
  readonly note?: string;
  /** Whether the game counts as one of today's lessons. */
  readonly isLesson?: boolean;
}
const game = (title: string, descOf: Game['descOf'], more: Partial<Game> = {}): Game => ({
  title: `前往${title}`,
  descOf,
  ...more,
});
/** Characters only trust the player after an ad or for diamonds. */
const trust = (title: string) => game(title, (name) => `在${title}中获得${name}信任！`, { note: FOR_AD_OR_DIAMONDS });

/** The games by their jumps. `CHARACTERS` says who is won in which. */
const GAMES = {
  CP_TEST: game('最佳拍档', (name) => `完成最佳拍档祈福，即可获得${name}碎片！`),
  COURSE_MUSIC: game('歌唱课', (name) => `完成歌唱课，即可获得${name}碎片！`, { isLesson: true }),
  MAKE_BABY: game('魔法玩偶', (name) => `制作魔法玩偶，即可获得${name}碎片！`),
  MAKE_CLOTHES: game('仙子制衣', (name) => `在仙子制衣中给顾客设计衣服，即可获得${name}碎片！`),
  ROLE_TEST_PREVIEW_FATE: game('缘分祈福', (name) => `在缘分祈福中祈福出任意结果，即可获得${name}碎片！`),
  ROLE_TEST_PREVIEW_CONSTELLATION: game('星座祈福', (name) => `在星座祈福中祈福出任意结果，即可获得${name}碎片！`),
  DANCE_DRAW_INSIDE: game('神秘舞会', (name) => `在神秘舞会中跳出任意舞蹈，即可获得${name}碎片！`),
  CLASS_ROOM: game('拼图课', (name) => `在拼图课上完成作业或批改作业，都可以获得${name}碎片！`, { isLesson: true }),
  SHOE: game('水晶鞋', (name) => `找到公主遗失的水晶鞋，即可获得${name}碎片！`),
  ANSWERING_GAME: game('真爱粉考验', (name) => `完成真爱粉考验，即可获得${name}碎片！`),
  CLASS_QUEEN: game('女王阴谋', (name) => `寻找神秘人线索破解女王阴谋，即可获得${name}碎片！`),
  DOU_FU_GAME: game('跳糕糕', (name) => `通关跳糕糕关卡，即可获得${name}碎片！`),
  FASHION_SHOW: game('最美女神', (name) => `完成最美女神即可获得${name}碎片！`),
  FASHION_SKATING: game('滑冰', (name) => `完成速滑可获得${name}碎片！`),
  CHAN_GONG_ZHU_CONTRACT: game('逃离蝉公主', (name) => `完成逃离蝉公主即可获得${name}碎片！`),
  MENG_JING_KE_CEN_CONTRACT: game('与我共舞', (name) => `完成与我共舞即可获得${name}碎片！`),
  DANCE_WITH_ME: game('与我共舞', (name) => `完成与我共舞即可获得${name}碎片！`),
  DOLL_CLOTHES_CHOOSE: trust('定制娃娃'),
  SUMMER_PARKOUR: trust('仙子暑假'),
  ZHENZHEN_LIFE: trust('蓁蓁人生'),
  FASHION_SHOW3: trust('舞会公主'),
  FASHION_SHOW4: trust('你搭我猜'),
} satisfies Partial<Record<keyof typeof JUMP_PANEL, Game>>;
export type ChipGame = keyof typeof GAMES;

/** What the game must know to start with the character's own puzzle or shoe. */
const CONTEXTS: Readonly<Record<number, JumpContext<typeof JUMP_PANEL.CLASS_ROOM | typeof JUMP_PANEL.SHOE>>> = {
  [ROLE.QX]: { bOpenPuzzle: true },
  [ROLE.QYWJ]: { bWanJun: true },
  [ROLE.SNQQ]: { bShaoNvQiongQu: true },
};

interface Source extends ChipSource, Pick<Game, 'isLesson'> {
  readonly jump: JumpId;
  readonly context: JumpContext<JumpId> | undefined;
}
/** Where the chips of each character are won. Characters who are missing here have their own screens for that. */
export const ROLEIDX_DICT: Readonly<Record<number, Source>> = Object.fromEntries(
  Object.entries(CHARACTERS).flatMap(([idx, { name, wonIn }]) => {
    if (!wonIn) return [];
    const { descOf, ...page }: Game = GAMES[wonIn];
    return [[idx, { ...page, desc: descOf(name), jump: JUMP_PANEL[wonIn], context: CONTEXTS[Number(idx)] }]];
  }),
);
