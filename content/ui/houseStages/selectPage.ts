/** A list of stages on the detectives' board. */
import { backButton, box, group, hidden, ribbon, root, scroll, sprite, type ViewNode } from '../../kit';
import { energy } from './energy';
import { board } from './window';

const HEAD = 104;

interface Page {
  readonly title: string;
  /** The free room below the title, for things that the page adds there. */
  readonly room?: number;
  /** The width of the list, which is in the middle. */
  readonly width: number;
}
export const selectPage = ({ title, width, room = 0 }: Page, more: readonly ViewNode[] = []): ViewNode =>
  root([
    board,
    scroll('scrollView', width, 900, box({ name: 'nodeContent', width, height: 900 }), {
      centerX: 0,
      top: HEAD + room,
      isSpread: true,
    }),
    ...head(title),
    ...more,
  ]);

/** The back button, the title, and the player's energy; the list scrolls behind them. */
export const head = (title: string): readonly ViewNode[] => [
  ribbon(title, { tone: 'lilac', width: 240, centerX: -22, top: 16 }),
  backButton({ name: 'btnClose', y: 52, slider: 'topLeftNode' }),
  group({ right: 0, top: 0 }, [
    group({ name: 'topNode', x: -178, y: 20 }, [energy(true)]),
    group({ name: 'topRightNode' }, [hidden(sprite(76, 76, { name: 'gameIcon', x: -88, y: 110 }))]),
  ]),
];
