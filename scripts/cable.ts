// A phone by cable, through Android's `adb`.
import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

const { ANDROID_HOME } = process.env;
const ADB = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools', 'adb') : 'adb';

const adb = (...args: string[]) => spawnSync(ADB, args, { encoding: 'utf8' });

/**
 * Starts the service behind `adb`, if there is one. Expo's commands end it when they have had to start it themselves, and
 * with it the phone's way to this machine.
 */
export const startAdb = (): void => void adb('start-server');

/** Leads these ports of each phone on a cable to this machine. Answers with how many phones there are. */
export function leadThroughCable(ports: number[]): number {
  const phones = Array.from(
    (adb('devices').stdout ?? '').matchAll(/^(\S+)\tdevice$/gm),
    ([, name = '']) => name,
  );
  for (const phone of phones) {
    for (const port of ports) adb('-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`);
  }
  return phones.length;
}
