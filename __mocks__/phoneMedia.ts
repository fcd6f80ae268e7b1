// What the native modules in modules/phone-media do, as far as tests need it.
const PhoneClock = {
  wait: (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
};

Object.assign(globalThis.expo.modules, { PhoneClock });
