import '#/platform/coveredScreens';
import '#/platform/phoneWidth';
import '#/platform/spaceKey';
import 'expo-router/entry';
import { registerPlaybackService } from '#/features/playback/PlaybackService';

registerPlaybackService();
