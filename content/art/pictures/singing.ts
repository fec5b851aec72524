/** The singing lesson: its room, the discs of the songs, and the beams of a great performance. */
import { discOf, songs } from '../../classroom/songs';
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { star4 } from '../motifs';
import { FULL_SCREEN, H, type Picture, W } from '../picture';
import { musicRoom } from '../scenes/school';
import { disc, down, each, line, moved, oval, path, ring, round, scaled, times } from '../svg';

const FOLDER = 'res/ui/pnl_course_music';
const DISC = 150;
const SPOTLIGHT = { width: 330, height: 700 };
/** Half the height of the bright place on the floor. */
const FLOOR = 38;

const record = (tone: keyof typeof tones, sign: string) => {
  const { light, main, deep, line: edge } = tones[tone];
  return moved(
    DISC / 2,
    DISC / 2,
    disc(0, 0, 70, { fill: round([deep, main, deep, main, deep]), stroke: '#fff', 'stroke-width': 6 }),
    each([60, 52], (radius) => ring(0, 0, radius, light, 1.5, { opacity: 0.7 })),
    line('M-50,-34 A60,60 0 0 1 -18,-57', '#fff', 9, { opacity: 0.6 }),
    disc(0, 0, 42, { fill: down('#ffffff', light), stroke: edge, 'stroke-width': 2.5 }),
    scaled(0.62, emoji(sign)()),
  );
};

/** Beams from the ceiling, over everything. */
const beams = () =>
  times(6, (i) => {
    const x = (i + 0.5) * (W / 6);
    const { light } = [tones.pink, tones.gold, tones.sky][i % 3]!;
    return path(`M${x - 14},0 H${x + 14} L${W - x * 0.9 + 90},${H} H${W - x * 0.9 - 90}Z`, {
      fill: down('#ffffff/.5', `${light}/.16`, `${light}/0`),
    });
  }) + times(40, (i) => star4((i * 197) % W, (i * 131) % 900, 14 + (i % 5) * 8, '#fff', 0.7));

/** The light on the singer, from the ceiling to the floor. */
const spotlight = () => {
  const { light } = tones.gold;
  const { width, height } = SPOTLIGHT;
  const floor = height - FLOOR;
  return (
    path(`M${width / 2 - 40},0 h80 L${width - 10},${floor} H10Z`, { fill: down('#fff/0', '#fff/.5', `${light}/.75`) }) +
    oval(width / 2, floor, width / 2 - 6, FLOOR - 4, { fill: light, stroke: '#fff', 'stroke-width': 5 })
  );
};

export default [
  { path: `${FOLDER}/bg_01.jpg`, ...FULL_SCREEN, draw: musicRoom },
  { path: `${FOLDER}/beams.png`, ...FULL_SCREEN, draw: beams, isSoft: true },
  { path: `${FOLDER}/spotlight.png`, ...SPOTLIGHT, draw: spotlight, isSoft: true },
  ...songs.map((song) => ({
    path: discOf(song),
    width: DISC,
    height: DISC,
    draw: () => record(song.tone, song.emoji),
  })),
] satisfies Picture[];
