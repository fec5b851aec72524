/**
 * Spreads slow work over the processor cores. The process that runs the builders keeps one worker for each core, and
 * all builders send their jobs there, so that the machine is fully used but not overloaded.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

/** A request to call the default export of a module. */
export interface Order {
  readonly id: number;
  readonly module: string;
  readonly values: readonly unknown[];
}
export interface Answer {
  readonly id: number;
  readonly result?: unknown;
  readonly error?: string;
}

/** The environment variable that tells a builder that its parent accepts orders. */
const HAS_WORKERS = 'CONTENT_HAS_WORKERS';
const WORKER = new URL('./worker.ts', import.meta.url);

const awaited = new Map<number, (answer: Answer) => void>();
let lastId = 0;

function onAnswer(answer: Answer) {
  awaited.get(answer.id)?.(answer);
  awaited.delete(answer.id);
  // A process that listens to its parent would never end.
  if (awaited.size === 0) process.off('message', onAnswer);
}

function order(module: string, values: readonly unknown[]): Promise<unknown> {
  return new Promise((done, fail) => {
    lastId += 1;
    if (awaited.size === 0) process.on('message', onAnswer);
    awaited.set(lastId, ({ result, error }) => (error === undefined ? done(result) : fail(new Error(error))));
    process.send?.({ id: lastId, module, values } satisfies Order);
  });
}

/**
 * Makes a function run on any free core. It must be the default export of its module, and its arguments and result must
 * be plain data: `export default onAnyCore(import.meta.url, async (name: string) => ...)`.
 */
export function onAnyCore<Values extends readonly unknown[], Result>(
  module: string,
  work: (...values: Values) => Promise<Result>,
): (...values: Values) => Promise<Result> {
  return process.env[HAS_WORKERS] ? (...values) => order(module, values) as Promise<Result> : work;
}

/** The workers. Each starts when it is first needed: a build in which nothing has changed starts none. */
export class Cores {
  /** How many jobs were ordered, and how many of them are done. */
  readonly progress = { ordered: 0, done: 0 };

  private readonly workers = new Set<ChildProcess>();
  private readonly idle: ChildProcess[] = [];
  /** The orders of each builder on which nobody works yet. */
  private readonly waiting = new Map<ChildProcess, Order[]>();

  /** Starts a builder whose jobs run here. */
  fork(script: string): ChildProcess {
    const builder = fork(script, { serialization: 'advanced', env: { ...process.env, [HAS_WORKERS]: '1' } });
    const orders: Order[] = [];
    this.waiting.set(builder, orders);
    builder.on('message', (order: Order) => {
      this.progress.ordered += 1;
      orders.push(order);
      this.handOut();
    });
    // After a failure, nobody waits for the rest of its orders.
    builder.once('exit', () => this.waiting.delete(builder));
    return builder;
  }

  close() {
    for (const worker of this.workers) worker.kill();
  }

  /** The builder with the fewest orders comes first, so that nobody waits for thousands of pictures. */
  private nextJob() {
    const builders = [...this.waiting].filter(([, orders]) => orders.length > 0);
    const [first] = builders.sort(([, one], [, other]) => one.length - other.length);
    return first && { builder: first[0], order: first[1].shift()! };
  }

  private handOut() {
    const hasRoom = this.idle.length > 0 || this.workers.size < availableParallelism();
    const job = hasRoom && this.nextJob();
    if (!job) return;
    const { order, builder } = job;
    const worker = this.idle.pop() ?? this.startWorker();

    const finish = (answer: Answer) => {
      this.progress.done += 1;
      if (builder.connected) builder.send(answer);
      this.handOut();
    };
    const onExit = () => finish({ id: order.id, error: `The process that worked on ${order.module} has ended.` });
    worker.once('exit', onExit);
    worker.once('message', (answer: Answer) => {
      worker.off('exit', onExit);
      this.idle.push(worker);
      finish(answer);
    });
    worker.send(order);
  }

  private startWorker(): ChildProcess {
    const worker = fork(WORKER, { serialization: 'advanced' });
    this.workers.add(worker);
    worker.once('exit', () => this.workers.delete(worker));
    return worker;
  }
}
