import { View } from 'react-native';

import type { HealthQuestionData } from '@/core/health-questions/questions';

interface HealthQuestionProps {
  data: HealthQuestionData;
  onNext: () => Promise<void>;
}

export const HealthQuestion = ({ data }: HealthQuestionProps) => <View testID={`healthQuestion-${data.tag}`} />;
