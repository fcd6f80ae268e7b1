/** Some systems draw two letters for a flag, or two empty boxes. Only a flag has colours. */
export const hasFlagEmoji = drawsColours('🇩🇰');

function drawsColours(emoji: string): boolean {
  const canvas = document.createElement('canvas').getContext('2d');
  if (!canvas) return false;
  canvas.font = '20px sans-serif';
  canvas.fillText(emoji, 0, 20);
  const { data } = canvas.getImageData(0, 0, 20, 24);
  return data.some((value, index) => index % 4 === 0 && value !== data[index + 1]);
}
