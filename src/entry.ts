import '#/shell/headStart';
import 'expo-router/entry';
