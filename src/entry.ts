import '#/platform/spaceKey';
import 'expo-router/entry';
