import { host } from '../../platform';

const line =
  (kind: 'log' | 'warn' | 'error') =>
  (...values: unknown[]) => {
    if (CVSDK.console.allowConsole) host.console[kind](...values);
  };

/** What the SDK itself writes to the console. */
export const CVSDK = {
  console: {
    /** The testers' debugger switches it. */
    allowConsole: true,
    log: line('log'),
    warn: line('warn'),
    error: line('error'),
  },
};
