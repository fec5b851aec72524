/*
 * Builds the developers' console from two scroll areas, the online parameters above and a grid of
 * entry buttons below, and renews the frame rate at each update. A tap on a button goes to
 * `perform`, which closes the console unless the entry stays, and then hands this object to the
 * entry. Entries can therefore add buttons and figures of their own. Figures in `spines` come from
 * the shared pool and have to go back there, at the latest in `dispose`.
 */
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { Mathf } from '../../core/tools/Mathf';
import { utf8Len } from '../../core/tools/texts';
import { type Button, Sprite } from '../../platform';
import { maskCredentials } from '../../sdk/settings/credentials';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { ScrollView } from '../../ui/components/ScrollView';
import { addScrollViewClick } from '../../ui/helper/taps';
import type { Spine } from '../../ui/spine/Spine';
import { DebugBase } from '../kit/DebugBase';
import { create_btn, create_label } from '../kit/widgets';
import { perform } from './ConsoleEntry';
import { featureEntries } from './entries/features';
import { moduleEntries } from './entries/modules';
import { systemEntries } from './entries/system';

const PARAMETERS = { x: 100, y: 10, width: 450, height: 300, top: 50 };
const BUTTONS = { x: 10, y: 330, width: 520, height: 680 };
const COLUMNS = 5;
/**
 * Includes a gap of 5 after each button. The fifth column starts at 4 * 105 = 420 and its button
 * ends at 520, exactly the width of the area.
 */
const CELL = { width: 105, height: 45 };
const BUTTON = { width: 100, height: 40 };
const BLACK = '#000000';
const PRESSED = '#7d7d7d';
/** A caption fills one line; a long one is broken into two. */
const FONT = { least: 14, most: 20 };
/** The width of a letter as a fraction of its height. */
const LETTER = 0.64;
/**
 * A caption of length 5 would get 31 and is held at 20; length 10 gives about 15.6; length 12
 * would get 13 and is raised to 14, which no longer fits one line.
 */
const fontSize = (caption: string) => Mathf.clamp(BUTTON.width / (utf8Len(caption) * LETTER), FONT.least, FONT.most);

/** The developers' console: buttons that lead to every system and feature, and the current online parameters. */
export class DebugMain extends DebugBase {
  /** The figures that entries have added to the console. */
  readonly spines: Spine[] = [];

  private readonly textLabel = create_label(0, PARAMETERS.top, PARAMETERS.width);
  private readonly fpsText = create_label(10, 100);
  private readonly btnContent = new Sprite();

  override buildUi() {
    const texts = new Sprite();
    texts.addChild(this.textLabel);
    this.addScrollArea(PARAMETERS, texts);
    this.node.addChild(this.fpsText);
    this.showCopInfo();
    // The height is known only after `showCopInfo` has set the text, so this has to follow it.
    Object.assign(texts, { width: PARAMETERS.width, height: PARAMETERS.top + this.textLabel.height });

    for (const entry of [...systemEntries, ...moduleEntries, ...featureEntries]) {
      this.addButton(entry.caption, () => perform(entry, this), entry.color);
    }
    // Counts the buttons, so all must have been added. With 12 buttons there are 3 rows and a
    // height of 3 * 45 - 5 = 130, without the gap below the last row.
    const rows = Math.ceil(this.btnContent.children.length / COLUMNS);
    Object.assign(this.btnContent, { width: BUTTONS.width, height: CELL.height * rows - 5 });
    this.addScrollArea(BUTTONS, this.btnContent);
  }
  private addScrollArea({ x, y, width, height }: typeof BUTTONS, content: Sprite) {
    const area = this.node.addChild(Object.assign(new Sprite(), { x, y, width, height }));
    area.addChild(content);
    area.addComponent(ScrollView);
  }

  private showCopInfo() {
    try {
      // Credentials are masked before any text is made of the values. Objects are written as JSON,
      // as they would otherwise read "[object Object]". If parsing fails, the error takes the
      // place of the list and the buttons are still built.
      const parameters = Object.entries(maskCredentials(JSON.parse(mgrSdk.COP_INFO)));
      const lines = parameters.map(
        ([key, value]) => `${key}:${typeof value === 'object' ? JSON.stringify(value) : value}`,
      );
      this.textLabel.text = lines.join('\n\n');
    } catch (error) {
      this.textLabel.text = `COP解析错误:${Logger.getErrorStr(error)}`;
    }
  }

  /** Adds a button after the others, in rows of five. */
  addButton(caption: string, click: Done, color = BLACK): Button {
    // Taken before the new button is added. Index 7 gives column 2 and row 1, so x = 210 and y =
    // 45. `btnContent` may hold nothing but buttons, or the grid shifts.
    const index = this.btnContent.children.length;
    const button = this.btnContent.addChild(create_btn('', this, () => {}, BUTTON.width, BUTTON.height));
    button.name = caption;
    button.pos(CELL.width * (index % COLUMNS), CELL.height * Math.floor(index / COLUMNS));
    const label = button.addChild(create_label(2, 0, BUTTON.width - 4, fontSize(caption), color));
    Object.assign(label, { text: caption, height: BUTTON.height, align: 'center', valign: 'middle' });
    const paint = (shade: string) => () => {
      label.color = shade;
    };
    button.on('mousedown', this, paint(PRESSED));
    // Leaving the button counts as an end too; otherwise it would stay grey when the pointer is
    // released elsewhere.
    for (const end of ['mouseup', 'mouseout'] as const) button.on(end, this, paint(color));
    addScrollViewClick(button, click);
    return button;
  }

  /** Returns the figures to the pool. */
  removeSpines() {
    // `splice` empties the list as it hands out the figures, so a later `dispose` cannot return
    // the same ones twice.
    for (const spine of this.spines.splice(0)) _G.poolManager.put(spine);
  }

  override dispose() {
    this.removeSpines();
    super.dispose();
  }
  override update() {
    this.fpsText.text = `${_G.FPS}`;
  }
}
