/** The element is only as high as its picture, so that subtitles appear on the picture and not below it. */
const PICTURE = { width: '100%', height: 'auto', maxHeight: '100%', objectFit: 'contain' };

let spare: HTMLVideoElement | undefined;

/**
 * Safari lets an element play by itself only if a tap has loaded it. So each tap loads the element of the next
 * player, and a closed player returns its element: the film after it may start without a tap.
 */
export function prepareVideos(): void {
  const prepare = () => {
    spare ??= createVideo();
    spare.load();
  };
  addEventListener('click', prepare, { capture: true });
}

export function takeVideo(): HTMLVideoElement {
  const video = spare ?? createVideo();
  spare = undefined;
  return video;
}

export function returnVideo(video: HTMLVideoElement): void {
  spare = video;
}

function createVideo(): HTMLVideoElement {
  const video = document.createElement('video');
  video.playsInline = true;
  // the Tab key would stop at the element in Firefox, which would also show a button that pops out the film
  video.tabIndex = -1;
  video.setAttribute('disablepictureinpicture', '');
  Object.assign(video.style, PICTURE);
  return video;
}
