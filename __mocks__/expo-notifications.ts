// A phone on which nobody has been asked, and nothing arrives.
export const AndroidImportance = { MAX: 7 };
export const AndroidNotificationVisibility = { PUBLIC: 1 };
export const AndroidNotificationPriority = { MAX: 'max' };

const permission = { status: 'undetermined', canAskAgain: true };
export const getPermissionsAsync = async () => permission;
export const requestPermissionsAsync = async () => permission;
export const getExpoPushTokenAsync = async () => ({ data: 'token' });

const listen = () => ({ remove: () => {} });
export const addPushTokenListener = listen;
export const addNotificationResponseReceivedListener = listen;
export const getLastNotificationResponse = () => null;
export const clearLastNotificationResponse = () => {};

export const setNotificationHandler = () => {};
export const setNotificationChannelAsync = async () => null;
export const scheduleNotificationAsync = async () => 'alert';
export const dismissAllNotificationsAsync = async () => {};
