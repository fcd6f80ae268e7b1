export const ACCESSIBILITY_ROLE = {
  BUTTON: 'button',
  TAB: 'tab',
  SWITCH: 'switch',
  IMAGE: 'image',
  ADJUSTABLE: 'adjustable',
} as const;
