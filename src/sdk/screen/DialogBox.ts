import { scaleTo } from '../../core/motion/tween';
import { type Sprite, stage } from '../../platform';
import { addBox, addLabel, addPicture, addShade, CENTRED, inMiddle } from './nodes';
import { addScrollArea, onPress, onTap } from './touch';

// Players see these dialogs, so they use the game's colours, fonts and pictures.

const PAPER = '#fffafd';
const NIGHT = '#43288ab3';
const TITLE_FONT = { font: 'GameDigits,GameTitle', color: '#ffffff', stroke: 5, ...CENTRED } as const;

/** A picture that stretches. `bleed` is the space for its shadow, outside the visible body. */
interface Skin {
  readonly url: string;
  readonly grid: string;
  readonly bleed: number;
}

const BACKGROUND: Skin = { url: 'res/_cvsdk_ui/bg_01.png', grid: '94,94,94,94', bleed: 14 };
const RIBBON: Skin = { url: 'res/_cvsdk_ui/title_01.png', grid: '0,82,0,82', bleed: 14 };
const MAIN_BUTTON = { url: 'res/_cvsdk_ui/btn_01.png', grid: '0,53,0,53', bleed: 10, outline: '#b43a78' };
const OTHER_BUTTON = { url: 'res/_cvsdk_ui/btn_02.png', grid: '0,53,0,53', bleed: 10, outline: '#6748ae' };

const BORDER = 20;
/** The space between the body and the edges of the dialog. */
const SIDE = 42;
const HEAD = 70;
const FOOT = 56;
/** The smallest space above and below a dialog. */
const SCREEN_MARGIN = 70;

const RIBBON_HEIGHT = 78;
const RIBBON_RISE = 26;
const RIBBON_END = 64;
const TITLE_SIZE = 34;
/** A long title has two lines. */
const LONG_TITLE_SIZE = 22;
const TITLE_HEIGHT = 62;

const BUTTON_WIDTH = 180;
const BUTTON_HEIGHT = 70;
const BUTTON_GAP = 20;
const PRESSED_SCALE = 1.1;

export interface DialogButton {
  readonly text: string;
  /** If this returns true, the dialog stays open. */
  readonly onTap?: () => boolean | void;
}

interface DialogOptions {
  /** The name of the dialog's node. Its buttons are called "button1", "button2" and so on. */
  readonly name: string;
  readonly title: string;
  /** If the screen is too low for this height, the body scrolls. */
  readonly bodyHeight: number;
  readonly buttons?: readonly DialogButton[];
}

/** The frame of the SDK's dialogs: a shade, paper under a ribbon, a scrolling body, and a row of buttons. */
export class DialogBox {
  static readonly BODY_WIDTH = 416;

  readonly shade: Sprite;
  /** The content of the dialog goes into this node. */
  readonly body: Sprite;
  private readonly box: Sprite;

  constructor({ name, title, bodyHeight, buttons = [] }: DialogOptions) {
    const around = HEAD + FOOT + (buttons.length > 0 ? BUTTON_HEIGHT : 0);
    const width = DialogBox.BODY_WIDTH + 2 * SIDE;
    const height = Math.min(bodyHeight + around, stage.height - 2 * SCREEN_MARGIN);

    this.shade = addShade(name, NIGHT);
    this.box = addBox(this.shade, inMiddle(width, height));
    // The plain paper keeps the text readable until the picture has loaded.
    addBox(this.box, { x: BORDER, y: BORDER, width: width - 2 * BORDER, height: height - 2 * BORDER }, PAPER);
    dress(this.box, BACKGROUND);
    this.addTitle(title || '标题');
    this.body = addScrollArea(this.box, { x: SIDE, y: HEAD, width: DialogBox.BODY_WIDTH, height: height - around });
    this.addButtons(buttons);
  }

  get isOpen() {
    return !this.shade.destroyed;
  }

  close() {
    this.shade.destroy();
  }

  private addTitle(title: string) {
    const width = Math.min(this.box.width, (title.length + 1) * TITLE_SIZE + 2 * RIBBON_END);
    const ribbon = addBox(this.box, { x: (this.box.width - width) / 2, y: -RIBBON_RISE, width, height: RIBBON_HEIGHT });
    dress(ribbon, RIBBON);
    const place = { x: RIBBON_END, width: width - 2 * RIBBON_END, height: TITLE_HEIGHT };
    const isLong = title.length * TITLE_SIZE > place.width;
    const size = isLong ? { fontSize: LONG_TITLE_SIZE, wordWrap: true } : { fontSize: TITLE_SIZE };
    addLabel(ribbon, title, { ...TITLE_FONT, ...place, ...size, strokeColor: MAIN_BUTTON.outline });
  }

  /** A single button is the main one. If there are several, every second one is. */
  private addButtons(buttons: readonly DialogButton[]) {
    const slot = Math.min(BUTTON_WIDTH + BUTTON_GAP, DialogBox.BODY_WIDTH / buttons.length);
    const size = { width: slot - BUTTON_GAP, height: BUTTON_HEIGHT };
    for (const [place, { text, onTap: act }] of buttons.entries()) {
      const skin = buttons.length === 1 || place % 2 === 1 ? MAIN_BUTTON : OTHER_BUTTON;
      const x = this.box.width / 2 + slot * (place - (buttons.length - 1) / 2);
      const button = addBox(this.box, { x, y: this.box.height - BUTTON_HEIGHT - 6, ...size });
      Object.assign(button, { name: `button${place + 1}`, pivotX: size.width / 2, pivotY: size.height / 2 });
      dress(button, skin);
      const caption = { ...TITLE_FONT, x: 10, width: size.width - 20, height: size.height - 6, fontSize: 30 };
      addLabel(button, text || `按钮${place + 1}`, { ...caption, strokeColor: skin.outline });

      onPress(button, (isPressed) => {
        Object.assign(button, scaleTo(isPressed ? PRESSED_SCALE : 1));
      });
      onTap(button, () => {
        const staysOpen = act?.();
        if (!staysOpen) this.close();
      });
    }
  }
}

/** Covers the whole node with a picture. */
function dress(node: Sprite, { url, grid, bleed }: Skin) {
  addPicture(node, url, { x: -bleed, y: -bleed, width: node.width + 2 * bleed, height: node.height + 2 * bleed }, grid);
}
