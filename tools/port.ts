import { type AddressInfo, createServer, type Server } from 'node:net';

/** Returns one line that says why no server can listen on a port, or null if one can. */
export function whyNotListen(port: number, host = 'localhost'): Promise<string | null> {
  if (!Number.isInteger(port) || port < 0 || port > 65_535) return Promise.resolve('A port is a number up to 65535.');
  return new Promise((answer) => {
    const server = createServer();
    server.once('error', ({ code, message }: NodeJS.ErrnoException) => {
      answer(
        code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another: npm start -- --port ${port + 1}` : message,
      );
    });
    server.listen(port, host, () => server.close(() => answer(null)));
  });
}

/** Lets a server listen to this machine only, and returns its address. Without a port it gets a free one. */
export async function listen(server: Server, port = 0): Promise<string> {
  await new Promise<void>((ready) => server.listen(port, '127.0.0.1', ready));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}
