import { Logger } from '../../../core/Logger';
import { EventDispatcher, type SocketClient } from '../../../platform';

const ST_READ_HEAD = 1;
const ST_READ_DATA = 2;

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
  private readState = ST_READ_HEAD;
  private dataLength = 0;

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
    if (this.readState === ST_READ_HEAD) this.readHead();
    if (this.readState === ST_READ_DATA && this.revDataBuffer.length >= this.dataLength) this.readData();
  }
  private readHead() {
    const header = this.revDataBuffer.match(HEADER)?.[0];
    if (!header) return;
    this.revDataBuffer = this.revDataBuffer.replace(header, '');
    const dataLength = parse(header)?.dataLength;
    // Without a length this is not a header.
    if (typeof dataLength !== 'number') return;
    this.dataLength = dataLength;
    this.readState = ST_READ_DATA;
  }
  private readData() {
    const body = this.revDataBuffer.slice(0, this.dataLength);
    this.revDataBuffer = this.revDataBuffer.slice(this.dataLength);
    this.readState = ST_READ_HEAD;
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
