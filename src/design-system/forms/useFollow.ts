import { useState } from 'react';

/** For a control that holds its value itself: hands over the form's value whenever that has changed. */
export function useFollow<Value>(value: Value, follow: (value: Value) => void, isSame: (a: Value, b: Value) => boolean = Object.is) {
  const [followed, setFollowed] = useState(value);
  if (isSame(followed, value)) return;
  setFollowed(value);
  follow(value);
}
