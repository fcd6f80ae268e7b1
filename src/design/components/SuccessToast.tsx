/*
 * Mounts an AnimatedToast in the success tone while `visible` is true, and nothing otherwise.
 */
import { AnimatedToast, type ToastProps } from './AnimatedToast';

export function SuccessToast({ visible, ...toast }: Omit<ToastProps, 'tone'> & { visible: boolean }) {
  return visible ? <AnimatedToast {...toast} tone="success" /> : null;
}
