/** The games behind the hub's button of activities: those without their own button. */
import { JUMP_PANEL } from '../../src/tables/codes';
import type { HotActivityRow } from '../../src/tables/events';
import { own } from '../art/items/own';
import { boutique } from '../art/scenes/boutique';
import { duelSky } from '../art/scenes/ladder';
import { contestStage } from '../art/scenes/magicMirror';
import { nailSalon } from '../art/scenes/nailSalon';
import { toyTheatre } from '../art/scenes/toyTheatre';
import { photo } from '../art/services/pieces';
import { candyHills, lesson } from '../houses/places';
import { bust, model, role, sign } from '../promotions/cast';
import { outdoors, type Poster, scene } from '../promotions/poster';
import { posters } from '../promotions/posters';

interface Activity extends Pick<HotActivityRow, 'jumpContext' | 'bHot' | 'v2Func'> {
  readonly id: number;
  readonly jump: HotActivityRow['jumpId'];
  readonly poster: Poster;
  /** Shown on the hub's button while this is the newest one; from the icon set. */
  readonly icon: string;
  /** What replaces it when `v2Func` returns true. */
  readonly later?: { readonly jump: HotActivityRow['jumpId']; readonly poster: Poster };
}

const toy = (name: string, x: number) => () => photo(`content/taken/res/ui/pnl_story/${name}.png`, x, 210, 230, 300);

export const toyStory: Poster = {
  title: '三个小伙伴',
  tone: 'gold',
  place: scene(toyTheatre, 0.66, 330),
  cast: [toy('dizzy1', 30), toy('dizzy2', 240)],
  heads: 190,
};
const lifeStory: Poster = {
  title: '蓁蓁人生',
  tone: 'mint',
  place: outdoors(lesson('meadow', ''), 420),
  cast: [
    bust(35, [250, 640, 590]),
    sign('graduation-cap', [92, 250, 104], -12),
    sign('artist-palette', [414, 290, 100], 12),
  ],
};

const cakes: Poster = {
  title: '跳糕糕',
  tone: 'peach',
  place: outdoors(candyHills, 420),
  cast: [bust(15, [250, 640, 590]), sign('shortcake', [84, 220, 110], -12), sign('cupcake', [420, 220, 104], 12)],
};
const duels: Poster = {
  title: '搭配大赛',
  tone: 'sky',
  place: scene(duelSky),
  cast: [model(83, [144, 560, 470], -5), model(51, [356, 560, -470], 5), sign('trophy', [250, 130, 110])],
};
const mirror: Poster = {
  title: '造型大赛',
  tone: 'lilac',
  place: scene(contestStage, 0.66, 130),
  cast: [bust(9, [250, 640, 590]), sign('thumbs-up', [86, 230, 100], -12), sign('mirror', [420, 230, 110], 10)],
};
const catShop: Poster = {
  title: '猫咪小店',
  tone: 'gold',
  place: scene(boutique),
  cast: [sign(own('cat', 'gold', 'rose'), [250, 232, 220]), sign('paw-prints', [410, 130, 84], 14)],
};
const eggWall: Poster = {
  title: '彩蛋墙',
  tone: 'mint',
  place: outdoors(lesson('meadow', ''), 420),
  cast: [role(14, [250, 560, 470]), sign('egg', [92, 220, 104], -14), sign('sparkles', [414, 200, 96])],
};
const nails: Poster = {
  title: '互动美甲',
  tone: 'rose',
  place: scene(nailSalon),
  cast: [bust(5, [250, 640, 590]), sign('nail-polish', [90, 230, 104], -12), sign('ring', [416, 230, 96], 12)],
};

/** The newest has the highest number. */
export const activities: readonly Activity[] = [
  { id: 78, jump: JUMP_PANEL.FIND_TRUE_LOVE, poster: toyStory, icon: 'teddy-bear' },
  { id: 77, jump: JUMP_PANEL.ZHENZHEN_LIFE, poster: lifeStory, icon: 'seedling', bHot: 1 },
  {
    id: 76,
    jump: JUMP_PANEL.DOLL_CLOTHES_CHOOSE,
    poster: { ...posters.PanelActiveXinZhuoYun, title: '定制娃娃' },
    icon: 'dress',
    bHot: 1,
  },
  { id: 75, jump: JUMP_PANEL.DRESS_UP_ROOM, poster: posters.PanelActiveDressUpRoom, icon: 'couch-and-lamp', bHot: 1 },
  {
    id: 74,
    jump: JUMP_PANEL.TMKC,
    poster: { ...posters.PanelActiveSelectPartGame, title: '两周年庆' },
    icon: 'birthday-cake',
    v2Func: 'isSecondAnniversaryWon',
    later: { jump: JUMP_PANEL.MAKE_CLOTHES, poster: posters.PanelActivelMakingClothes },
  },
  { id: 73, jump: JUMP_PANEL.CANDY_BOX, poster: posters.PanelActiveCandyBox, icon: 'candy' },
  { id: 72, jump: JUMP_PANEL.TIAO_WEN_DIE, poster: posters.PanelActivePetTWD, icon: 'butterfly' },
  { id: 71, jump: JUMP_PANEL.MANICURE_SHOP, poster: posters.PanelActiveManicureShop, icon: 'nail-polish' },
  { id: 70, jump: JUMP_PANEL.MAKE_BABY, poster: posters.PanelActiveMakeBaby, icon: 'baby-bottle', bHot: 1 },
  { id: 69, jump: JUMP_PANEL.CP_TEST, poster: posters.PanelActiveCp, icon: 'two-hearts' },
  {
    id: 68,
    jump: JUMP_PANEL.ROLE_TEST_PREVIEW,
    jumpContext: { bDream: true },
    poster: posters.PanelActiveDreamTest,
    icon: 'crystal-ball',
  },
  { id: 67, jump: JUMP_PANEL.ROLE_HOUSE_STAGE3, poster: posters.PanelActiveRoleHouseStageClass, icon: 'light-bulb' },
  { id: 66, jump: JUMP_PANEL.ROLE_HOUSE_STAGE2, poster: posters.PanelActiveRoleHouseStageMain2, icon: 'banana' },
  { id: 65, jump: JUMP_PANEL.ROLE_HOUSE_STAGE, poster: posters.PanelActiveRoleHouseStageMain, icon: 'old-key' },
  // Quests, or the page of what can be won there, also lead to these. For who has everything, this is the only way.
  {
    id: 64,
    jump: JUMP_PANEL.ANSWERING_GAME,
    poster: { ...posters.PanelActiveAnsweringGame, title: '真爱粉考验', heads: 130 },
    icon: 'magnifying-glass-tilted-left',
  },
  { id: 63, jump: JUMP_PANEL.DOU_FU_GAME, poster: cakes, icon: 'shortcake' },
  {
    id: 62,
    jump: JUMP_PANEL.CLASS_QUEEN,
    poster: { ...posters.PanelActiveClassNew3, title: '女王的阴谋' },
    icon: 'crown',
  },
  { id: 61, jump: JUMP_PANEL.DANCE_DRAW, poster: posters.PanelActiveDance, icon: 'magic-wand' },
  { id: 60, jump: JUMP_PANEL.PVP, poster: duels, icon: 'trophy' },
  { id: 59, jump: JUMP_PANEL.SZZ, poster: mirror, icon: 'mirror' },
  { id: 58, jump: JUMP_PANEL.SHOP_LVUP, poster: catShop, icon: 'cat' },
  { id: 57, jump: JUMP_PANEL.COLOR_EGG_PREVIEW, poster: eggWall, icon: 'egg' },
  { id: 56, jump: JUMP_PANEL.MANICURE_PREVIEW, poster: nails, icon: 'ring' },
  {
    id: 55,
    jump: JUMP_PANEL.ENTRUST,
    jumpContext: { bOpenTongMou: true },
    poster: { ...posters.PanelActiveSelectPartGame, title: '桐眸试炼' },
    icon: 'kimono',
  },
];

export const bannerPath = (id: number | string) => `res/ui/pnl_hot/banner${id}.png`;
/** Separate files, because the hub loads only one of them. */
export const iconPath = (id: number) => `res/ui/icon/activity${id}.png`;
