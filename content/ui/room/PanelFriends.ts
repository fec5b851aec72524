/** The client's post. Code slides the head to x -271 and the text to x -255 of the middle, and stamps the stars. */
import {
  backdrop,
  box,
  button,
  change,
  currencyPlace,
  digits,
  group,
  hidden,
  image,
  kit,
  label,
  middle,
  panel,
  rays,
  root,
  roundButton,
  screen,
  shareBlock,
  sprite,
  type ViewNode,
  wholeScreen,
} from '../../kit';

const half = screen.width / 2;
const STAR = 58;
const stars = [0, 1, 2, 3].map((i) => ({ x: 42 + i * 62, y: 42, width: STAR, height: STAR }));

const score = panel('pill', { width: 470, height: 84, x: half, ...middle, y: 42 }, [
  ...stars.map((star) => image(kit('star_off'), { ...star, ...middle })),
  // Each star is stamped around its middle, which code moves to its place.
  group(
    { name: 'nodeStars' },
    stars.map((star) => hidden(image(kit('star_on'), star))),
  ),
  digits('0', 'over', 190, { name: 'labelScore', fontSize: 62, x: 268, y: -10 }),
]);

const post = group({ x: half, y: 98 }, [
  group({ name: 'nodeRole', x: -271 }, [
    sprite(96, 96, { name: 'head' }),
    label('', 'name', 300, { name: 'labelName', x: 108, height: 32, align: 'left' }),
  ]),
  group({ name: 'nodeSpeech', x: -255, y: 32 }, [
    image(kit('talk_left'), { x: 82, width: 430, height: 88 }),
    label('', 'body', 372, {
      name: 'labelText',
      x: 114,
      y: 4,
      height: 76,
      fontSize: 20,
      align: 'left',
      wordWrap: true,
    }),
  ]),
]);

const photo = box({ name: 'nodePhoto', width: 336, height: 330, x: half, y: 392, ...middle }, [
  rays({ x: 168, y: 165 }),
  panel('card_pink', { width: 336, height: 330 }),
  box({ name: 'photoMask', width: 306, height: 300, x: 15, y: 14 }, [sprite(490, 480, { name: 'photo' })]),
  hidden(image('res/ui/pnl_phone/seal_again.png', { name: 'imageFail', x: 208, y: 242 })),
]);

/** The player's comment is on the right, the client's answer on the left. */
const comment = (name: string, text: string, side: 'left' | 'right', y: number, head: ViewNode) => {
  const isLeft = side === 'left';
  return box({ name, width: 530, height: 74, x: half, y, ...middle }, [
    change(head, { x: isLeft ? 0 : 470, y: 6 }),
    image(kit(`talk_${side}`), { x: isLeft ? 64 : 22, width: 444, height: 74 }),
    label('', 'body', 386, {
      name: text,
      x: isLeft ? 96 : 46,
      y: 3,
      height: 64,
      fontSize: 19,
      align: 'left',
      wordWrap: true,
    }),
  ]);
};

export default root([
  backdrop('res/ui/scene/page.jpg'),
  hidden(box({ name: 'buttonFullScreenShare', ...wholeScreen })),
  currencyPlace(),
  box({ width: screen.width, height: 860, centerX: 0, centerY: 34 }, [
    photo,
    score,
    post,
    comment('nodePlayer', 'labelPlayer', 'right', 606, sprite(60, 60, { name: 'headPlayer' })),
    comment('nodeNpc', 'labelNpc', 'left', 682, sprite(60, 60, { name: 'headNpc' })),
    hidden(button('好 的', { name: 'buttonOk', size: 'large', width: 220, x: half, y: 806 })),
    shareBlock({ x: half, y: 806 }),
  ]),
  hidden(roundButton('close', { name: 'buttonClose', x: 48, y: 48 })),
]);
