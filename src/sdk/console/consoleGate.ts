import { host } from '../../platform';
import { CVConfig } from '../settings/CVConfig';
import { lanConsole } from './lanConsole';

/** From this debug mode on each kind of line passes. */
const LEVELS = { log: 2, warn: 1, error: 1 } as const;

let isInstalled = false;

/** From now on the settings decide which lines of the whole game pass; a developer far away may read along. */
export function gateConsole() {
  if (isInstalled) return;
  isInstalled = true;
  for (const kind of ['log', 'warn', 'error'] as const) {
    const write = host.console[kind];
    host.console[kind] = (...values) => {
      if (CVConfig.getConfig().i_sdk_debug_mode < LEVELS[kind]) return;
      write(...values);
      lanConsole.send(kind, values);
    };
  }
}
