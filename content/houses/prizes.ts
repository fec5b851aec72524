/**
 * The things that quests and prizes bring into the houses. Items, merging recipes and the houses' puzzles follow from
 * this list; a house's source places its nodes.
 */
import type { HouseMapEvent } from '../../src/tables/codes';
import type { ContractIdx, HouseScene } from '../../src/tables/types';
import type { PlaythingName } from './playthings/all';
import type { ThemeName } from './themes';

/** Two materials become the thing. */
type Merging = readonly [MaterialName, MaterialName];
/** With a puzzle that the house offers, as a gift for two special quests, or from the merging machine. */
type Way = 'puzzle' | 'quests' | Merging;
/**
 * Node names and the plaything at each. The order of the keys matters: prizesAt pairs brought and
 * replaced nodes by position, so bc_01 takes the place of dashu and bc_01_01 that of lianzi. Where
 * there are fewer old nodes than new ones, the rest go to the first old one. Names must not look
 * like whole numbers, because JavaScript would move such keys to the front.
 */
type Nodes = Readonly<Record<string, PlaythingName>>;

/**
 * One thing to win, though it may consist of several nodes. With replaces, prizesAt derives the
 * place of the new nodes from the old ones; without it, a new node gets into the house only if the
 * places handed to prizesAt name it.
 */
export interface Prize {
  /** The event on the house's map, which is also the item's id. */
  readonly event: HouseMapEvent;
  /**
   * Names the prize as a whole: ttbSpe4 has one name for a table and two stools.
   */
  readonly name: string;
  /**
   * Every house has one puzzle prize for each floor, listed from 1 to 3. Stage ids are counted in
   * list order, so 201, 202 and 203 belong to floors 1, 2 and 3 of the first house.
   */
  readonly floor: 1 | 2 | 3;
  /**
   * A string or a pair, which callers tell apart with typeof. A pair of materials must be unique
   * in the whole list, whichever comes first.
   */
  readonly way: Way;
  /** What appears in the house, by node name. The item's picture shows the first of them. */
  readonly brings: Nodes;
  /** What disappears for it. */
  readonly replaces?: { readonly name: string; readonly nodes: Nodes };
}
/**
 * What one house has to offer. The house's id is not in here but is the key in the table below,
 * and is added to each prize when the list is flattened.
 */
interface Gifts {
  readonly name: string;
  readonly theme: ThemeName;
  /** The character who hands over the prizes of the house's puzzles. */
  readonly giver: ContractIdx;
  /**
   * The order of the puzzle prizes decides their stage ids. Moving the others among themselves
   * changes no id.
   */
  readonly prizes: readonly Prize[];
  /** Things that appear when the second floor opens, and can be unlocked with an ad. They replace the present. */
  readonly specials?: {
    /**
     * The node of the present itself. It is there from the start, while the things in brings are
     * marked as coming later.
     */
    readonly present: string;
    /**
     * Unlike the nodes of a prize, these carry a name of their own, which prizesAt passes on as
     * lockedByAd. They have no event; their picture is looked up by node name.
     */
    readonly brings: Readonly<Record<string, readonly [PlaythingName, name: string]>>;
  };
}

const prize = (event: HouseMapEvent, name: string, floor: 1 | 2 | 3, way: Way, brings: Nodes): Prize => ({
  event,
  name,
  floor,
  way,
  brings,
});
/**
 * Returns a copy of the prize with what it replaces; anything that the prize already replaced
 * would be overwritten. For the whale fountain, penquan is the old node: where a house places
 * penquan, prizesAt also puts ltw_fountain on the same spot, unless the house gives that one a
 * place itself.
 */
const instead = (of: string, nodes: Nodes, better: Prize): Prize => ({ ...better, replaces: { name: of, nodes } });

/** They lie in the houses; their numbers are the ids. */
export const materials = {
  shell: { id: '1', name: '彩虹贝壳', liesIn: 'House_WHP' },
  pearl: { id: '2', name: '圆珍珠', liesIn: 'House_WHP' },
  ribbon: { id: '3', name: '海蓝丝带', liesIn: 'House_WHP' },
  driftwood: { id: '4', name: '漂流木', liesIn: 'House_WHP' },
  starSand: { id: '5', name: '星星砂', liesIn: 'House_WHP' },
  petals: { id: '6', name: '莓果花瓣', liesIn: 'House_KC' },
  moonlight: { id: '7', name: '瓶装月光', liesIn: 'House_WGL' },
  cloudWool: { id: '8', name: '云朵棉', liesIn: 'House_SHC' },
};
/**
 * Follows from the keys and not from the ids, so a recipe says 'shell' and not '1', and a misspelt
 * material does not compile.
 */
export type MaterialName = keyof typeof materials;
/** The other ribbon is one to wear. */
export const playthingOf = (name: MaterialName): PlaythingName => (name === 'ribbon' ? 'seaRibbon' : name);

/**
 * The order of the houses is part of the data: a house inserted before others, or another puzzle
 * prize, shifts the stage ids of all later puzzles. Node names must be unique across houses,
 * because prizesAt keeps them in a single table where a later entry would overwrite an earlier
 * one. With satisfies, every house must be present, yet the exact shape of each entry is kept;
 * since some have no specials, readers test for that key first.
 */
export const gifts = {
  House_TGZ: {
    name: '凇珀宫',
    giver: 1,
    theme: 'candy',
    prizes: [
      instead(
        '莲花台',
        { lianhuatai: 'lotusPedestal' },
        prize('spgSpe5', '莲花宝座', 1, 'puzzle', { bc_02: 'lotusThrone' }),
      ),
      instead(
        '大树',
        { dashu: 'tree', lianzi: 'beadCurtain' },
        prize('spgSpe4', '糖果树', 2, 'puzzle', { bc_01: 'candyTree', bc_01_01: 'fairyLights' }),
      ),
      prize('spgSpe3', '星星围巾', 3, 'puzzle', { scarf: 'starScarf' }),
      prize('spgSpe6', '棉花糖机', 1, 'quests', { bc_03: 'cottonCandy' }),
      prize('spgSpe7', '泡泡机', 2, 'quests', { bc_04: 'bubbleMachine' }),
      prize('spgSpe8', '热气球', 3, 'quests', { bc_05: 'hotAirBalloon' }),
      prize('spgSpe1', '玩具针筒', 1, ['driftwood', 'cloudWool'], { syringe: 'syringe' }),
      prize('spgSpe2', '彩虹颜料', 2, ['driftwood', 'petals'], { paint: 'rainbowPaint' }),
    ],
    specials: {
      present: 'tgz_present',
      brings: { tgz_piano: ['piano', '糖果钢琴'], tgz_bath: ['bath', '泡泡浴缸'], tgz_bear: ['teddy', '抱抱熊'] },
    },
  },
  House_LTW: {
    name: '芦汀湾',
    giver: 3,
    theme: 'sun',
    prizes: [
      instead(
        '喷泉',
        { penquan: 'fountain' },
        prize('ltwSpe2', '小鲸鱼喷泉', 1, 'puzzle', { ltw_fountain: 'whaleFountain' }),
      ),
      instead('秋千', { qiuqian: 'swing' }, prize('ltwSpe4', '花篮秋千', 2, 'puzzle', { bc_06: 'basketSwing' })),
      prize('ltwSpe3', '向日葵头花', 3, 'puzzle', { head_flower: 'sunflowerClip' }),
      prize('ltwSpe5', '冰淇淋车', 1, 'quests', { bc_07: 'iceCart' }),
      prize('ltwSpe6', '小帆船', 2, 'quests', { bc_08: 'sailBoat' }),
      prize('ltwSpe7', '彩色风车', 3, 'quests', { bc_09: 'pinwheel' }),
      prize('ltwSpe1', '大西瓜', 1, ['petals', 'starSand'], { watermelon: 'watermelon' }),
      prize('ltwSpe8', '沙堡', 2, ['driftwood', 'starSand'], { bc_10: 'sandCastle' }),
    ],
    specials: {
      present: 'ltw_present',
      brings: { ltw_slide: ['slide', '阳光滑梯'], ltw_drum: ['drum', '咚咚鼓'], ltw_parasol: ['parasol', '遮阳伞'] },
    },
  },
  House_WHP: {
    name: '雾琥珀宫',
    giver: 2,
    theme: 'sea',
    prizes: [
      instead(
        '滑梯',
        { whp_slide: 'slide' },
        prize('whpSpe2', '彩虹滑梯', 1, 'puzzle', { whp_slide_levelup: 'rainbowSlide' }),
      ),
      instead(
        '旋转茶杯',
        { whp_roller_front: 'cupFront', whp_roller_back: 'cupBack' },
        prize('whpSpe1', '贝壳飞车', 2, 'puzzle', {
          whp_roller_front_levelup: 'shellCarFront',
          whp_roller_back_levelup: 'shellCarBack',
        }),
      ),
      instead('小床', { whp_bed: 'bed' }, prize('whpSpe3', '贝壳床', 3, 'puzzle', { whp_bed_levelup: 'shellBed' })),
      prize('whpSpe4', '小螃蟹', 1, ['shell', 'starSand'], { whp_crab: 'crab' }),
      prize('whpSpe5', '沙滩球', 1, ['ribbon', 'cloudWool'], { whp_ball: 'beachBall' }),
      prize('whpSpe6', '会唱歌的海螺', 2, ['shell', 'moonlight'], { whp_conch: 'conch' }),
      prize('whpSpe7', '小海龟', 1, ['shell', 'driftwood'], { whp_tortoise: 'tortoise' }),
      prize('whpSpe8', '小墨鱼', 2, ['starSand', 'cloudWool'], { whp_inkfish: 'inkfish' }),
      prize('whpSpe9', '海星发夹', 3, ['ribbon', 'starSand'], { whp_head4: 'starfishClip' }),
      prize('whpSpe10', '贝壳王冠', 3, ['shell', 'pearl'], { whp_head3: 'shellCrown' }),
      prize('whpSpe11', '水手帽', 2, ['pearl', 'cloudWool'], { whp_head2: 'sailorCap' }),
    ],
  },
  House_WGL: {
    name: '五更漏',
    giver: 5,
    theme: 'moon',
    prizes: [
      prize('wglSpe3', '星月喷泉', 1, 'puzzle', { wgl_fountain: 'moonFountain' }),
      prize('wglSpe2', '摇摇马', 2, 'puzzle', { horse: 'rockingHorse' }),
      prize('wglSpe1', '爱心眼镜', 3, 'puzzle', { glasses: 'glasses' }),
      prize('wglSpe4', '望远镜', 1, 'quests', { s_xin1_1: 'telescope' }),
      prize('wglSpe5', '月亮摇篮', 2, 'quests', { s_xin2_1: 'moonCradle' }),
      prize('wglSpe6', '星空灯', 3, 'quests', { s_xin3_1: 'starLamp' }),
      prize('wglSpe7', '水晶球', 1, ['pearl', 'moonlight'], { s_xin1_2: 'crystalBall' }),
      prize('wglSpe8', '布谷鸟钟', 2, ['driftwood', 'moonlight'], { s_xin2_2: 'cuckooClock' }),
    ],
    specials: {
      present: 'wgl_present',
      brings: { wgl_piano: ['piano', '月光钢琴'], wgl_chair: ['armchair', '星星沙发'], wgl_mirror: ['mirror', '魔镜'] },
    },
  },
  House_TTB: {
    name: '藤苔堡',
    giver: 18,
    theme: 'meadow',
    prizes: [
      instead(
        '旧木马',
        { carousel_old: 'oldCarousel' },
        prize('ttbSpe2', '花朵旋转木马', 1, 'puzzle', { carousel: 'carousel' }),
      ),
      instead(
        '电视机',
        { tv_down: 'television' },
        prize('ttbSpe7', '木偶剧场', 2, 'puzzle', { xin2_4: 'puppetTheatre' }),
      ),
      prize('ttbSpe10', '小龙蛋', 3, 'puzzle', { xin3_1: 'dragonEgg' }),
      prize('ttbSpe8', '小火车', 1, 'quests', { xin1_1: 'toyTrain' }),
      prize('ttbSpe4', '蘑菇茶会', 2, 'quests', {
        xin2_1: 'mushroomTable',
        xin2_2: 'mushroomStool',
        xin2_3: 'mushroomStool',
      }),
      prize('ttbSpe3', '飞天扫帚', 3, 'quests', { broom: 'broom' }),
      prize('ttbSpe1', '小竖琴', 2, ['ribbon', 'driftwood'], { bose: 'harp' }),
      prize('ttbSpe9', '猫头鹰信箱', 1, ['pearl', 'driftwood'], { xin1_2: 'owlMailbox' }),
    ],
    specials: {
      present: 'ttb_present',
      brings: {
        ttb_swing: ['swing', '藤蔓秋千'],
        ttb_xylophone: ['xylophone', '彩虹木琴'],
        ttb_bath: ['bath', '露珠浴缸'],
      },
    },
  },
  House_SHC: {
    name: '珊瑚巢',
    giver: 20,
    theme: 'peach',
    prizes: [
      instead('椰子树', { shc_tree: 'palmTree' }, prize('shcSpe1', '珊瑚灯树', 1, 'puzzle', { b_xin1_1: 'coralTree' })),
      instead(
        '沙发椅',
        { shc_chair: 'armchair' },
        prize('shcSpe2', '珍珠贝椅', 2, 'puzzle', { b_xin2_1: 'pearlChair' }),
      ),
      prize('shcSpe3', '小潜水艇', 3, 'puzzle', { b_xin3_1: 'submarine' }),
      instead(
        '泳圈',
        { shc_circle2: 'swimRing' },
        prize('shcSpe4', '小鸭泳圈', 1, ['shell', 'ribbon'], { b_xin1_2: 'duckRing' }),
      ),
      instead(
        '梯子',
        { shc_stairs: 'ladder' },
        prize('shcSpe5', '珍珠绳梯', 2, ['pearl', 'ribbon'], { b_xin2_2: 'pearlLadder' }),
      ),
    ],
  },
  House_KC: {
    name: '柯岑小屋',
    giver: 14,
    theme: 'berry',
    prizes: [
      prize('kcSpe1', '小画架', 1, 'puzzle', { cj1_1: 'easel', banzi: 'palette' }),
      prize('kcSpe3', '公主梳妆台', 2, 'puzzle', { cj2_1: 'vanity', shiping3: 'veil' }),
      prize('kcSpe5', '花拱门', 3, 'puzzle', { cj3_1: 'flowerArch' }),
      prize('kcSpe2', '蛋糕塔', 1, ['petals', 'cloudWool'], { cj1_2: 'cakeTower' }),
      prize('kcSpe4', '八音盒', 2, ['pearl', 'starSand'], { cj2_2: 'musicBox' }),
    ],
  },
} satisfies Record<HouseScene, Gifts>;

interface HousePrize extends Prize {
  readonly houseId: HouseScene;
  /**
   * The house's whole entry, shared by its prizes and not copied, so that giver and theme can be
   * reached from a prize.
   */
  readonly house: Gifts;
}
/**
 * One flat list, in the order of the houses and then of their own lists. The entries are copies
 * with the house added, so those in gifts stay as they are. With three puzzles to a house, the
 * second house begins at index 3 of the puzzles and thus with stage 204.
 */
export const prizes: readonly HousePrize[] = Object.entries<Gifts>(gifts).flatMap(([houseId, house]) =>
  house.prizes.map((prize) => ({ ...prize, houseId, house })),
);

/** The puzzles that the houses offer. Their ids are those of the stages: 201 to 203 in the first house, and so on. */
export const puzzlePrizes = prizes
  .filter(({ way }) => way === 'puzzle')
  .map((prize, index) => ({ ...prize, stageId: `${201 + index}` }));

/**
 * The id is a prize's event or the node name of a special, so spgSpe1 gives
 * res/icon_role_house_item/spgSpe1.png. It only builds the path and does not check that there is a
 * drawing; the path must match that of the drawing exactly.
 */
export const pictureOfItem = (id: string) => `res/icon_role_house_item/${id}.png`;
