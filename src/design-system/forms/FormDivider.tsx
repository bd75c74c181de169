import { View } from 'react-native';

import { dark_blue } from '../tokens/colors';

/** The thin line between the sections of a form. */
export function FormDivider() {
  return <View style={{ height: 1, marginVertical: 25, backgroundColor: dark_blue._10 }} />;
}
