import { expect, test, vi } from 'vitest';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { Label, Sprite, stage } from '../../../../platform';
import { step } from '../../../../platform/testing';
import { JudgeRow } from './JudgeRow';

test('each judge comes in with an effect, but none plays over the next screen if the player has left', () => {
  const shine = vi.spyOn(mgrAlert, 'playParticleEffect').mockReturnValue(null);
  const screen = stage.addChild(new Sprite());
  const judge = () => ({ head: screen.addChild(new Sprite()), mark: new Label() });
  const row = new JudgeRow([judge(), judge(), judge()]);
  row.comeIn([], [3, 4, 5]);
  step(0.4);
  expect(shine).toHaveBeenCalledTimes(1);
  screen.destroy();
  step(2);
  expect(shine).toHaveBeenCalledTimes(1);
});
