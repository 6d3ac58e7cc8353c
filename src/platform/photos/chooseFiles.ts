type Choice = { accept: string; fromCamera?: boolean };

/** A browser's file dialog. No files when the leader closes it. */
export function chooseFiles({ accept, fromCamera }: Choice): Promise<File[]> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept });
  if (fromCamera) input.setAttribute('capture', 'environment');
  input.hidden = true;
  document.body.append(input);

  return new Promise((resolve) => {
    input.onchange = input.oncancel = () => {
      resolve(Array.from(input.files ?? []));
      input.remove();
    };
    input.click();
  });
}
