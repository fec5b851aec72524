import type { ResLoader } from '../load/ResLoader';
import { type Handlers, MsgHandler } from '../MsgHandler';

/** A scene: the files to load before it starts, and what happens then. */
export abstract class SceneBase<Params = unknown> {
  private readonly msgHandler = new MsgHandler();

  /** The loader with the scene's files, or null if there is nothing to load. */
  abstract getResLoader(): ResLoader | null;
  abstract onEnter(params: Params): void;
  onExit() {}

  /** Registers message handlers, which start to listen at once. */
  protected registerMsg(handlers: Handlers) {
    this.msgHandler.registerMsg(handlers);
  }
  /** @public For a scene that another one follows. */
  protected stopMsgHandler() {
    this.msgHandler.stopProcMsg();
  }
}
