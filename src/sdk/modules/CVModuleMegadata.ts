import { time } from '../../core/tools/dates';
import { PRIORITY } from '../bus/CVEventDispatcher';
import { isActionName } from '../statistics/actions';
import { CVModuleBase } from './CVModuleBase';

/** Longer than this nobody plays a level. */
const LONGEST_LEVEL = 10_000;

/** Takes the events of the game for the statistics, and tells how long its levels take. */
export class CVModuleMegadata extends CVModuleBase {
  /** When the player came to each level, or came back to it; the last one is being played. */
  private readonly gameLevelStartMsgList = new Map<string, number>();

  override init() {
    super.init();
    const { bus } = this.sdk;
    bus.addListener('/c/postMegadata', PRIORITY.MODULE, (event) => {
      event.stopImmediatePropagation();
      this.onCmdPostMegadata(Array.isArray(event.data) ? event.data : []);
    });
    bus.addListener('/sdk/onGamePause', PRIORITY.NONE, () => this.onCmdSdkOnGamePause());
    bus.addListener('/sdk/onGameResume', PRIORITY.NONE, () => {
      for (const level of this.gameLevelStartMsgList.keys()) this.gameLevelStartMsgList.set(level, time());
    });
  }

  private onCmdPostMegadata([action, ...values]: readonly string[]) {
    this.sdk.response('/c/postMegadataResult', { code: action ? 1 : 0, message: action ? '上报成功' : '数据异常' });
    if (!isActionName(action)) return;
    const [level = ''] = values;
    if (action === 'levelStart') {
      this.gameLevelStartMsgList.delete(level);
      this.gameLevelStartMsgList.set(level, time());
    }
    if (action === 'levelComplete') {
      values.push(this.durationOf(level));
      this.gameLevelStartMsgList.delete(level);
    }
    this.sdk.statisManager.reportUserActionEvent(action, values);
  }

  /** Levels that the player has left for another one are over, though nobody said so. */
  private onCmdSdkOnGamePause() {
    const level = [...this.gameLevelStartMsgList.keys()].at(-1);
    if (level === undefined) return;
    const values = [level, '2', 'pause', '0', '0', '0', '0', '0', this.durationOf(level)];
    this.sdk.statisManager.reportUserActionEvent('levelComplete', values);
  }

  private durationOf(level: string) {
    const seconds = time() - (this.gameLevelStartMsgList.get(level) ?? time());
    return `${seconds >= 0 && seconds <= LONGEST_LEVEL ? Math.floor(seconds) : 0}`;
  }
}
