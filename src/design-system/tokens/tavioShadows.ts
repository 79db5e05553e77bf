const shadow = (height: number, opacity: number, radius: number) => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation: radius,
});

export const tavioShadows = {
  Normal: shadow(1, 0.25, 2),
  Strong: shadow(6, 0.4, 12),
  Heavy: shadow(0, 0.6, 12),
};
