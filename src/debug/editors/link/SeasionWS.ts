import { Logger } from '../../../core/Logger';
import { EventDispatcher, type SocketClient } from '../../../platform';

/** Matches the header of a frame, which gives the length of the body that follows it. */
const HEADER = /\{.+?\}/;

interface SeasionEvents {
  open: void;
  close: void;
  error: void;
  /** A message has arrived. */
  data: object;
}

/**
 * Messages over a socket. Each is a frame: the header `{"dataLength":N}`, followed by N characters of JSON. A frame may
 * arrive in several pieces; if a second frame arrives with the first, it waits for the next piece.
 */
export class SeasionWS extends EventDispatcher<SeasionEvents> {
  private socket: SocketClient | null = null;
  private revDataBuffer = '';
  /** The length of the body that comes next. Null until its header has arrived. */
  private dataLength: number | null = null;

  setSocket(socket: SocketClient) {
    this.socket = socket;
    socket.on('open', this, () => this.event('open'));
    socket.on('error', this, () => this.event('error'));
    socket.on('data', this, this.receive);
    socket.on('close', this, () => {
      Logger.log('seasion断开连接');
      this.event('close');
    });
  }
  write(message: object) {
    const body = JSON.stringify(message);
    this.socket?.send(JSON.stringify({ dataLength: body.length }) + body);
  }
  /** @public For an editor that ends the connection itself. */
  close() {
    this.socket?.close();
  }

  private receive(text: string) {
    this.revDataBuffer += text;
    if (this.dataLength === null) this.readHead();
    if (this.dataLength !== null && this.revDataBuffer.length >= this.dataLength) this.readData(this.dataLength);
  }
  private readHead() {
    const header = this.revDataBuffer.match(HEADER)?.[0];
    if (!header) return;
    this.revDataBuffer = this.revDataBuffer.replace(header, '');
    const dataLength = parse(header)?.dataLength;
    // Without a length this is not a header.
    if (typeof dataLength === 'number') this.dataLength = dataLength;
  }
  private readData(length: number) {
    const body = this.revDataBuffer.slice(0, length);
    this.revDataBuffer = this.revDataBuffer.slice(length);
    this.dataLength = null;
    const message = parse(body);
    if (message) this.event('data', message);
  }
}

function parse(text: string): Record<string, unknown> | null {
  try {
    return JSON.parse(text);
  } catch (error) {
    Logger.error('ST_READ_DATA error:', error);
    return null;
  }
}
