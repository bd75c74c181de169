import { StyleSheet } from 'react-native';

import { dark_blue } from '../tokens/colors';

/** What the question forms have in common. */
export const FormStyles = StyleSheet.create({
  containerHeader: { marginBottom: 20, color: dark_blue._70 },
  header: { marginBottom: 15, color: dark_blue._80 },
  input: { marginTop: 10 },
  fillMessage: { marginTop: 54, marginBottom: 64, marginHorizontal: 16, textAlign: 'center', color: dark_blue._50 },
  errorMessage: { paddingBottom: 20 },
  multilineTextInput: { marginTop: 10, paddingTop: 8 },
});
