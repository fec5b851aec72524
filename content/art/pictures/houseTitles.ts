/** The titles of the houses, and the windows in which those of the lottery turn. */
import { classTitles, lotteryTitles } from '../../houses/titles';
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { titleBanner } from '../items/titleBanner';
import { edged, rimmed, star } from '../motifs';
import type { Picture } from '../picture';
import { box, disc, down, each } from '../svg';

const { gold, lilac, pink } = tones;

/** A window of the lottery. */
const frame = (name: string, isChosen: boolean): Picture => {
  const tone = isChosen ? gold : lilac;
  return {
    path: `res/ui/pnl_lottery_title/${name}.png`,
    width: 330,
    height: 112,
    draw: () =>
      box(2, 2, 326, 108, 30, rimmed(tone, 3)) +
      box(16, 11, 298, 90, 22, { fill: down('#efe6ff', '#ffffff', '#efe6ff'), ...edged(tone) }) +
      each([16, 314], (x) =>
        isChosen ? star(x, 56, 30, { fill: '#fff', ...edged(gold, 6) }) : disc(x, 56, 6, { fill: pink.light }),
      ),
  };
};

const MEDALS = ['1st-place-medal', '2nd-place-medal', '3rd-place-medal'];

export default [
  ...MEDALS.map((emblem, index) => sticker(`res/ui/house_title/medal_${index + 1}.png`, emoji(emblem), 66)),
  ...[...classTitles, ...lotteryTitles].map(({ banner, name, tone, emblem }) =>
    titleBanner(banner, name, tone, emoji(emblem)),
  ),
  frame('bg_02', false),
  frame('bg_03', true),
] satisfies Picture[];
