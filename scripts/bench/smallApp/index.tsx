import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { usePoppinsFonts } from '../../../src/shell/fonts';

/** The least that the app's technology can show: one text, once the app's fonts have come. */
function SmallApp() {
  const [hasFonts] = usePoppinsFonts();
  return hasFonts && <Text style={{ fontFamily: 'Poppins_SemiBold' }}>Tolvenrik</Text>;
}

registerRootComponent(SmallApp);
