/*
 * Answers for React Native's animation module without moving anything. Starting an animation plans
 * its end and puts a function under its id in `running`; the timer or `stopAnimation`, whichever
 * comes first, calls that function, which tells the app whether it finished. The module's other
 * methods do nothing.
 */
import type { AppFunction, AppValue } from '../engine';
import type { Answers } from '../exposed';
import type { RunningApp } from '../runningApp';

const FRAME_MS = 16;
/** For an animation without frames of its own, such as a spring. */
const USUAL_FRAMES = 20;

const nothing = () => {};

/** React Native's own animations, which Android runs: nothing moves here, but each ends in its time. */
export function nativeAnimationAnswers(app: RunningApp): Answers {
  const running = new Map<number, (isFinished: boolean) => void>();

  return {
    startAnimatingNode(id: number, _node: number, { frames, toValue }: AppValue, tell: AppFunction) {
      // 60 frames take 60 * 16 = 960 ms; without frames it is 20 * 16 = 320 ms.
      const callOff = app.later((frames?.length ?? USUAL_FRAMES) * FRAME_MS, () => running.get(id)?.(true));
      running.set(id, (finished) => {
        callOff();
        // Removed before the app is told, so that an animation it then starts under the same id
        // keeps its entry. A later stop finds nothing and tells nothing twice.
        running.delete(id);
        app.engine.call(tell, { finished, value: toValue });
      });
    },
    stopAnimation: (id: number) => running.get(id)?.(false),
    getValue: (_node: number, tell: AppFunction) => tell(0),
    ...Object.fromEntries(
      [
        'addAnimatedEventToView',
        'addListener',
        'connectAnimatedNodes',
        'connectAnimatedNodeToView',
        'connectAnimatedNodeToShadowNodeFamily',
        'createAnimatedNode',
        'disconnectAnimatedNodeFromView',
        'disconnectAnimatedNodes',
        'dropAnimatedNode',
        'extractAnimatedNodeOffset',
        'finishOperationBatch',
        'flattenAnimatedNodeOffset',
        'removeAnimatedEventFromView',
        'removeListeners',
        'restoreDefaultValues',
        'setAnimatedNodeOffset',
        'setAnimatedNodeValue',
        'startListeningToAnimatedNodeValue',
        'startOperationBatch',
        'stopListeningToAnimatedNodeValue',
        'updateAnimatedNodeConfig',
      ].map((name) => [name, nothing]),
    ),
  };
}
