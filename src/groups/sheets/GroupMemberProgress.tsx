import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';

import { useNativeDriver } from '@/design-system/content/animationDriver';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { blue, Colors, green } from '@/design-system/tokens/colors';

import type { GroupMemberWithProgress } from '../group';
import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const side = 44;
const thickness = 2;
const ring = { cx: side / 2, cy: side / 2, r: (side - thickness) / 2, strokeWidth: thickness, fill: 'none' };
const round = 2 * Math.PI * ring.r;

/** A member, with a ring that closes as the day's exercises get done. */
export function GroupMemberProgress({ member }: { member: GroupMemberWithProgress }) {
  const { dailyActivitiesCompleted: completed, dailyActivitiesGoal: goal } = member;
  const progress = goal > 0 ? Math.min(1, Math.max(0, completed / goal)) : 0;
  const [drawn] = useState(() => new Animated.Value(progress));
  useEffect(() => {
    const spring = Animated.spring(drawn, { toValue: progress, speed: 4, useNativeDriver });
    spring.start();
    return () => spring.stop();
  }, [drawn, progress]);

  return (
    <View style={styles.place}>
      <GroupMemberAvatar member={member} />
      <Svg width={side} height={side} aria-hidden style={StyleSheet.absoluteFill}>
        <G rotation={-90} originX={side / 2} originY={side / 2}>
          <Circle {...ring} stroke={blue._20} />
          <AnimatedCircle
            {...ring}
            stroke={green._100}
            strokeDasharray={[round, round]}
            strokeDashoffset={drawn.interpolate({ inputRange: [0, 1], outputRange: [round, 0], extrapolate: 'clamp' })}
          />
        </G>
      </Svg>
      {progress === 1 && <CheckmarkBadge width={16} height={16} style={styles.badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: side / 2,
    backgroundColor: Colors.white,
  },
  badge: { position: 'absolute', right: -4, bottom: -4 },
});
