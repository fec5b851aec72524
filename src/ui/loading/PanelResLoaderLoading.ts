import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import type { ResLoader } from '../../core/load/ResLoader';
import { PanelLoadingBase } from './PanelLoadingBase';

/** Runs the loader of its context and shows its progress. */
export class PanelResLoaderLoading<Context extends { loader?: ResLoader }> extends PanelLoadingBase<Context> {
  /** A loader disposes of itself when it has ended. */
  protected override get isWorkDone() {
    return this.context.loader?.destroyed ?? true;
  }

  /** Starts the loader of the context. Returns false if there is none. */
  protected startLoader(): boolean {
    const { loader } = this.context;
    if (!loader) {
      Logger.error('PanelSPELoading 参数异常.');
      return false;
    }
    loader.setLoadingCallback(
      () => _G.sendMsg('RES_LOAD_END'),
      (progress) => _G.sendMsg('RES_LOAD_PROGRESS', progress),
    );
    _G.sendMsg('RES_LOAD_START');
    loader.loadAll();
    return true;
  }
}
