import { gzip, host, stage, toBase64, toUtf8 } from '../platform';
import { isDeveloper } from './isDeveloper';

/** The player and the build that a report comes from. */
interface Player {
  uid: string;
  channelName: string;
  gameVersion: string;
}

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

const STACK_FIELD = 4;
/** Makes a report that is too long shorter, step by step. */
const REDUCTIONS: ((fields: string[]) => string[])[] = [
  (fields) => fields.slice(0, 8),
  (fields) => fields.with(STACK_FIELD, fields[STACK_FIELD]!.slice(0, 1000)),
  (fields) => fields.with(STACK_FIELD, ''),
];

function pack(fields: string[]): string[] {
  let rest = fields;
  for (const reduce of [...REDUCTIONS, null]) {
    const text = toBase64(gzip(toUtf8(JSON.stringify(rest))), true);
    if (text.length <= MAX_PACKED) return text.match(new RegExp(`.{1,${PIECE_LENGTH}}`, 'g')) ?? [];
    if (reduce) rest = reduce(rest);
  }
  host.console.warn('上传数据超长', rest);
  return [];
}

/** Collects the errors of a run: prints each one, and sends every different one once. */
export class CrashReporter {
  private static instance: CrashReporter | null = null;

  private readonly reportedLog = new Set<string>();
  private readonly onWindow = host.userAgent.includes('Windows') && host.userAgent.includes('Chrome');
  private hookCallback: (() => Player) | null = null;
  private reportHandler: ((pieces: string[]) => void) | null = null;
  /** Errors of the start wait here until somebody can send them. */
  private waiting: Crash[] = [];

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

  /** The native shell reports its errors here. */
  _native_onerror(location: string, line: number, message: string, stack: string) {
    this.onError({ message, stack, location, line, col: 0 });
  }

  /** Reports a crash. It never throws, since it is called where an error has just been caught. */
  onError(crash: Crash) {
    try {
      this.report(crash);
    } catch (exception) {
      host.console.error('CrashReporter.onError has exception:', exception);
    }
  }

  private report(crash: Crash) {
    const short = { ...crash, stack: crash.stack.slice(0, MAX_STACK) };
    this.print(this.fieldsOf(short));
    const key = crash.message + crash.location;
    if (this.reportedLog.has(key)) {
      host.console.log('当前crash信息已上报！');
      return;
    }
    this.reportedLog.add(key);
    if (this.reportHandler) this.upload(short);
    else this.waiting.push(short);
  }

  private fieldsOf({ message, stack, location, line, col }: Crash): string[] {
    const player = this.hookCallback?.() ?? { uid: '', channelName: '', gameVersion: 'none' };
    return [
      player.uid,
      player.channelName,
      player.gameVersion,
      message,
      stack,
      location,
      `${line}`,
      `${col}`,
      host.userAgent,
      `${host.screenWidth}x${host.screenHeight}`,
      `${stage.width}x${stage.height}`,
      GIT_HASH,
    ];
  }

  private print(fields: string[]) {
    const labels =
      'uid channelName gameVersion message stack location line col userAgent deviceSize viewSizeStr gitHash'.split(' ');
    const lines = labels.map((label, index) => `  ${label}:${fields[index]}`);
    host.console[this.onWindow ? 'error' : 'log'](['CrashReport.onError:', ...lines].join('\n'));
  }

  private upload(crash: Crash) {
    try {
      if (isDeveloper()) {
        host.console.error('开发模式不需要上报数据');
        return;
      }
      const pieces = pack(this.fieldsOf(crash));
      if (pieces.length > 0) this.reportHandler?.(pieces);
    } catch (exception) {
      host.console.error('mgrSdk._temp_upload_statistics has error!', exception);
    }
  }
}
