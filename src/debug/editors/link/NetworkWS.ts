import { Logger } from '../../../core/Logger';
import { SocketClient } from '../../../platform';
import { SeasionWS } from './SeasionWS';

export class NetworkWS {
  /** Opens a connection, which reports later whether it worked. Returns null if it cannot even be tried. */
  static newSeasion(host: string, port: number): SeasionWS | null {
    const address = `ws://${host}:${port}`;
    Logger.log('连接地址:', address);
    try {
      const seasion = new SeasionWS();
      seasion.setSocket(new SocketClient(address));
      return seasion;
    } catch (error) {
      Logger.warn('NetworkWS.newSeasion:', error);
      return null;
    }
  }
}
