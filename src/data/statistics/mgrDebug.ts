/*
 * On load, gives the crash reporter one hook that supplies data and one that sends, then enters
 * the class in the registry.
 */
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { CrashReporter } from '../../core/CrashReporter';
import { registry } from '../../core/registry';
import { GameStatistics } from './GameStatistics';

const EVENT_CRASH = 99999;

/** Passes crash reports to the statistics, together with the player's id. */
export class mgrDebug extends _mgrBase {
  static override onload() {
    const reporter = CrashReporter.getInstance();
    // A function, so the values are read when it is called, not at load.
    reporter.setDataHook(() => ({
      uid: registry.mgrSdk.uuid,
      channelName: registry.mgrSdk.h5_channel,
      gameVersion: _G.GAME_VERSION,
    }));
    // `statisLog` sends five texts; further pieces are dropped.
    reporter.setReportHandler((pieces) => GameStatistics.statisLog(EVENT_CRASH, ...pieces));
  }
}

registry.mgrDebug = mgrDebug;
declare module '../../core/registry' {
  interface Registry {
    mgrDebug: typeof mgrDebug;
  }
}
