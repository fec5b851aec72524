import type { Reply } from '../../src/sdk/bridge/mgrNative';
import type { Game } from './Game';

type Hear = (reply: Reply) => void;

/** From now on `take` gets the channel's answers, and the game hears those that it passes on. Gives the way back. */
export function takeAnswers({ registry: { SDKBridge } }: Game, take: (reply: Reply, pass: Hear) => void): () => void {
  const hear: Hear = Reflect.get(SDKBridge, 'recieveFromSdk').bind(SDKBridge);
  Reflect.set(SDKBridge, 'recieveFromSdk', (reply: Reply) => take(reply, hear));
  return () => Reflect.set(SDKBridge, 'recieveFromSdk', hear);
}
