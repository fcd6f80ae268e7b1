export const getNetworkStateAsync = async () => ({ type: 'WIFI', isConnected: true });
export const addNetworkStateListener = () => ({ remove: () => {} });
