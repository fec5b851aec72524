import { host } from '../../platform';
import { CONSOLE_OUTPUT_LEVEL } from '../CVConst';
import { CVConfig } from '../settings/CVConfig';

export type LineKind = 'log' | 'warn' | 'error';
type Mirror = (kind: LineKind, values: readonly unknown[]) => void;

let level = 0;
let isInstalled = false;
let mirror: Mirror | null = null;

/**
 * Decides which lines of the whole game reach the console, by the current debug mode of the settings. Later online
 * parameters do not change that.
 */
export function gateConsole() {
  level = CVConfig.getConfig().i_sdk_debug_mode;
  if (isInstalled) return;
  isInstalled = true;
  for (const kind of ['log', 'warn', 'error'] as const) {
    const write = host.console[kind];
    host.console[kind] = (...values) => {
      if (level < CONSOLE_OUTPUT_LEVEL[kind]) return;
      write(...values);
      mirror?.(kind, values);
    };
  }
}

/** Also passes every printed line to this function. Null ends that. */
export function mirrorConsole(to: Mirror | null) {
  mirror = to;
}
