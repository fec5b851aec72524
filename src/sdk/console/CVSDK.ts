import { host } from '../../platform';

function writerOf(kind: keyof typeof host.console) {
  return (...values: unknown[]) => {
    if (CVSDK.console.allowConsole) host.console[kind](...values);
  };
}

/** All lines that the SDK itself writes go through this console. */
export const CVSDK = {
  console: {
    /** The testers' debugger can switch the SDK's lines off. */
    allowConsole: true,
    info: writerOf('info'),
    log: writerOf('log'),
    warn: writerOf('warn'),
    error: writerOf('error'),
  },
};
