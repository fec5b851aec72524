import { SocketClient } from '../../platform';
import { CVSDK } from './CVSDK';

/** How the console at the other end knows the kinds of lines. */
const KINDS = { log: 1, warn: 2, error: 3 } as const;

/** Sends what the console shows to a developer's machine: phones have no console to look at. */
class LanConsole {
  private socket: SocketClient | null = null;
  /** Lines from before the connection stands. */
  private waiting: string[] | null = null;

  /** `onChange` hears when it begins to work and when it ends. */
  start(address: string, onChange: (isOpen: boolean) => void) {
    if (this.socket || !address) return;
    const socket = connect(`ws://${address}:3002/websocket/test`);
    if (!socket) return;
    this.socket = socket;
    this.waiting = [];
    const end = () => {
      if (this.socket === socket) this.socket = null;
      onChange(false);
    };
    socket.on('open', this, () => {
      for (const line of this.waiting ?? []) socket.send(line);
      this.waiting = null;
      onChange(true);
    });
    socket.on('close', this, end);
    socket.on('error', this, end);
  }
  close() {
    this.socket?.close();
    this.socket = null;
  }

  send(kind: keyof typeof KINDS, data: readonly unknown[]) {
    if (!this.socket) return;
    const line = encode({ type: KINDS[kind], data });
    if (this.waiting) this.waiting.push(line);
    else this.socket.send(line);
  }
}
export const lanConsole = new LanConsole();

/** Null when the address is none. */
function connect(address: string) {
  try {
    return new SocketClient(address);
  } catch (error) {
    CVSDK.console.error('局域网调试错误:', error);
    return null;
  }
}

/** Not everything that is logged can be written down. */
function encode(line: object): string {
  try {
    return JSON.stringify(line);
  } catch (error) {
    return JSON.stringify({ type: KINDS.error, data: String(error) });
  }
}
