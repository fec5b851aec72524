/** The dialog: mask, paper with flowers, ribbon, content, and a row of buttons. */
import { middle, roundButton } from './buttons';
import { column, middleRow, place, sizeOf } from './layout';
import { type Children, root, type ViewNode } from './node';
import { celebration } from './party';
import { mask, panel, ribbon } from './pieces';
import { gap, screen, touch } from './theme/metrics';

interface DialogOptions {
  title?: string;
  /** The node name of the title's text. */
  titleName?: string;
  /** The width of the ribbon, if code sets a longer title. */
  titleWidth?: number;
  width?: number;
  tone?: 'pink' | 'lilac';
  /** The nodes between the ribbon and the buttons, in a column. */
  body: readonly ViewNode[];
  /** The buttons are in a row that stays centred when code hides one of them. */
  buttons?: readonly ViewNode[];
  /** The node name of the close button. Without a name the dialog has none. */
  close?: string;
  /** Further nodes laid over the dialog. */
  over?: readonly ViewNode[];
  /** Further nodes between the paper and what is on it. */
  under?: readonly ViewNode[];
  /** A node between the mask and the paper. */
  behind?: ViewNode;
  /** Moves the dialog from the middle of the screen, to leave room for something else. */
  centerY?: number;
  /** It shows what the player has got: a party is behind it instead of the darkened screen. */
  isParty?: boolean;
}

/** The view of a whole dialog. Its height follows from its content. */
export function dialog({
  title,
  titleName = 'titleLabel',
  titleWidth,
  width = 480,
  tone = 'pink',
  body,
  buttons = [],
  close,
  over = [],
  under = [],
  behind,
  centerY = 0,
  isParty = false,
}: DialogOptions): ViewNode {
  const content = column({ gap: gap.normal, live: true }, body);
  const foot = middleRow({ gap: gap.far }, buttons);
  const top = title === undefined ? gap.frame + 8 : 74;
  const contentSize = sizeOf(content);
  const contentEnd = top + contentSize.height;
  const footHeight = sizeOf(foot).height;
  const height = buttons.length ? contentEnd + gap.normal + footHeight + gap.frame + 6 : contentEnd + gap.frame + 14;
  return paper({ width, height, centerY, tone, isParty, behind }, [
    ...under,
    place((width - contentSize.width) / 2, top, content),
    buttons.length > 0 && place(width / 2, height - footHeight - gap.frame, foot),
    title !== undefined &&
      ribbon(title, {
        tone,
        textName: titleName,
        width: titleWidth,
        maxWidth: close ? besideClose(width) : undefined,
        top: -26,
      }),
    close && closeButton(close, width),
    ...over,
  ]);
}

/**
 * How far the middle of the close button is from the left edge: on the corner, but completely visible on the narrowest
 * screen.
 */
const closeAt = (width: number) => Math.min(width - 14, (screen.width + width - touch) / 2 - 3);
const closeButton = (name: string, width: number) => roundButton('close', { name, x: closeAt(width), y: 12 });

/** The end of a ribbon may be this far under the close button. */
export const TUCKED = 10;
/** The widest ribbon in the middle of a dialog that leaves its close button free. */
export const besideClose = (width: number) => 2 * (closeAt(width) - touch / 2 + TUCKED - width / 2);

interface PaperOptions {
  width: number;
  height: number;
  /** The node name of the close button, if there is one. */
  close?: string;
  centerY?: number;
  tone?: 'pink' | 'lilac';
  isParty?: boolean;
  behind?: ViewNode;
}

/** The view of a dialog whose pieces have places of their own. */
export const paper = (
  { width, height, close, centerY = 0, tone = 'pink', isParty = false, behind }: PaperOptions,
  pieces: Children,
): ViewNode =>
  root([
    isParty ? celebration(-centerY) : mask(),
    behind,
    panel(tone === 'pink' ? 'dialog' : 'dialog_lilac', { name: 'bg', width, height, ...middle, centerX: 0, centerY }, [
      ...pieces,
      close && closeButton(close, width),
    ]),
  ]);
