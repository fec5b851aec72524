/** The page that leads to a fashion show: the player's character on the left, the opponent on the right. */
import { DANCER } from '../../art/dancer';
import {
  backButton,
  backdrop,
  button,
  group,
  hidden,
  image,
  label,
  panel,
  plate,
  root,
  row,
  type ViewNode,
} from '../../kit';
import { castDrawer } from './castDrawer';

/** Where the dolls stand, from the middle of the screen, and how large they are, in pixels. */
const DOLL = { aside: 110, feet: 279, tall: 432 };
const SHADOW_WIDTH = (DANCER.width / DANCER.height) * DOLL.tall;

interface Entry {
  readonly background: string;
  readonly title: string;
  readonly words: string;
  readonly start: ViewNode;
  /** The nodes at the bottom edge. */
  readonly foot: readonly ViewNode[];
}

const tag = (words: string, x: number, frame: 'card_pink' | 'card_sky') =>
  plate(frame, words, 108, 46, { x: x - 54, fontSize: 23 });

/** What this show helps to collect, with the button that leads there. */
export const promotion = (name: string, words: string, buttonName: string, face: string, action = '缔结契约') =>
  hidden(
    panel('card_gold', { name, width: 540, height: 76, x: -270, y: -76 }, [
      image(face, { x: 12, y: 6, width: 62, height: 62 }),
      label(words, 'name', 296, { x: 84, y: 18, height: 40, fontSize: 21, align: 'left' }),
      button(action, { name: buttonName, size: 'small', tone: 'gold', width: 134, x: 462, y: 38 }),
    ]),
  );

export function showEntry({ background, title, words, start, foot }: Entry): ViewNode {
  return root([
    backdrop(background),
    group({ centerX: 0, centerY: 0 }, [
      image('res/ui/pnl_fashion_show/art_06.png', {
        name: 'spriteEnemyShadow',
        x: DOLL.aside - SHADOW_WIDTH / 2,
        y: DOLL.feet - DOLL.tall + 8,
        width: SHADOW_WIDTH,
        height: DOLL.tall,
      }),
      group({ y: DOLL.feet - DOLL.tall - 84 }, [
        tag('自己的', -DOLL.aside, 'card_pink'),
        tag('对手的', DOLL.aside, 'card_sky'),
      ]),
    ]),
    group({ centerX: 0, top: 0 }, [
      image(title, { x: -210, y: 18 }),
      label(words, 'onNight', 560, { x: -280, y: 122, height: 34, fontSize: 22 }),
    ]),
    group({ centerX: 0, bottom: 8 }, foot),
    group({ centerX: 0, bottom: 88 }, [
      row({ gap: 16, x: -248, y: -70 }, [
        button('更换角色', { name: 'buttonChangeRole', tone: 'lilac', width: 240 }),
        start,
      ]),
    ]),
    backButton(),
    castDrawer('谁来走秀？'),
  ]);
}
