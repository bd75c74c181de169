import { StyleSheet, View } from 'react-native';

import { Center } from '@/developer/catalogue/fixtures/Center';
import { log } from '@/developer/catalogue/log';
import type { StoryModule } from '@/developer/catalogue/story';

import { HealthVASForm } from './HealthVASForm';
import { VASScale } from './VASScale';

export const scaleStories: StoryModule = {
  kind: 'HealthReports',
  wrappers: [Center],
  stories: {
    VASScale: () => (
      <View style={styles.area}>
        <VASScale onUpdateSelection={() => log('Selection updated')} />
      </View>
    ),
    HealthVASForm: () => (
      <View style={styles.area}>
        <HealthVASForm form={{ dirty: [], selections: {} }} onUpdateForm={() => log('onUpdateForm')} onNext={() => log('onNext')} />
      </View>
    ),
  },
};

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, padding: 20 } });
