/** The album of suits: five painted pages with titles, and the stand under each suit. */
import { type Tone, tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { edged, heart, pale, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { candyPage, gardenPage, nightPage, PAGE, palacePage, pavilionPage } from '../scenes/albumPages';
import { box, clipped, contour, disc, down, moved } from '../svg';

const { gold, lilac, mint, pink, rose, sky } = tones;
const MARGIN = 12;

const PAGES: readonly { title: string; tone: Tone; draw: () => string }[] = [
  { title: '甜心糖果屋', tone: pink, draw: candyPage },
  { title: '优雅宫廷', tone: lilac, draw: palacePage },
  { title: '清新花园', tone: mint, draw: gardenPage },
  { title: '梦幻星空', tone: sky, draw: nightPage },
  { title: '古风雅韵', tone: rose, draw: pavilionPage },
];

/** A scene on thick paper. */
const page = (tone: Tone, draw: () => string) => {
  const { width, height } = PAGE;
  return moved(
    MARGIN,
    MARGIN,
    box(4, 8, width - 8, height, 44, softShadow(0.4, 5)),
    box(0, 0, width, height, 44, { fill: pale(tone), ...edged(tone, 2.5) }),
    box(5, 5, width - 10, height - 10, 39, { fill: '#fff' }),
    clipped(box(10, 10, width - 20, height - 20, 34), draw()),
    box(14, 14, width - 28, height - 28, 30, contour('#fff', 2.5, { 'stroke-dasharray': '9 7', opacity: 0.8 })),
  );
};

const TITLE = { width: 380, height: 84 };

/** The plate with the count of a suit's parts. */
const caption: Picture = {
  path: 'res/ui/pnl_suit/text_bg.png',
  width: 104,
  height: 32,
  draw: () =>
    box(3, 5, 98, 25, 12, softShadow(0.4, 2)) +
    box(2, 2, 100, 25, 12, { fill: down('#fffdf4', gold.light), stroke: gold.deep, 'stroke-width': 2 }) +
    heart(16, 15, 15, { fill: rose.main }),
};

/** The gauge of a page: its dark ground, and the bright disc that fills. */
const gauge = (name: string, fill: string): Picture => ({
  path: `res/ui/pnl_suit/${name}.png`,
  width: 72,
  height: 72,
  draw: () => disc(36, 36, 34, { fill, stroke: '#fff', 'stroke-width': 3 }),
});

export default [
  gauge('percent_back', lilac.deep),
  gauge('percent', gold.main),
  ...PAGES.flatMap(({ title, tone, draw }, index): Picture[] => [
    {
      path: `res/ui/pnl_suit/bg${index}.png`,
      width: PAGE.width + 2 * MARGIN,
      height: PAGE.height + 2 * MARGIN,
      draw: () => page(tone, draw),
    },
    {
      path: `res/ui/pnl_suit/text${index}.png`,
      ...TITLE,
      draw: () =>
        letters(title, TITLE.width / 2, 62, 52, tone) + star4(18, 24, 26, gold.light) + star4(362, 58, 30, gold.light),
    },
  ]),
  caption,
] satisfies Picture[];
