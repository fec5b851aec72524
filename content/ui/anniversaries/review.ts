/** The walk through the game's history, and the last page on top of it with a gift. */
import {
  backButton,
  backdrop,
  box,
  button,
  group,
  hidden,
  image,
  kit,
  label,
  list,
  middle,
  panel,
  pictureBox,
  ribbon,
  root,
  type ViewNode,
  wholeScreen,
} from '../../kit';

/** A step on the way, and a page of three. */
export const ENTRY = { width: 552, height: 240 };
/**
 * The list is exactly one page high, so three steps fill it. A page that differs from three
 * entries would be cut off or leave a gap.
 */
export const PAGE = { width: ENTRY.width, height: 3 * ENTRY.height };

/**
 * Places in the picture are measured from the middle of the screen, because the nodes go straight
 * into the centred group.
 */
interface LastPage {
  /** The nodes above the gift. */
  readonly picture: readonly ViewNode[];
  readonly words: string;
}

/**
 * The order of the nodes decides what covers what. The last page comes after the way and fills the
 * screen, and it accepts the mouse itself, so that taps do not reach the list beneath. The title
 * and the back button come after both and stay visible and usable on either. Within the last page
 * the picture lies between the shine and the gift box. The button that confirms starts hidden
 * below that box.
 */
export const reviewPage = (title: string, { picture, words }: LastPage): ViewNode =>
  root([
    backdrop('res/ui/scene/garden.jpg'),
    group({ centerX: 0, centerY: 0 }, [
      image('res/ui/anniversary/way.png', { x: -288, y: -420 }),
      list('listReview', PAGE.height, { cell: PAGE, x: -PAGE.width / 2, y: -376 }),
      button('继续前行', { name: 'buttonGo', size: 'large', width: 260, y: 410 }),
    ]),
    box({ name: 'spriteEnd', ...wholeScreen, mouseEnabled: true }, [
      backdrop('res/ui/scene/starryPark.jpg'),
      group({ centerX: 0, centerY: 0 }, [
        image(kit('shine'), { width: 560, height: 520, ...middle, y: -180 }),
        ...picture,
        panel('dialog', { name: 'spriteBox', width: 440, height: 262, x: -220, y: 104 }, [
          label(words, 'name', 380, { x: 30, y: 20, height: 40 }),
          pictureBox(104, 104, { name: 'spriteReward', ...middle, x: 220, y: 116 }),
          button('收下礼物', { name: 'buttonRview', width: 220, x: 220, y: 210 }),
        ]),
        hidden(button('好的', { name: 'buttonOk', tone: 'lilac', width: 180, y: 416 })),
      ]),
    ]),
    ribbon(title, { width: 300, top: 12 }),
    backButton({ name: 'btnClose', y: 50 }),
  ]);
