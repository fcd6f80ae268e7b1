import { once } from 'node:events';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { Transform } from 'node:stream';

/** A port whose server can break down without a word, and at which another one can take over. */
export async function startRelay(firstTarget: number, latencyMs = 0) {
  const latency = () =>
    new Transform({
      transform: (chunk, _encoding, pass) => void setTimeout(() => pass(null, chunk), latencyMs),
    });
  let target = firstTarget;
  const sockets = new Set<Socket>();
  const relay = createServer((client) => {
    const server = connect(target, '127.0.0.1');
    for (const socket of [client, server]) {
      sockets.add(socket);
      socket
        .on('error', () => {})
        .on('close', () => {
          sockets.delete(socket);
          client.destroy();
          server.destroy();
        });
    }
    client.pipe(latency()).pipe(server).pipe(latency()).pipe(client);
  });
  await once(relay.listen(0), 'listening');
  const { port } = relay.address() as AddressInfo;
  return {
    port,
    async crash() {
      const closed = once(relay, 'close');
      relay.close();
      for (const socket of sockets) socket.destroy();
      await closed;
    },
    async resume(nextTarget: number) {
      target = nextTarget;
      await once(relay.listen(port), 'listening');
    },
  };
}
