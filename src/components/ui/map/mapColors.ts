/**
 * Holds one set of ground and line colours per `MapType`.
 */
export const mapColors = {
  terrain: { ground: '#EEF0E8', line: '#E0E3D7', mainLine: '#FFFFFF' },
  satellite: { ground: '#3D4F3A', line: '#485B44', mainLine: '#66765E' },
  servedArea: 'rgba(85,205,29,0.2)',
} as const;
