import { PATIENCE_MS, PlayedPage } from '../PlayedPage';

/** Runs before the game, and keeps the errors until the page is asked for a value. */
export const KEEP_ERRORS = `{
  const errors = [];
  globalThis.takeErrors = () => errors.splice(0);
  const describe = (thing) => (thing instanceof Error ? thing + '\\n' + thing.stack : String(thing));
  const log = console.error;
  console.error = (...parts) => {
    errors.push(parts.map(describe).join(' '));
    log.apply(console, parts);
  };
  addEventListener('error', ({ error, message }) => message && errors.push('Uncaught ' + describe(error ?? message)));
  addEventListener('unhandledrejection', ({ reason }) => errors.push('Uncaught ' + describe(reason)));
}`;

interface Answer<Value> {
  readonly value: Value;
  readonly errors: readonly string[];
}

/** The game in a browser whose library runs scripts but does not report the page's errors. */
export abstract class OtherPage extends PlayedPage {
  protected abstract run(expression: string): Promise<unknown>;
  protected abstract load(): Promise<void>;

  async evaluate<Value>(expression: string): Promise<Value> {
    const answer = await this.run(
      `(async () => JSON.stringify({ value: (await (${expression})) ?? null, errors: takeErrors() }))()`,
    );
    const { value, errors }: Answer<Value> = JSON.parse(String(answer));
    for (const error of errors) this.errors.add(error);
    return value;
  }
  protected async find<Value>(expression: string): Promise<Value> {
    const found = await this.evaluate<Value | null>(`new Promise((done) => {
      const end = Date.now() + ${PATIENCE_MS};
      const look = () => {
        const value = ${expression};
        if (value || Date.now() > end) done(value);
        else setTimeout(look, 20);
      };
      look();
    })`);
    if (!found) throw new Error(`This took more than ${PATIENCE_MS} ms`);
    return found;
  }
  async reload(): Promise<void> {
    // This takes the errors, which would be lost with the page.
    await this.evaluate('null');
    await this.load();
  }
}
