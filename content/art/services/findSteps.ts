/** The pictures that show, in three steps, how to find the game again in the app of a channel. */
import { palette, type Tone, tones } from '../../kit/theme/color';
import { candy } from '../candy';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { digits, words } from '../letters';
import { edged, heart, pale, softShadow, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { type Attributes, box, clipped, contour, disc, down, each, filled, moved, path, times } from '../svg';
import { ownTile, tile } from './pieces';

const { pink, lilac, gold, mint, sky, peach, rose } = tones;

const STEP = { width: 440, height: 166 };
/** Each step has a part of a phone's screen on its right. */
const SCREEN = { x: 214, y: 16, width: 208, height: 126 };
/** Where the game's icon is on that screen. */
const ICON = { x: 46, y: 74, size: 56 };

export const FIND_SIZE = { width: STEP.width, height: 3 * STEP.height };

/** The place of the game's icon in a step, counted from 0. The view puts the icon there. */
export const iconPlace = (step: number) => ({
  x: SCREEN.x + ICON.x - ICON.size / 2,
  y: step * STEP.height + SCREEN.y + ICON.y - ICON.size / 2,
  width: ICON.size,
  height: ICON.size,
});

const bar = (x: number, y: number, width: number) => box(x, y, width, 9, 4.5, { fill: lilac.light });
const heading = (text: string) => filled(SCREEN.width, 34, down(lilac.light, '#efe6ff')) + words(text, 16, 24, 18);
const ring = (x: number, y: number, radius: number) =>
  disc(x, y, radius, { fill: gold.light, stroke: gold.deep, 'stroke-width': 3 });
/** A hand points up at x, y. */
const hand = (x: number, y: number) => stuck(emoji('backhand-index-pointing-up'), x + 12, y + 26, 44, -20);
const dots = (x: number, y: number) => times(3, (index) => disc(x - 9 + 9 * index, y, 3, { fill: palette.ink }));
const otherTile = (x: number, tone: Tone) => tile(x, ICON.y, 44, tone, star4(0, 0, 56));

/** What the screens of the steps show. If they have space for the game's icon, it is at `ICON`. */
const screens = {
  menuButton: () => heading('') + bar(88, 62, 56) + bar(88, 80, 40) + ring(180, 19, 17) + dots(180, 19) + hand(174, 30),
  addButton: () =>
    heading('菜单') +
    candy(88, 52, 106, 42, 21, pink, { foot: 4 }) +
    heart(110, 72, 18, { fill: palette.white }) +
    words('添加', 126, 79, 21, palette.white) +
    hand(172, 76),
  pullDown: () =>
    heading('首页') +
    path('M118,46 h20 v30 h14 l-24,28 l-24,-28 h14Z', { fill: pale(mint), ...edged(mint, 2.5) }) +
    hand(168, 56),
  lastTab: (name: string) => () =>
    each([150, 110, 130], (width, index) => bar(18, 16 + 19 * index, width)) +
    box(0, 80, SCREEN.width, 46, 0, { fill: lilac.light }) +
    times(3, (index) => disc(30 + 46 * index, 103, 11, { fill: palette.white })) +
    ring(174, 102, 22) +
    words(name, 174, 108, 17, palette.ink, 'middle') +
    stuck(emoji('backhand-index-pointing-down'), 170, 56, 44),
  shelf: (name: string) => () =>
    heading(name) +
    ring(ICON.x, ICON.y + 2, 39) +
    otherTile(118, sky) +
    otherTile(174, mint) +
    star(80, 46, 20, { fill: gold.main, stroke: palette.white, 'stroke-width': 12 }, 15),
};

interface Step {
  /** Two lines of at most seven characters. */
  readonly lines: readonly [string, string];
  readonly screen: () => string;
}

function drawStep({ lines, screen }: Step, index: number) {
  const tone = [pink, lilac, peach][index]!;
  const glass = (look = {}) => box(0, 0, SCREEN.width, SCREEN.height, 16, look);
  const card = (y: number, look: Attributes) => box(4, y, STEP.width - 8, 150, 24, look);
  return moved(
    0,
    index * STEP.height,
    card(8, softShadow(0.22, 2.5)),
    card(4, { fill: down(palette.white, tone.light), stroke: tone.main, 'stroke-width': 3 }),
    candy(18, 16, 44, 46, 22, index === 2 ? rose : tone, { foot: 4, lights: false }),
    digits(index + 1, 40, 47, 30, { fill: '#fff' }),
    words(lines[0], 22, 98, 24),
    words(lines[1], 22, 130, 24, palette.berry),
    moved(
      SCREEN.x,
      SCREEN.y,
      glass({ fill: palette.paper }),
      clipped(glass(), screen()),
      glass(contour(lilac.deep, 3.5)),
    ),
  );
}

const guide = (channel: string, steps: readonly Step[]): Picture => ({
  path: `res/ui/pnl_chn/${channel}.png`,
  ...FIND_SIZE,
  draw: () => each(steps, drawStep),
});

/** One channel's view shows no icons, so its picture includes the icon. */
const withIcon = (screen: () => string) => () => screen() + ownTile(ICON.x, ICON.y, ICON.size);

export const findGuides = [
  guide('weixin', [
    { lines: ['点右上角的菜单', '把我添加进去'], screen: screens.menuButton },
    { lines: ['回到首页', '向下拉一拉'], screen: screens.pullDown },
    { lines: ['在我的小程序里', '就能找到我啦'], screen: screens.shelf('我的小程序') },
  ]),
  guide('baidu', [
    { lines: ['点一点', '右上角的菜单'], screen: withIcon(screens.menuButton) },
    { lines: ['把我添加到', '我的小程序'], screen: withIcon(screens.addButton) },
    { lines: ['下次打开它', '就能找到我啦'], screen: withIcon(screens.shelf('我的小程序')) },
  ]),
  guide('toutiao', [
    { lines: ['点一点右下角', '打开我的页面'], screen: screens.lastTab('我的') },
    { lines: ['在菜单里', '把我添加进去'], screen: screens.addButton },
    { lines: ['在最近使用里', '就能找到我啦'], screen: screens.shelf('最近使用') },
  ]),
  guide('douyin', [
    { lines: ['点一点右下角', '打开我的页面'], screen: screens.lastTab('我') },
    { lines: ['再点一点', '右上角的菜单'], screen: () => screens.menuButton() + otherTile(ICON.x, peach) },
    { lines: ['在小程序里', '就能找到我啦'], screen: screens.shelf('小程序') },
  ]),
];
