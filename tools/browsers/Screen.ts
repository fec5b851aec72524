import { type ChildProcess, spawn } from 'node:child_process';
import { zoneAtNoon } from '../noon';

/** An invisible screen. Firefox and WebKit draw no WebGL without a screen. */
export class Screen {
  private constructor(
    private readonly server: ChildProcess,
    /** The environment for a program that should draw there. */
    readonly environment: Record<string, string>,
  ) {}

  static async open(): Promise<Screen> {
    const server = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1280x1280x24', '-terminate'], {
      stdio: ['ignore', 'pipe', 'ignore'],
    });
    process.once('exit', () => server.kill());
    const display = await new Promise<string>((found, fail) => {
      server.stdout.once('data', (line) => found(`:${String(line).trim()}`));
      server.once('error', fail);
      server.once('exit', (code) => fail(new Error(`Xvfb has ended with ${code}`)));
    });
    const known = Object.entries(process.env).filter((entry): entry is [string, string] => entry[1] !== undefined);
    return new Screen(server, { ...Object.fromEntries(known), DISPLAY: display, TZ: zoneAtNoon() });
  }

  close(): void {
    this.server.kill();
  }
}
