import { checkAutoplayAllowed } from './autoplay';

it.each([
  [true, false, false, false, 'CELLULAR', true],
  [true, true, false, false, 'WIFI', true],
  [true, true, false, false, null, true],
  [true, true, false, false, 'BLUETOOTH', false],
  [false, false, false, false, 'WIFI', false],
  [true, false, true, false, 'WIFI', false],
  [true, false, false, true, 'WIFI', false],
])(
  'enabled %p, Wi-Fi only %p, data saver %p, less motion %p, on %p: %p',
  (on, wifi, saver, still, network, may) => {
    expect(checkAutoplayAllowed(on, wifi, saver, still, network)).toBe(may);
  },
);
