import '#/platform/phoneWidth';
import 'expo-router/entry';
import { registerPlaybackService } from '#/features/playback/PlaybackService';

registerPlaybackService();
