import '#/shell/headStart';
import 'expo-router/entry';
import { registerPlaybackService } from '#/features/playback/PlaybackService';

registerPlaybackService();
