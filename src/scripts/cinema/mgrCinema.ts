import type { CinemaDialog } from '../../contracts/messages';
import type { PanelName } from '../../contracts/panels';
import type { CinemaId } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { sprintf } from '../../core/sprintf';
import { loader } from '../../platform';
import {
  CINEMA_IGNORE_SKIP_CMDS,
  type CinemaData,
  type CinemaStep,
  CLIP_DATA_LOADERS,
  type Clip,
  type Command,
} from './clips';
import { cinemaFile } from './constants';
import { toInteger, toNumber } from './fields';
import { clipsOf, holdsCommand } from './steps';

const LOAD_FAILED = 'mgrCinema.loadCinemaData加载失败！';
const BAD_STEP = 'mgrCinema.loadCinemaData step error！not found！cinemaId:[%s] index:[%d] v:[%s]';
const BAD_COMMAND = 'mgrCinema.loadCinemaData cmd not found！cinemaId:[%s] step:[%d] cmd:[%s]';

/** The player has no figure, so no script may request one for her. */
const PLAYER = '我';

/**
 * Reads story scripts, finds out where their steps lead, and opens the views that they request. `vCinemaDialog` plays
 * them.
 */
export class mgrCinema extends _mgrBase {
  static clipDataLoaders: Partial<typeof CLIP_DATA_LOADERS> = {};
  /** The views requested by scripts that are loading or open. */
  private static readonly openViews = new Set<string>();

  static override onload() {
    this.registerClipDataLoaders();
    this.registerMsg({
      MSG_CINEMA_OPEN_DIALOG: (request) => this.openView(request),
      MSG_CINEMA_OPEN_SCENE: () => {
        throw new Error('请用CinemaOpenDialog');
      },
      UI_PANEL_CLOSED: (panel) => this.forgetView(panel),
    });
  }
  static registerClipDataLoaders() {
    this.clipDataLoaders = CLIP_DATA_LOADERS;
  }

  private static openView({ viewName, viewContext }: CinemaDialog<PanelName>) {
    this.openViews.add(viewName);
    mgrPanel.openPanel(viewName, viewContext, true, undefined, () => this.openViews.delete(viewName));
  }
  private static forgetView(panel: object) {
    for (const name of this.openViews) {
      if (panel.constructor === mgrPanel.getPanelClass(name as PanelName)) this.openViews.delete(name);
    }
  }
  /** Whether a view that a script has opened still has to be closed. One that failed to open does not. */
  static isWaitingForView(viewName: string): viewName is PanelName {
    return this.openViews.has(viewName);
  }

  /** Every call creates new objects, which the caller may change. For an unusable script, `loaded` gets null. */
  static loadCinemaData(cinemaId: CinemaId, loaded: (cinema: CinemaData | null) => void) {
    mgrRes.loadJson(cinemaFile(cinemaId), (rows) => {
      if (Array.isArray(rows)) return loaded(this.parse(cinemaId, rows));
      Logger.warn(rows === null ? LOAD_FAILED : `${LOAD_FAILED}剧情脚本数据格式错误`);
      loaded(null);
    });
  }
  static releaseCinemaDataCache(cinemaId: CinemaId) {
    loader.clearRes(cinemaFile(cinemaId));
  }
  /** Whether the script has been loaded; this does not check whether the file exists. */
  static checkCinemaExists(cinemaId: CinemaId) {
    return mgrRes.tryLoadRes(cinemaFile(cinemaId)) !== null;
  }

  private static parse(cinemaId: CinemaId, rows: readonly unknown[]): CinemaData | null {
    const steps: CinemaStep[] = [];
    for (const [index, row] of rows.entries()) {
      const texts = Array.isArray(row) ? row.map((cell) => String(cell ?? '')) : [];
      const [stepText, timeText, command = '', ...rest] = texts;
      const step = toInteger(stepText);
      if (Number.isNaN(step)) {
        Logger.warn(sprintf(BAD_STEP, cinemaId, index, texts.join()));
        continue;
      }
      const read = Object.hasOwn(this.clipDataLoaders, command) && this.clipDataLoaders[command as Command];
      if (!read) {
        Logger.warn(sprintf(BAD_COMMAND, cinemaId, step, command));
        continue;
      }
      const clip = { cmd: command, beginTime: toNumber(timeText), clipData: read(rest) } as Clip;
      if (clip.cmd === 'loadActor' && clip.clipData.spineId === PLAYER) {
        Logger.error('spineid 不能为"我"');
        return null;
      }
      steps[step] ??= { clips: [] };
      steps[step].clips.push(clip);
    }
    return { cinemaId, steps };
  }

  /**
   * Returns the steps that can be reached from this one, in the order of their numbers.
   * @public For developers who look for steps that cannot be reached.
   */
  static analyzeUsedStepDatas(cinema: CinemaData, beginStep: number): CinemaStep[] {
    const visited = new Set<number>();
    const visit = (step: number) => {
      if (!cinema.steps[step] || visited.has(step)) return;
      visited.add(step);
      for (const { cmd, clipData } of clipsOf(cinema, step)) {
        if (cmd === 'setNextStep') visit(clipData.step);
        if (cmd === 'menuJump') for (const target of clipData.jumpSteps) visit(target);
        else visit(step + 1);
      }
    };
    visit(beginStep);
    return cinema.steps.filter((_, step) => visited.has(step));
  }

  static isStepCanSkip(cinema: CinemaData, step: number) {
    return !holdsCommand(cinema, step, CINEMA_IGNORE_SKIP_CMDS);
  }

  /** Returns the steps that a skip passes. The last one either cannot be skipped, or is the end of the story. */
  static analyzeSkipSteps(cinema: CinemaData, beginStep: number): number[] {
    const walked: number[] = [];
    const walk = (step: number) => {
      if (!cinema.steps[step] || walked.includes(step)) return;
      walked.push(step);
      if (!this.isStepCanSkip(cinema, step)) return;
      const jumps = clipsOf(cinema, step).flatMap(({ cmd, clipData }) => (cmd === 'setNextStep' ? clipData.step : []));
      for (const next of jumps.length > 0 ? jumps : [step + 1]) walk(next);
    };
    walk(beginStep);
    return walked;
  }
}

registry.mgrCinema = mgrCinema;
declare module '../../core/registry' {
  interface Registry {
    mgrCinema: typeof mgrCinema;
  }
}
