/**
 * How a drawing becomes a picture, and a photo a painting. A browser runs it in a worker and a phone in a hidden page, and
 * both take it as text.
 *
 * Each point of a painted photo takes the mean of the calmest of the four squares around it, so that surfaces turn into
 * strokes and edges stay sharp.
 */
export const PAINTING_SCRIPT = `
function brush(pixels, width, height, size) {
  var wide = width + 1;
  var sums = [0, 1, 2, 3].map(function () { return new Float64Array(wide * (height + 1)); });
  for (var y = 0; y < height; y++) {
    var row = [0, 0, 0, 0];
    for (var x = 0; x < width; x++) {
      var at = (y * width + x) * 4;
      var light = (pixels[at] * 3 + pixels[at + 1] * 6 + pixels[at + 2]) / 10;
      var here = (y + 1) * wide + x + 1;
      for (var n = 0; n < 4; n++) {
        row[n] += n < 3 ? pixels[at + n] : light * light;
        sums[n][here] = sums[n][here - wide] + row[n];
      }
    }
  }
  var painted = new Uint8ClampedArray(pixels.length).fill(255);
  var mean = [0, 0, 0, 0];
  for (var y = 0; y < height; y++) {
    for (var x = 0; x < width; x++) {
      var calmest = Infinity;
      var to = (y * width + x) * 4;
      for (var side = 0; side < 4; side++) {
        var left = Math.max(0, side & 1 ? x : x - size), right = Math.min(width, (side & 1 ? x + size : x) + 1);
        var top = Math.max(0, side & 2 ? y : y - size), low = Math.min(height, (side & 2 ? y + size : y) + 1);
        var count = (right - left) * (low - top);
        var a = low * wide + right, b = top * wide + right, c = low * wide + left, d = top * wide + left;
        for (var n = 0; n < 4; n++) mean[n] = (sums[n][a] - sums[n][b] - sums[n][c] + sums[n][d]) / count;
        var brightness = (mean[0] * 3 + mean[1] * 6 + mean[2]) / 10;
        var unrest = mean[3] - brightness * brightness;
        if (unrest < calmest) {
          calmest = unrest;
          for (var n = 0; n < 3; n++) painted[to + n] = mean[n];
        }
      }
    }
  }
  return painted;
}
function paintOver(pen, width, height) {
  var seen = pen.getImageData(0, 0, width, height);
  seen.data.set(brush(seen.data, width, height, 4));
  pen.putImageData(seen, 0, 0);
}`;

/** A photo that is painted over, in points: with more the strokes would be too fine, with fewer faces lose their eyes. */
export const PHOTO_WIDTH = 768;
