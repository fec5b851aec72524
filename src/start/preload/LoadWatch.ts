import type { Done } from '../../contracts/shared';
import { callAll } from '../../core/guarded';
import { Logger } from '../../core/Logger';
import { loader, type ResourceRequest, timer } from '../../platform';

/** Milliseconds between two rounds of answers. */
const ROUND = 20;

/**
 * Sits between the game and the loader after files were loaded in advance: logs which files were forgotten, and
 * delivers loaded files in rounds, the latest first.
 */
export class LoadWatch {
  private answers: Done[] = [];
  /** Whether loading in advance has ended. A file that is missing after that was forgotten. */
  isComplete = false;

  start() {
    const load = loader.load.bind(loader);
    const loadAll = loader.loadAll.bind(loader);
    loader.load = (url, type, complete, progress) => {
      this.tellForgotten([url], url);
      const later = (resource: Parameters<NonNullable<typeof complete>>[0]) => {
        if (resource === null) Logger.log('---> 资源load失败!', url);
        this.answers.push(() => complete?.(resource));
      };
      load(url, type, later, progress);
    };
    loader.loadAll = (requests, complete, progress) => {
      this.tellForgotten(requests, requests);
      const later = (success: boolean) => {
        if (!success) Logger.log('---> 资源load失败!', requests);
        this.answers.push(() => complete?.(success));
      };
      loadAll(requests, later, progress);
    };
    timer.loop(ROUND, this, this.answer);
  }

  private tellForgotten(requests: readonly (string | ResourceRequest)[], asked: unknown) {
    if (!this.isComplete) return;
    for (const request of requests) {
      const url = typeof request === 'string' ? request : request.url;
      if (loader.getRes(url) === null) Logger.warn('unpreload:', asked);
    }
  }
  private answer() {
    callAll('LoadWatch.answer', this.answers.splice(0).reverse());
  }
}
