import { createSocket } from 'node:dgram';

/** Where others in the network, such as a phone, reach this machine. `NETWORK_ADDRESS` holds over what is found here. */
export function ownAddress(): Promise<string> {
  const { NETWORK_ADDRESS } = process.env;
  if (NETWORK_ADDRESS) return Promise.resolve(NETWORK_ADDRESS);

  // Machines with Docker or a VPN have several addresses; a phone shares the network of the way out. Nothing is sent.
  return new Promise((resolve) => {
    const socket = createSocket('udp4');
    const answer = (address: string) => {
      socket.close();
      resolve(address);
    };
    socket.once('error', () => answer('localhost'));
    socket.connect(53, '1.1.1.1', () => answer(socket.address().address));
  });
}
