import '#/platform/coveredScreens';
import '#/platform/phoneWidth';
import '#/platform/spaceKey';
import '#/shell/headStart';
import 'expo-router/entry';
import { registerPlaybackService } from '#/features/playback/PlaybackService';

registerPlaybackService();
