import { SocketClient } from '../../platform';
import { CVSDK } from './CVSDK';
import { type LineKind, mirrorConsole } from './consoleGate';

/** The numbers that the receiving console uses for the kinds of lines. */
const KINDS = { log: 1, warn: 2, error: 3 } as const;

/** Sends the console's lines to a developer's machine, because phones have no console. */
export class LanConsole {
  private socket: SocketClient | null = null;
  /** The lines that wait for the connection. Null once it is open. */
  private waiting: string[] | null = null;

  /** `onChange` runs when the mirror starts to work and when it ends. */
  constructor(private readonly onChange: (isOpen: boolean) => void) {}

  /** Connects to the machine with this address, unless there is a connection already. */
  start(address: string) {
    if (this.socket) return;
    CVSDK.console.log('console_lan_id:', address);
    const socket = connect(address);
    if (!socket) return;
    this.socket = socket;
    this.waiting = [];
    mirrorConsole((kind, values) => this.send(kind, values));

    socket.on('open', this, () => {
      for (const line of this.waiting ?? []) socket.send(line);
      this.waiting = null;
      CVSDK.console.log('Connection open ...');
      this.onChange(true);
    });
    socket.on('data', this, (text) => CVSDK.console.log('Received Message:', text));
    socket.on('close', this, () => {
      this.close();
      CVSDK.console.log('Connection closed');
    });
    socket.on('error', this, () => {
      this.close();
      CVSDK.console.error('Connection onerror:', address);
    });
  }

  close() {
    // Late events of this socket must not end the next one.
    this.socket?.offAll();
    this.socket?.close();
    this.socket = null;
    mirrorConsole(null);
    this.onChange(false);
  }

  private send(kind: LineKind, values: readonly unknown[]) {
    const line = encode(kind, values);
    if (this.waiting) this.waiting.push(line);
    else this.socket?.send(line);
  }
}

function connect(address: string): SocketClient | null {
  if (!address) {
    CVSDK.console.log('不支持WebSocket局域网调试');
    return null;
  }
  CVSDK.console.log('支持WebSocket局域网调试');
  try {
    return new SocketClient(`ws://${address}:3002/websocket/test`);
  } catch (error) {
    CVSDK.console.error('局域网调试错误:', error);
    return null;
  }
}

/** For values that JSON cannot contain, the resulting error is sent instead. */
function encode(kind: LineKind, values: readonly unknown[]): string {
  const data = values.map((value) => (value instanceof Error ? (value.stack ?? `${value}`) : value));
  try {
    return JSON.stringify({ type: KINDS[kind], data });
  } catch (error) {
    return JSON.stringify({ type: KINDS.error, data: String(error) });
  }
}
