import { useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { InFront } from '#/core/navigation/inFront';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { Fallible } from '#/design/components/Fallible';
import { WithTopLayer } from '#/design/topLayer';
import { useScreenFocus } from '#/platform/screenFocus';

/** Around each screen: the sheets and windows that it opens lie in here, and go and come back with it. */
export function StackScreen({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  useScreenFocus(isInFront);
  return (
    <InFront when={isInFront}>
      <Fallible>
        <WithTopLayer>{children}</WithTopLayer>
      </Fallible>
      <EarlyPressShield isThere={isInFront} />
    </InFront>
  );
}
