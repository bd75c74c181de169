import { useState } from 'react';

/** For a control with a state of its own: calls `follow` whenever the value in the form has changed. */
export function useFollow<Value>(value: Value, follow: (value: Value) => void, isSame: (a: Value, b: Value) => boolean = Object.is) {
  const [followed, setFollowed] = useState(value);
  if (isSame(followed, value)) return;
  setFollowed(value);
  follow(value);
}
