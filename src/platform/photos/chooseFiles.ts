/**
 * Opens the browser's file dialog through a hidden input and resolves with the chosen files, or
 * with none after a cancel; either event also removes the input from the page.
 */
type Choice = { accept: string; fromCamera?: boolean; multiple?: boolean };

/** A browser's file dialog. No files when the leader closes it. */
export function chooseFiles({ accept, fromCamera, multiple = false }: Choice): Promise<File[]> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple });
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
