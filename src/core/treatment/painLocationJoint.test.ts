import { painLocationJoint } from './painLocationJoint';

test.each([
  ['knee', 'left', 'left_knee'],
  ['lower_back', 'undefined', 'lower_back'],
  ['lower_back', '', 'lower_back'],
  ['neck', null, 'neck'],
  ['neck', undefined, 'neck'],
])('%s with the side %s is named %s', (location, lateral_location, joint) => {
  expect(painLocationJoint({ location, lateral_location })).toBe(joint);
});
