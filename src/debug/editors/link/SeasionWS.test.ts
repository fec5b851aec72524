/*
 * Sends pieces of text through a plain event dispatcher in the role of the socket and checks which
 * messages `SeasionWS` reports, and in which order.
 */
import { expect, test, vi } from 'vitest';
import { EventDispatcher, type SocketClient } from '../../../platform';
import { SeasionWS } from './SeasionWS';

/**
 * The length counts UTF-16 units, as the reader does, not bytes: 猫 is one and 🐈 is two.
 */
const frame = (message: unknown) => {
  const body = JSON.stringify(message);
  return `{"dataLength":${body.length}}${body}`;
};
const cat = { route: 'cat', data: { name: '猫🐈' } };
const dog = { route: 'dog', data: {} };

// The empty piece adds no text, but makes the reader take the waiting frame, since it reads at
// most one per piece.
test.each([
  ['a whole frame', [frame(cat)], [cat]],
  ['pieces', [frame(cat).slice(0, 17), frame(cat).slice(17, 30), frame(cat).slice(30)], [cat]],
  ['two frames at once: the second waits', [frame(cat) + frame(dog), ''], [cat, dog]],
  ['a broken body between frames', ['{"dataLength":4}{"a"', frame(dog)], [dog]],
  ['a header without a length', ['{"size":4}', frame(dog)], [dog]],
])('reads %s', (_name, pieces, messages) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const socket = new EventDispatcher<{ data: string }>();
  const seasion = new SeasionWS();
  seasion.setSocket(socket as unknown as SocketClient);
  const heard: unknown[] = [];
  seasion.on('data', seasion, (message) => heard.push(message));
  for (const piece of pieces) socket.event('data', piece);
  expect(heard).toEqual(messages);
});
