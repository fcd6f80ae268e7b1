import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** What the system says about the connection. `type` is "WIFI", "CELLULAR", "NONE" and so on. */
export type NetworkReading = NetworkState;

export const readNetwork = (): Promise<NetworkReading> => getNetworkStateAsync();

export function watchNetwork(listener: (reading: NetworkReading) => void): () => void {
  const subscription = addNetworkStateListener(listener);
  return () => subscription.remove();
}
