/** The text as a QR code in SVG markup, a unit for each square, or '' when it does not fit. */
export async function qrSvg(text: string): Promise<string> {
  try {
    const { renderSVG } = await import('uqr');
    const code = renderSVG(text, { ecc: 'M', pixelSize: 1 });
    return code.replace('<svg', '<svg shape-rendering="crispEdges"');
  } catch {
    return '';
  }
}
