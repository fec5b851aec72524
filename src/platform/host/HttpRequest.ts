import { system } from '#system';
import { fromUtf8 } from '../codecs';
import { EventDispatcher } from '../events';
import { guarded } from '../loop';

/**
 * One request. Sends `COMPLETE` with every response, whatever its `status`, and `ERROR` with a reason if there was
 * none.
 */
export class HttpRequest extends EventDispatcher<{ COMPLETE: string | Uint8Array; ERROR: string }> {
  /** Milliseconds; 0 waits forever. Set it before `send`. */
  timeout = 0;
  #status = 0;
  #end = () => {};

  /** The status of the last response, such as 200; 0 without one. */
  get status(): number {
    return this.#status;
  }

  send(
    url: string,
    data: string | Uint8Array | null = null,
    method: 'get' | 'post' = 'get',
    type: 'text' | 'buffer' = 'text',
    headers: Readonly<Record<string, string>> = {},
  ): void {
    this.abort();
    this.#status = 0;
    const stop = system.ask({ url, method, headers, data }, (status, bytes) => {
      system.clearTimeout(timeout);
      this.#status = status;
      guarded(() => {
        if (status === 0) this.event('ERROR', 'no answer');
        else this.event('COMPLETE', type === 'text' ? fromUtf8(bytes) : bytes);
      });
    });
    const timeout = this.timeout > 0 ? system.setTimeout(() => this.#giveUp(), this.timeout) : 0;
    this.#end = () => {
      system.clearTimeout(timeout);
      stop();
    };
  }
  #giveUp() {
    this.abort();
    guarded(() => this.event('ERROR', 'timeout'));
  }

  /** Ends the request without an event. */
  abort(): void {
    this.#end();
    this.#end = () => {};
  }
}
