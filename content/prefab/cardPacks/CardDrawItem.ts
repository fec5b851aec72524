/** A pack in the list. Code puts its 3D model on the place "nodeCard", behind these texts. */
import {
  adFlag,
  box,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  middle,
  middleRow,
  panel,
  sprite,
  tones,
  type ViewNode,
} from '../../kit';

const CELL = { width: 288, height: 446 };
/**
 * The place of the model, the two pictures and the price buttons all hang on this line. A picture
 * 220 wide starts at 144 - 110 = 34.
 */
const MIDDLE = CELL.width / 2;
/**
 * The button is placed by its middle at y 416, so its lower edge is at 416 + 30 = 446, exactly the
 * bottom of the cell. A taller button would stick out.
 */
const PRICE = { width: 150, height: 60 };

/** One of the three versions of the price button. */
const price = (name: string, tone: 'mint' | 'gold' | 'pink', face: readonly ViewNode[]) =>
  hidden(
    box({ name, ...PRICE, ...middle, x: MIDDLE, y: 416 }, [
      image(kit(`btn_${tone}_small`), { width: PRICE.width, y: 2 }),
      middleRow({ gap: 4, x: PRICE.width / 2, y: 6 }, face),
    ]),
  );

/**
 * The place of the model comes first, so that what follows lies over it. The three price buttons
 * share one spot and start hidden: show one at a time, or they cover each other. The chip reward
 * is hidden apart from them, so it can go with whichever price is shown.
 */
export default box(CELL, [
  group({ name: 'nodeCard', x: MIDDLE, y: 326 }),
  sprite(220, 54, { name: 'imageFlag', x: MIDDLE - 110, y: 304 }),
  sprite(220, 40, { name: 'imageRange', x: MIDDLE - 110, y: 352 }),
  price('nodePrice', 'mint', [
    image(icon('diamond'), { width: 38, height: 38 }),
    label('20', 'buttonSmall', 70, { name: 'labelPrice', height: 40, fontSize: 30, strokeColor: tones.mint.line }),
  ]),
  price('nodeAd', 'gold', [adFlag(34), label('免费', 'buttonSmall', 70, { height: 40, strokeColor: tones.gold.line })]),
  price('nodeFree', 'pink', [label('免费', 'buttonSmall', 90, { height: 40, fontSize: 30 })]),
  hidden(
    box({ name: 'nodeChipReward', width: 92, height: 48, x: 194, y: 44 }, [
      panel('pill', { width: 92, height: 44, y: 4 }),
      image('res/icon/festival_drop_item.png', { width: 50, height: 50, x: -8, y: -2 }),
      label('*1', 'count', 44, { name: 'labelChipCount', x: 40, y: 9, height: 32, fontSize: 24 }),
    ]),
  ),
  hidden(image('res/ui/card/new.png', { name: 'spriteNew', x: 8, y: 6, width: 72, height: 72 })),
]);
