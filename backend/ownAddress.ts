import { networkInterfaces } from 'node:os';

/** Where others in the network, such as a phone, reach this machine. */
export function ownAddress(): string {
  const networks = Object.values(networkInterfaces()).flat();
  return networks.find((network) => network?.family === 'IPv4' && !network.internal)?.address ?? 'localhost';
}
