/** Dance-with-me. The doll stands on the left, and the shadow of a partner is on the right. */
import { DANCER } from '../../art/dancer';
import {
  atEdge,
  backdrop,
  box,
  button,
  feature,
  group,
  hidden,
  image,
  label,
  middle,
  plate,
  pressable,
  root,
  roundButton,
  row,
  type ViewNode,
} from '../../kit';
import { headOf } from '../../models/wardrobe/characters';
import { castDrawer } from '../runway/castDrawer';
import { cheerButtons, drawBoard, drawingPlace, recordingBadge, resultCard } from './pad';

const FOLDER = 'res/ui/pnl_dance_with_me';
/**
 * Characters 23 and 25 supply the heads on `buttonSuit` and `buttonHJTGZ`.
 */
const DREAMER = 23;
const PRINCESS = 25;
/**
 * The floor, measured down from the middle of the screen. The lower edge of the shadow's picture
 * goes 8 below it.
 */
const FEET = 361;

/** Shows the rewards for collecting a character. */
const prizeButton = (name: string, character: number): ViewNode =>
  hidden(
    pressable(
      box({ name, width: 84, height: 86, x: 50, y: 262 }, [
        image(`${FOLDER}/prize.png`),
        image(headOf(character), { x: 12, y: 10, width: 60, height: 60 }),
        label('收 集', 'caption', 96, { x: -6, y: 62, height: 26 }),
      ]),
      1.12,
    ),
  );

/**
 * Some nodes share one place and rely on visibility. Both prize buttons lie at x 50, y 262 and
 * start hidden; shown together, one would cover the other. `spriteTitleNew` likewise covers
 * `spriteTitle` while both are visible. The cheer groups count from 1 and from 4, so their buttons
 * run from `buttonInteraction1` to `buttonInteraction6` without a duplicate. The choice buttons
 * take 240 + 16 + 240 = 496, hence x -248. The last group follows the board and the drawer, so the
 * back button lies over them.
 */
export default root([
  backdrop(`${FOLDER}/bg.jpg`, { name: 'bg', ...middle }),
  group({ centerX: 0, centerY: 0 }, [
    image('res/ui/pnl_fashion_show/art_06.png', {
      name: 'spriteShadow',
      x: 120 - DANCER.width / 2,
      y: FEET - DANCER.height + 8,
      ...DANCER,
    }),
    // The bubble grows from its tip, beside the doll's head, and does not cover the shadow.
    group({ name: 'nodeTalk', x: -66, y: -196 }, [
      group({ x: 4, y: -136 }, [
        image(`${FOLDER}/bubble.png`),
        label('画出魔法阵，\n召唤舞伴跳舞！', 'name', 196, { x: 18, y: 10, height: 116, wordWrap: true }),
      ]),
    ]),
  ]),
  group({ centerX: 0, top: 0 }, [
    image(`${FOLDER}/title.png`, { name: 'spriteTitle', x: -160, y: 16 }),
    image(`${FOLDER}/title_new.png`, { name: 'spriteTitleNew', x: -160, y: 16 }),
  ]),
  atEdge('nodeChoice', { centerX: 0, bottom: 88 }, [
    row({ gap: 16, x: -248, y: -58 }, [
      button('更换角色', { name: 'buttonChangeRole', tone: 'lilac', width: 240 }),
      button('召唤舞伴', { name: 'buttonCallPartner', width: 240 }),
    ]),
    plate('card_gold', '热门', 66, 36, { name: 'spriteHot', x: -60, y: -76, fontSize: 20 }),
  ]),
  drawingPlace,
  drawBoard(),
  resultCard,
  cheerButtons('nodeInteraction', 1, ['stars', 'hearts', 'flowers']),
  cheerButtons('nodeInteractionNew', 4, ['envelope', 'hearts', 'firework']),
  recordingBadge,
  castDrawer('谁来跳舞？'),
  group({ left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 48, y: 62 }),
    group({ name: 'nodeMenu' }, [
      feature('dance', '新舞步', { name: 'buttonDancePre', x: 50, y: 156 }),
      image(`${FOLDER}/new.png`, { name: 'spriteNewDance', x: 62, y: 112, width: 52, height: 26 }),
      prizeButton('buttonSuit', DREAMER),
      prizeButton('buttonHJTGZ', PRINCESS),
    ]),
  ]),
]);
