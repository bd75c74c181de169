/** Colour pairs of linear gradients: the start, then the end, drawn from top to bottom unless a component says otherwise. */
export const Gradients = {
  whiteGradient: ['#ffffff00', '#ffffff'],
  whiteGradientWithOpacity: ['rgba(255,255,255,0.75)', 'rgba(255,255,255,0)'],
  whiteToTransparent90: ['rgba(255,255,255,0.9)', 'rgba(255,255,255,0)'],
  transparentToWhite90: ['rgba(255,255,255,0)', 'rgba(255,255,255,0.9)'],
  blueGradientWithOpacity: ['rgba(220,234,250,0)', 'rgba(220,234,250,0.75)'],
  blackToTransparentGradient: ['#00000088', 'transparent'],
  transparentToBlackGradient: ['transparent', '#00000088'],
} as const;
