import { ownDevices, ownPicture } from './ownDevices';

test('a camera that opens only after the call has ended, or has been turned, goes off at once', async () => {
  const opened: { readyState: string; finish: () => void }[] = [];
  const getUserMedia = () =>
    new Promise(done => {
      const track = { readyState: 'live', stop: () => void (track.readyState = 'ended'), finish: () => done({ getTracks: () => [track] }) };
      opened.push(track);
    });
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia } });
  const states = async () => {
    opened.forEach(({ finish }) => finish());
    await new Promise(resolve => setTimeout(resolve, 0));
    return opened.map(({ readyState }) => readyState);
  };

  void ownDevices.setCamera(true);
  void ownDevices.flipCamera();
  expect(await states()).toEqual(['ended', 'live']);
  void ownDevices.flipCamera();
  ownDevices.close();
  expect(await states()).toEqual(['ended', 'ended', 'ended']);
  expect(ownPicture.get()).toBeNull();
});
