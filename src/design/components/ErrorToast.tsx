import { AnimatedToast, type ToastProps } from './AnimatedToast';

/** A short notice at the bottom of its screen. The caller clears `visible` in `onDismiss`. */
export function ErrorToast({ visible, ...toast }: ToastProps & { visible: boolean }) {
  return visible ? <AnimatedToast {...toast} /> : null;
}
