import { AnimatedToast, type ToastProps } from './AnimatedToast';

/** The `bottomOffset` that leaves a large button at the foot of a form free. */
export const ABOVE_SUBMIT = 116;

/** A short notice at the bottom of its screen. The caller clears `visible` in `onDismiss`. */
export function ErrorToast({ visible, ...toast }: ToastProps & { visible: boolean }) {
  return visible ? <AnimatedToast {...toast} /> : null;
}
