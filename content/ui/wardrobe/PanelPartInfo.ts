/** A part on a doily that rises over the paper, with its name on a ribbon. Code lengthens the paper for a native ad. */
import {
  box,
  button,
  group,
  hidden,
  image,
  kit,
  label,
  mask,
  middle,
  nativeAd,
  panel,
  rays,
  ribbon,
  root,
  roundButton,
  row,
  sprite,
} from '../../kit';

const WIDTH = 490;
const MIDDLE = WIDTH / 2;
/** The y of the part's middle, a little above the paper's top edge. */
const PART_Y = -30;

const STAR = 44;
const STAR_GAP = 4;
const STARS_X = MIDDLE - (5 * STAR + 4 * STAR_GAP) / 2;

/** Five stars. Code shows as many of the lit ones as the part has, over the pale ones. */
function starRow(picture: 'star_on' | 'star_off', name?: string) {
  const star = image(kit(picture), { width: STAR, height: STAR, ...middle });
  return row({ name, gap: STAR_GAP, x: STARS_X, y: 153, live: true }, [star, star, star, star, star]);
}

export default root([
  mask(),
  box({ name: 'bg', width: WIDTH, height: 550, ...middle, centerX: 0, centerY: 140 }, [
    rays({ x: MIDDLE, y: PART_Y, width: 520, height: 520 }),
    panel('dialog', { name: 'bgImage', width: WIDTH, height: 390 }),
    image(kit('doily'), { x: MIDDLE, y: PART_Y, width: 310, height: 310, ...middle }),
    sprite(190, 190, { name: 'icon', x: MIDDLE - 95, y: PART_Y - 100 }),
    ribbon('', { textName: 'partName', width: 400, y: 84 }),
    starRow('star_off'),
    starRow('star_on', 'stars'),
    label('', 'body', 400, { name: 'desc', x: MIDDLE - 200, y: 208, height: 66, fontSize: 22, wordWrap: true }),
    nativeAd('advNode', { x: MIDDLE - 210, y: 284 }),
    // Code moves the buttons to y 110 of this group.
    group({ x: MIDDLE, y: 372 }, [
      group({ name: 'btnNode', y: -50 }, [
        hidden(button('确 定', { name: 'buttonOk', width: 220 })),
        button('召唤蒲婉筠素白', {
          name: 'buttonGet',
          textName: 'getLabel',
          width: 320,
          tone: 'pink',
          sign: 'video',
          signName: 'spriteAdFlag',
        }),
      ]),
    ]),
    roundButton('close', { name: 'buttonClose', x: WIDTH - 14, y: 12 }),
  ]),
]);
