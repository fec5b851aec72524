/** The classroom of the fairy school. */
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { edged, rimmed, softShadow, star } from '../motifs';
import { H, type Picture, W } from '../picture';
import { CORRIDOR, corridor } from '../scenes/corridor';
import { classroom, WOOD } from '../scenes/school';
import { box, down, line, moved, oval, path } from '../svg';

const FOLDER = 'res/ui/pnl_class_room';
const scene = (name: string, draw: () => string, width: number = W): Picture => ({
  path: `${FOLDER}/${name}.jpg`,
  width,
  height: H,
  draw,
});

const DESK = { width: 190, height: 118 };
/** A desk from the front, with a book, and a star in the colour of its row. */
const desk = (tone: Tone) =>
  moved(
    DESK.width / 2,
    30,
    oval(0, 76, 84, 11, softShadow(0.25, 4, '#8a5a8c')),
    box(-72, 6, 12, 70, 4, { fill: WOOD.deep }),
    box(60, 6, 12, 70, 4, { fill: WOOD.deep }),
    box(-74, 4, 148, 50, 12, rimmed(tone, 2.5)),
    star(0, 30, 30, { fill: '#fff', opacity: 0.9 }),
    box(-86, -12, 172, 20, 10, { fill: down('#fff4e0', WOOD.light, WOOD.main), ...edged(WOOD, 2.5) }),
    path('M-62,-12 L-56,-24 C-44,-29 -36,-26 -30,-22 C-24,-26 -16,-29 -4,-24 L2,-12Z', {
      fill: down('#ffffff', '#f3e8ff'),
      ...edged(tones.lilac),
    }),
    path('M-30,-22 V-12', { stroke: tones.lilac.main, 'stroke-width': 2 }),
    line('M34,-14 L56,-22', tones.gold.deep, 6),
  );

export default [
  scene('bg', classroom),
  scene('corridor', corridor, CORRIDOR),
  ...[tones.pink, tones.lilac, tones.sky].map((tone, row) => ({
    path: `${FOLDER}/desk_${row + 1}.png`,
    ...DESK,
    draw: () => desk(tone),
  })),
  sticker(`${FOLDER}/course_puzzle.png`, emoji('puzzle-piece')),
  sticker(`${FOLDER}/course_matching.png`, emoji('ribbon')),
  sticker(`${FOLDER}/course_canteen.png`, emoji('bento-box')),
  sticker(`${FOLDER}/course_music.png`, emoji('microphone')),
  sticker(`${FOLDER}/course_baby.png`, emoji('teddy-bear')),
] satisfies Picture[];
