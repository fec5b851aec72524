/**
 * The queen's class. The story plays in the middle of the screen: two girls face each other, a third is further away
 * between them, and a stranger and a key come last.
 */
import {
  backButton,
  backdrop,
  button,
  called,
  change,
  gridAdPlace,
  group,
  image,
  label,
  middle,
  otherGamesPlace,
  panel,
  plate,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';

/** The stage is a little below the middle, so that the words of the girl who flies up stay below the buttons. */
const STAGE_Y = 80;

const picture = (name: string) => `res/ui/pnl_class_queen/${name}.png`;

/** The middle of the figure is at this place. */
const role = (side: 'Left' | 'Right', x: number) =>
  group({ name: `sprite${side}Role`, x, y: 150 }, [
    called(
      'surprised',
      group({ x: side === 'Left' ? 40 : -40, y: -212 }, [
        image(picture('startled'), { ...middle, width: 110, height: 104 }),
        called('mark', image(picture('mark'), { ...middle, y: -2 })),
      ]),
    ),
  ]);

/** The words of somebody on the stage. The bubble grows out of its tail. */
const words = (side: 'Left' | 'Right' | 'Center', x: number, y: number) => {
  const text = label('', 'body', 224, { x: -20, y: -100, height: 76, fontSize: 21, wordWrap: true });
  // The bubble on the right is mirrored, and its words are turned back.
  const shown: ViewNode = side === 'Right' ? change(text, { x: 204, scaleX: -1 }) : text;
  return group({ name: `spriteBubble${side}`, x, y }, [
    image(picture('bubble'), { x: -42, y: -110 }),
    called('label', shown),
  ]);
};

export default root([
  backdrop('res/ui/bg/class_queen.jpg', { name: 'bg', ...middle }),
  group({ centerX: 0, centerY: STAGE_Y }, [
    group({ name: 'spriteBlack', x: 820 }, [image(picture('stranger'), { ...middle, y: -112 })]),
    group({ name: 'spriteCenterRole', y: -150 }),
    role('Left', -150),
    role('Right', 150),
    image(picture('key'), { name: 'spriteKey', ...middle, y: -120 }),
    group({ name: 'spriteEffectLeft' }),
    group({ name: 'spriteEffectRight' }),
  ]),
  group({ name: 'nodeDialog', centerX: 0, centerY: STAGE_Y }, [
    words('Left', -238, -22),
    words('Right', 238, -22),
    words('Center', 44, -284),
    group({ name: 'spriteBubble', y: 350 }, [
      panel('card', { width: 420, height: 84, x: -210, y: -42 }),
      called('label', label('', 'name', 390, { x: -195, y: -30, height: 58, fontSize: 27 })),
    ]),
  ]),
  group({ name: 'spriteTitle', centerX: 0, top: 0 }, [
    ribbon('女王的阴谋', { y: 96, width: 360 }),
    plate('pill', '谁被女王控制？', 300, 60, { x: -150, y: 176, fontSize: 30 }),
  ]),
  gridAdPlace({ left: 0, centerY: -262 }),
  group({ centerX: 0, bottom: 0 }, [button('寻找线索', { name: 'buttonStart', size: 'large', width: 290, y: -130 })]),
  group({ right: 0, top: 0 }, [
    button('跳过', { name: 'buttonSkip', tone: 'lilac', size: 'small', width: 120, x: -76, y: 62 }),
    otherGamesPlace({ x: -101, y: 160 }),
  ]),
  backButton(),
]);
