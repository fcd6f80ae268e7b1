// What the native modules in modules/phone-media do, as far as tests need it.
const PhoneClock = {
  wait: (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
};

const PhoneUploads = { begin: () => {}, end: () => {} };

Object.assign(globalThis.expo.modules, { PhoneClock, PhoneUploads });
