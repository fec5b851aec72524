/** The dialogs that show the parts of a suit: its owner on the left, its parts in a list. */
import { image, label, list, middleRow, panel, paper, ribbon, sizeOf, type ViewNode } from '../../kit';
import partItem from '../../prefab/skating/SkatingChallengePartItem';

/**
 * The node names are the same in each dialog built here, so code can fill them in the same way.
 * The buttons are centred at 270, half of the paper's 540, so one or two need no other position:
 * two of 210 with the gap take 450.
 */
export const suitPaper = (title: string, words: string, buttons: readonly ViewNode[]): ViewNode =>
  paper({ width: 540, height: 640, close: 'buttonClose' }, [
    ribbon(title, { width: 320, y: -30 }),
    panel('card_sky', { width: 170, height: 230, x: 34, y: 64 }, [
      image('res/ui/pnl_skating_stage/role.png', { name: 'spriteRole', x: 8, y: 6 }),
    ]),
    label('邹凇怡套装', 'name', 290, { name: 'labelName', x: 220, y: 110, height: 44, fontSize: 30 }),
    label(words, 'body', 280, { name: 'labelDesc', x: 226, y: 164, height: 90, fontSize: 24, wordWrap: true }),
    panel('well', { width: 484, height: 212, x: 28, y: 310 }, [
      list('scrollView', 460, { x: 12, y: 11, cell: sizeOf(partItem), vertical: false }),
    ]),
    middleRow({ gap: 30, x: 270, y: 543 }, buttons),
  ]);
