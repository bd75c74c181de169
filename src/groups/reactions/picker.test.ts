import { closedPicker, movePicker, type PickerStep } from './picker';

const slide = (dx: number, dy: number): PickerStep => ({ slide: { dx, dy } });

test.each([
  { finger: 'lifts without moving', steps: [], chosen: undefined },
  { finger: 'slides up', steps: [slide(0, -50)], chosen: 'like' },
  { finger: 'goes on to the second', steps: [slide(10, -50), slide(82, -50)], chosen: 'celebration' },
  { finger: 'rests between two', steps: [slide(79, -50), slide(81, -50)], chosen: 'like' },
  { finger: 'goes on past the last', steps: [slide(239, -50), slide(400, -50)], chosen: 'hug' },
  { finger: 'comes up beside the first', steps: [slide(-1, -50)], chosen: undefined },
  { finger: 'comes back down', steps: [slide(10, -50), slide(10, -20)], chosen: undefined },
  { finger: 'goes on too far up', steps: [slide(10, -50), slide(10, -100)], chosen: undefined },
])('a finger that $finger chooses $chosen', ({ steps, chosen }) => {
  const all: PickerStep[] = ['open', ...steps, 'release'];
  expect(all.reduce(movePicker, closedPicker)).toEqual({ phase: 'closing', isChoosing: false, chosen });
});

test('a list that takes the finger over ends the choice', () => {
  expect((['open', slide(10, -50), 'cancel', 'release'] as PickerStep[]).reduce(movePicker, closedPicker).chosen).toBeUndefined();
});
