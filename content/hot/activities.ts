/** The games behind the hub's button of activities: those without their own button. */
import { JUMP_PANEL } from '../../src/tables/codes';
import type { HotActivityRow } from '../../src/tables/events';
import { toyTheatre } from '../art/scenes/toyTheatre';
import { photo } from '../art/services/pieces';
import { lesson } from '../houses/places';
import { bust, sign } from '../promotions/cast';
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
];

export const bannerPath = (id: number | string) => `res/ui/pnl_hot/banner${id}.png`;
/** Separate files, because the hub loads only one of them. */
export const iconPath = (id: number) => `res/ui/icon/activity${id}.png`;
