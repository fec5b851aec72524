/*
 * Runs the controller against a fake shell that records calls and keeps the registered callbacks.
 * Each row gives a system's class, callback and method names, and the same steps must produce them
 * in that order. Answers are then sent through the callback as the shell would.
 */
import { expect, test } from 'vitest';
import { toBase64, toUtf8 } from '../../platform';
import { CVNativeController } from './CVNativeController';

test.each([
  ['android', 'demo/CVNativeController', 'JAVACALLBACK', ['setCallFuncName', 'initCVSDK', 'sendMsgToSdk']],
  ['ios', 'CVNativeController', 'OCCALLBACK', ['setCallbackName:', 'initCVSDK:', 'sendMsgToSdk:']],
] as const)('the shell of %s is asked in its own way and answers in Base64', (system, className, callback, methods) => {
  const calls: string[][] = [];
  const ways: Record<string, (text: string) => void> = {};
  const answers: string[] = [];
  const controller = new CVNativeController({
    system,
    // Records before it throws, so three recorded calls prove that each failure was caught and the
    // next call still went out.
    call: (...call) => {
      calls.push(call);
      throw new Error('what the shell says to that does not stop the game');
    },
    register: (name, call) => {
      ways[name] = call;
    },
  });
  controller.start((text) => answers.push(text));
  controller.sendMsgToSdk('{"cmd":"/c/openShare"}');
  expect(calls.map(([name]) => name)).toEqual([className, className, className]);
  expect(calls.map(([, method]) => method)).toEqual(methods);
  expect(calls.at(-1)?.[2]).toBe('{"cmd":"/c/openShare"}');

  ways[callback]?.(toBase64(toUtf8('{"cmd":"/c/shareResult","data":"好"}')));
  // Braces are not Base64 characters, so decoding fails and the text must arrive unchanged.
  ways[callback]?.('{plain}');
  expect(answers).toEqual(['{"cmd":"/c/shareResult","data":"好"}', '{plain}']);
});
