import { EventDispatcher } from '../events';
import { guarded } from '../loop';

/** Text frames over a WebSocket. It opens when it is created; `data` brings one frame. */
export class SocketClient extends EventDispatcher<{ open: void; data: string; close: void; error: void }> {
  readonly #socket: WebSocket;

  constructor(address: string) {
    super();
    this.#socket = new WebSocket(address);
    this.#socket.onopen = () => guarded(() => this.event('open'));
    this.#socket.onmessage = ({ data }) => guarded(() => this.event('data', String(data)));
    this.#socket.onclose = () => guarded(() => this.event('close'));
    this.#socket.onerror = () => guarded(() => this.event('error'));
  }
  /** Frames sent before it is open are lost. */
  send(text: string): void {
    if (this.#socket.readyState === WebSocket.OPEN) this.#socket.send(text);
  }
  close(): void {
    this.#socket.close();
  }
}
