/** Two choices fall, and the player drags the girl below one of them. A tree grows behind her. */
import {
  backButton,
  group,
  hidden,
  image,
  label,
  middle,
  middleRow,
  panel,
  pictureBox,
  progress,
  root,
  type ViewNode,
} from '../../kit';
import { garden, picture } from './garden';

/** The code lets a choice fall to 0, just above the girl. */
const falling = (side: 'Left' | 'Right', x: number): ViewNode =>
  group({ x, y: -500 }, [
    group({ name: `node${side}Item` }, [
      image('res/ui/zhenzhen_life/choice/1.png', { name: `sprite${side}Item`, ...middle }),
    ]),
  ]);

const KINDS = [
  ['music', '音乐'],
  ['wisdom', '智慧'],
  ['kindness', '爱心'],
] as const;
/** Explains the symbols on the choices. */
const legend = panel('pill', { width: 360, height: 46, x: -180, y: 100 }, [
  middleRow(
    { x: 180, y: 4, gap: 4 },
    KINDS.flatMap(([sign, word]) => [
      image(picture(`sign_${sign}`), { width: 38, height: 38 }),
      label(word, 'name', 58, { height: 38, fontSize: 22 }),
    ]),
  ),
]);

export default root([
  garden,
  group({ centerX: 0, centerY: 92 }, [
    image(picture('tree_small'), { name: 'spriteTreeSmall', anchorX: 0.5, anchorY: 0.93 }),
    hidden(image(picture('tree_big'), { name: 'spriteTreeBig', anchorX: 0.5, anchorY: 0.93 })),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    // The girl's feet are at 100, 350 of the node.
    pictureBox(200, 360, { name: 'nodeRole', y: -230, ...middle }),
    falling('Left', -144),
    falling('Right', 144),
  ]),
  group({ centerX: 0, top: 0 }, [
    panel('pill', { width: 330, height: 56, x: -150, y: 34 }, [
      progress(210, 'pink', { name: 'barMaskProgress', x: 24, y: 16 }),
      label('0/6', 'count', 72, { name: 'labelProgress', x: 246, y: 10, height: 36 }),
    ]),
    legend,
  ]),
  backButton(),
]);
