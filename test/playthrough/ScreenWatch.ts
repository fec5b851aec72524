/** Counts the screens that a game opens, and can let one of them fail. */
import type { AnyPanel } from '../../src/start/Sample';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import type { Game } from './Game';

type PanelClass = { readonly name: string };
type Open = (panel: PanelBase, ...more: unknown[]) => unknown;
type Loader = InstanceType<Game['inside']['ResLoader']>;

/** The curtain loads a game, and opens it afterwards. */
const CURTAIN = 'PanelGameLoading1';
/** These only show that something is loading. */
const SIGNS = /^Panel(PanelLoading|SPELoading|Wait)$/;

/** A screen that the game wants to open. */
export interface AskedScreen {
  readonly name: AnyPanel;
  readonly isBehindCurtain: boolean;
  /** Whether the game has given it up. */
  readonly isGone: () => boolean;
  /** Stops its loading until the returned function is called. */
  readonly holdBack: () => () => void;
}

export class ScreenWatch {
  /** All screens so far, in the order in which they were opened. */
  readonly names: AnyPanel[] = [];

  /** `asked` runs before a screen starts to load. */
  constructor(game: Game, asked: (screen: AskedScreen, place: number) => void = () => {}) {
    const { mgrPanel } = game.registry as unknown as { mgrPanel: { openPanelInstance: Open } };
    const open = mgrPanel.openPanelInstance;
    /** A screen that the curtain has loaded does not count again when it opens. */
    const loaded = new Set<string>();
    mgrPanel.openPanelInstance = (panel, ...more) => {
      const isBehindCurtain = panel.constructor.name === CURTAIN;
      const target = isBehindCurtain ? (panel.context as { panel: AnyPanel | PanelClass }).panel : panel.constructor;
      const name = (typeof target === 'string' ? target : target.name) as AnyPanel;
      const isNew = panel.blocksWhileLoading && !SIGNS.test(name) && !loaded.delete(name);
      if (isBehindCurtain) loaded.add(name);
      if (isNew) {
        this.names.push(name);
        const holdBack = () => holdPanel(game, panel, isBehindCurtain);
        asked({ name, isBehindCurtain, isGone: () => panel.isDisposed, holdBack }, this.names.length);
      }
      return open.call(mgrPanel, panel, ...more);
    };
  }
}

function holdPanel({ inside }: Game, panel: PanelBase, isBehindCurtain: boolean) {
  let isHeld = true;
  let goOn = () => {};
  const hold = (loader: Loader) =>
    loader.addCall((next) => {
      if (!isHeld) return next();
      goOn = next;
    });
  if (isBehindCurtain) {
    const context = panel.context as { loader?: Loader };
    context.loader ??= new inside.ResLoader();
    hold(context.loader);
  } else {
    const addFiles = panel.addPreloadRes.bind(panel);
    panel.addPreloadRes = (loader) => {
      addFiles(loader);
      hold(loader);
    };
  }
  return () => {
    isHeld = false;
    goOn();
  };
}
