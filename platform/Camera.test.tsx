import { act, render } from '@testing-library/react';

import { Camera } from './Camera';

test('a camera that is left while it starts draws nothing any more', async () => {
  const drawImage = jest.fn();
  jest.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue({ drawImage } as never);
  let start: (() => void) | undefined;
  jest
    .spyOn(HTMLVideoElement.prototype, 'play')
    .mockReturnValue(new Promise<void>((resolve) => (start = resolve)));
  const getUserMedia = async () => ({ getTracks: () => [] });
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: { getUserMedia } });

  const { rerender } = render(<Camera position="back" isActive />);
  await act(async () => undefined);
  rerender(<Camera position="back" isActive={false} />);
  await act(async () => start?.());
  expect(drawImage).not.toHaveBeenCalled();
});
