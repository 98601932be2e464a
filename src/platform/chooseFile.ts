/** A browser's own dialog for files; null when none was chosen. */
export const chooseFile = (accept: string): Promise<File | null> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    const end = (file: File | null = null) => {
      input.remove();
      resolve(file);
    };
    input.type = 'file';
    input.accept = accept;
    input.hidden = true;
    input.onchange = () => end(input.files?.[0]);
    input.oncancel = () => end();
    // While its dialog is open, Safari forgets one that isn't part of the page.
    document.body.append(input);
    input.click();
  });
