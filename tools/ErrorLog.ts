/** What the game and the browser log when a file fails to load; the last one when it is a clip. */
export const FAILED_LOAD =
  /failed to load|资源加载错误|loadOneByOne error|mgrRes\.loadRes load|Failed to load resource|未知动画/;

/** All that the game may log while files are lost. */
export const LOSSES = [
  FAILED_LOAD,
  /it lacks/,
  /动画/,
  /找不到/,
  /holds no/,
  /is no \w+ file/,
  /资源加载异常/,
  /未加载/,
  /duration <= 0/,
];

/** The errors of a game under test. Each of them fails the test, unless the test has said that it may come. */
export class ErrorLog {
  private lines: string[] = [];
  private allowed: RegExp[] = [];
  /** The expected errors that have not come yet. */
  private awaited: RegExp[] = [];

  add(line: string): void {
    this.lines.push(line);
  }

  /** Errors like these may come. */
  allow(...patterns: RegExp[]): void {
    this.allowed.push(...patterns);
  }
  /** An error like each of these must come before the test ends. */
  expect(...patterns: RegExp[]): void {
    this.allow(...patterns);
    this.awaited.push(...patterns);
  }

  /** Returns the errors that were not allowed, each once, and forgets them. */
  take(): string[] {
    const lines = [...new Set(this.lines.splice(0))];
    this.awaited = this.awaited.filter((pattern) => !lines.some((line) => pattern.test(line)));
    return lines.filter((line) => !this.allowed.some((pattern) => pattern.test(line)));
  }
  /** Throws if there are errors that were not allowed. */
  check(): void {
    const lines = this.take();
    if (lines.length > 0) throw new Error(`The game had errors:\n${lines.join('\n')}`);
  }
  /** Checks for the last time, including that all expected errors have come. After that the log is empty again. */
  finish(): void {
    try {
      this.check();
      if (this.awaited.length > 0) throw new Error(`These errors were expected and did not come: ${this.awaited}`);
    } finally {
      this.allowed = [];
      this.awaited = [];
    }
  }
}
