/** The page that leads to the trial: four wish cards, of which a light picks one. Code moves it to the middle. */
import {
  backButton,
  button,
  group,
  hidden,
  holding,
  image,
  kit,
  label,
  middle,
  middleRow,
  panel,
  paper,
  rays,
  ribbon,
  type ViewNode,
} from '../../kit';
import { badgePicture, STARTS, startPicture, titles } from '../../trial/cards';

/**
 * The four cards must fit in this width: their row reaches from 31 to 517.
 */
const PAPER = { width: 548, height: 700 };
const CARD = { width: 114, height: 161 };
/**
 * The distance between the middles of two neighbours. A card is 114 wide, so 10 stays free between
 * them.
 */
const STEP = 124;
/**
 * The middle of the row, not its corner. Both the cards and the roles start from it.
 */
const ROW = { x: PAPER.width / 2, y: 186 };
const CENTER_Y = 420;
const FOOT_Y = 606;

/**
 * Spreads the row evenly around 0, whatever the number of starts. With four of them, the middles
 * are at -186, -62, 62 and 186.
 */
const xOf = (index: number) => (index - (STARTS.length - 1) / 2) * STEP;
/**
 * A ring that starts hidden and stands out 8 beyond the card on each side, hence the 16 in its
 * size.
 */
const focus = (name: string): ViewNode =>
  hidden(image(kit('card_ring'), { name, width: CARD.width + 16, height: CARD.height + 16, x: -8, y: -8 }));

/**
 * The inner group shifts the card by half its size, so the origin of the named group is the middle
 * of the card. Moving that group to `nodeCenter` therefore centres the card there without further
 * sums.
 */
const cards = STARTS.map((_, index) =>
  group({ name: `card${index + 1}`, x: xOf(index) }, [
    group({ x: -CARD.width / 2, y: -CARD.height / 2 }, [
      image(startPicture(index), CARD),
      focus(`cardFocus${index + 1}`),
    ]),
  ]),
);
/**
 * Each role has the same x as the card with its number, and both rows hang at `ROW`, so a role
 * covers its card exactly. The names count from the place in the row, while the badge and the
 * title come from the level that stands there.
 */
const roles = STARTS.map((level, index) =>
  group({ name: `role${index + 1}`, x: xOf(index) }, [
    panel('card', { ...CARD, centerX: 0, centerY: 0 }, [
      image(badgePicture(level), { x: 10, y: 12, width: 94, height: 94 }),
      label(titles[level]!.name, 'name', CARD.width - 8, { x: 4, y: 112, height: 36, fontSize: 19 }),
      focus(`roleFocus${index + 1}`),
    ]),
  ]),
);

/**
 * `nodeSelect` and `layoutBtns` share the foot of the paper: both button rows end up at y 571.
 * They would cover each other if shown together.
 */
const table = paper(PAPER, [
  ribbon('桐眸试炼', { width: 340, y: -30 }),
  label('星光停在谁身上，谁就是你的起点！', 'note', 480, { x: 34, y: 56, height: 32, fontSize: 22 }),
  panel('well', { x: 124, y: 296, width: 300, height: 250 }),
  rays({ x: ROW.x, y: CENTER_Y, width: 240, height: 240, alpha: 0.8 }),
  image('res/ui/pnl_select_part_game/ball.png', { x: ROW.x, y: CENTER_Y, ...middle, alpha: 0.9 }),
  group({ name: 'nodeCenter', x: ROW.x, y: CENTER_Y }),
  group({ name: 'nodeCard', ...ROW }, cards),
  group({ name: 'nodeRole', ...ROW }, roles),
  group({ name: 'nodeSelect', x: ROW.x, y: FOOT_Y }, [
    button('开始选择', { name: 'buttonSelect', size: 'large', width: 260 }),
    middleRow({ name: 'layoutSelect', gap: 20, y: -35 }, [
      button('150', { name: 'buttonBuySelect', cost: 'diamond', width: 200 }),
      button('免费选择', { name: 'buttonAdvSelect', sign: 'video', width: 230 }),
    ]),
  ]),
  middleRow({ name: 'layoutBtns', gap: 20, x: ROW.x, y: FOOT_Y - 35 }, [
    button('重新选择', { name: 'buttonAd', sign: 'video', width: 230 }),
    button('开始试炼', { name: 'buttonStart', width: 220 }),
  ]),
]);

export default holding(table, [backButton({ name: 'btnBack' })]);
