import { gzip, host, stage, toBase64, toUtf8 } from '../platform';
import { isDeveloper } from './isDeveloper';

/** The player and the build that a report comes from. */
interface Player {
  uid: string;
  channelName: string;
  gameVersion: string;
}

const NOBODY: Player = { uid: '', channelName: '', gameVersion: 'none' };

interface Crash {
  message: string;
  stack: string;
  location: string;
  line: number;
  col: number;
}

const MAX_STACK = 1024;
const GIT_HASH = 'LOCAL_PATCH_GIT_HASH';
/** The statistics channel takes a report as up to five texts of this length. */
const PIECE_LENGTH = 250;
const MAX_PACKED = 5 * PIECE_LENGTH;

/** The contents of a report, by name. It is sent without the names, in this order. */
interface Report {
  crash: Record<keyof Player | keyof Crash, string>;
  device: Record<string, string>;
}
/** A report that is too long leaves out the device, then more and more of the stack. */
const REDUCTIONS = [
  { hasDevice: true, stack: MAX_STACK },
  { hasDevice: false, stack: MAX_STACK },
  { hasDevice: false, stack: 1000 },
  { hasDevice: false, stack: 0 },
];

function pack({ crash, device }: Report): string[] {
  for (const { hasDevice, stack } of REDUCTIONS) {
    const sent = { ...crash, stack: crash.stack.slice(0, stack), ...(hasDevice ? device : {}) };
    const text = toBase64(gzip(toUtf8(JSON.stringify(Object.values(sent)))), true);
    if (text.length <= MAX_PACKED) return text.match(new RegExp(`.{1,${PIECE_LENGTH}}`, 'g')) ?? [];
  }
  host.console.warn('上传数据超长', crash);
  return [];
}

/** Collects the errors of a run: prints each one, and sends each different one once. */
export class CrashReporter {
  private static instance: CrashReporter | null = null;

  private readonly reportedLog = new Set<string>();
  private readonly isOnWindows = host.userAgent.includes('Windows') && host.userAgent.includes('Chrome');
  private hookCallback: (() => Player) | null = null;
  private reportHandler: ((pieces: string[]) => void) | null = null;
  /** Errors of the start wait here until they can be sent. */
  private readonly waiting: Crash[] = [];

  static getInstance(): CrashReporter {
    if (!this.instance) {
      this.instance = new CrashReporter();
      this.instance.catchAll();
    }
    return this.instance;
  }

  private catchAll() {
    const before = host.onError;
    host.onError = (report) => {
      before(report);
      const { message, source, line, column, error } = report;
      host.defer(() => this.onError({ message, stack: error?.stack ?? '', location: source, line, col: column }));
    };
  }

  setDataHook(hook: () => Player) {
    this.hookCallback = hook;
  }

  /** Sets the handler that gets each report, in at most five pieces of 250 characters. */
  setReportHandler(handler: (pieces: string[]) => void) {
    this.reportHandler = handler;
    for (const crash of this.waiting.splice(0)) this.upload(crash);
  }

  manualReport(location: string, message: string, stack = '') {
    this.onError({ message, stack, location: location || 'CrashReport.manualReport', line: 0, col: 0 });
  }

  /** The native shell reports its errors here. @public For the native shell. */
  _native_onerror(location: string, line: number, message: string, stack: string) {
    this.onError({ message, stack, location, line, col: 0 });
  }

  /** Reports a crash. It never throws, because it is called where an error has just been caught. */
  onError(crash: Crash) {
    try {
      this.report(crash);
    } catch (exception) {
      host.console.error('CrashReporter.onError has exception:', exception);
    }
  }

  private report(crash: Crash) {
    const short = { ...crash, stack: crash.stack.slice(0, MAX_STACK) };
    this.print(this.describe(short));
    const key = crash.message + crash.location;
    if (this.reportedLog.has(key)) {
      host.console.log('当前crash信息已上报！');
      return;
    }
    this.reportedLog.add(key);
    if (this.reportHandler) this.upload(short);
    else this.waiting.push(short);
  }

  private describe({ message, stack, location, line, col }: Crash): Report {
    const { uid, channelName, gameVersion } = this.hookCallback?.() ?? NOBODY;
    return {
      crash: { uid, channelName, gameVersion, message, stack, location, line: `${line}`, col: `${col}` },
      device: {
        userAgent: host.userAgent,
        deviceSize: `${host.screenWidth}x${host.screenHeight}`,
        viewSizeStr: `${stage.width}x${stage.height}`,
        gitHash: GIT_HASH,
      },
    };
  }

  private print({ crash, device }: Report) {
    const lines = Object.entries({ ...crash, ...device }).map(([name, text]) => `  ${name}:${text}`);
    host.console[this.isOnWindows ? 'error' : 'log'](['CrashReport.onError:', ...lines].join('\n'));
  }

  private upload(crash: Crash) {
    try {
      if (isDeveloper()) {
        host.console.error('开发模式不需要上报数据');
        return;
      }
      const pieces = pack(this.describe(crash));
      if (pieces.length > 0) this.reportHandler?.(pieces);
    } catch (exception) {
      host.console.error('mgrSdk._temp_upload_statistics has error!', exception);
    }
  }
}
