/** What stands for a name without a picture: loud enough to be noticed on any screen. */
export function placeholder([width, height]) {
  const side = Math.min(width, height);
  return {
    width,
    height,
    layers: [
      {
        flat: `<rect width="${width}" height="${height}" fill="#d400c8"/><path d="M0 0L${width} ${height}M${width} 0L0 ${height}" stroke="#ffe600" stroke-width="${side / 8}"/>`,
      },
    ],
  };
}
