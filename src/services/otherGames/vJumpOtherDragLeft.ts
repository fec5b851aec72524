import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrSdk } from '../channel/mgrSdk';
import { GameRow } from './GameRow';

const USUAL_HEIGHT = 400;
const CELL = { width: 90, height: 122 };

const NODES = { cc_leftNode: 'Sprite', cc_imageBanner: 'Image', cc_scroll2: 'Sprite' } as const;

interface Strip {
  /** The index in `jump_banner_switch`. */
  readonly slot: number;
  readonly height?: number;
}

/** The strip of other games at the side of a screen. */
export class vJumpOtherDragLeft extends withNodes(ViewBase<void>, NODES) {
  private readonly stripHeight: number;

  /** Adds the strip to a screen, with which it ends. Does nothing if the online parameters have switched it off. */
  static addTo(screen: ViewBase & { readonly spriteJumpOtherGameDrag: Sprite }, { slot, height }: Strip) {
    if (!db.cop.jump_banner_switch[slot]) return;
    screen.own(new vJumpOtherDragLeft({ height })).setParent(screen.spriteJumpOtherGameDrag);
  }
  constructor({ height = USUAL_HEIGHT } = {}) {
    super();
    this.stripHeight = height;
    this.create();
  }

  override onCreateComplete() {
    const { imageBanner, scroll2 } = this;
    scroll2.height += (this.stripHeight - imageBanner.height) / scroll2.scaleY;
    imageBanner.height = this.stripHeight;
    const games = new GameRow(scroll2, 'y', CELL);
    this.own({ dispose: () => games.stop() });
    // An empty frame would only cover the screen.
    this.leftNode.visible = false;
    this.registerMsg({
      SDK_OPEN_JUMP_RESULT: ({ type, jumpInfo }) => {
        if (type !== 'list') return;
        games.fill(jumpInfo);
        this.leftNode.visible = games.isFilled;
      },
    });
    mgrSdk.openJump('list');
  }
}
