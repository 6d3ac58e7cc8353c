/**
 * Holds the brands that goods can carry, with the name in Hindi and English and one colour. The
 * pack drawings write the Hindi name in white on a band of that colour and use the colour again
 * for the pack's trim and the size, so it must be dark enough to read against both white and
 * cream.
 */
export type Brand = { hi: string; en: string; colour: string };

export const BRANDS: Record<string, Brand> = {
  sunehri: { hi: 'सुनहरी', en: 'Sunehri', colour: '#B71C1C' },
  khetwala: { hi: 'खेतवाला', en: 'Khetwala', colour: '#1B5E20' },
  kolhu: { hi: 'कोल्हू', en: 'Kolhu', colour: '#1B5E20' },
  rasoi: { hi: 'रसोईघर', en: 'Rasoighar', colour: '#7B1F3A' },
  chatkara: { hi: 'चटकारा', en: 'Chatkara', colour: '#23306B' },
  savera: { hi: 'सवेरा', en: 'Savera', colour: '#9A3412' },
  bagaan: { hi: 'बागान', en: 'Bagaan', colour: '#14532D' },
  gwalin: { hi: 'ग्वालिन', en: 'Gwalin', colour: '#B71C1C' },
  ujli: { hi: 'उजली', en: 'Ujli', colour: '#C2185B' },
  jhilmil: { hi: 'झिलमिल', en: 'Jhilmil', colour: '#1A237E' },
  deepmala: { hi: 'दीपमाला', en: 'Deepmala', colour: '#8E1B1B' },
  mridul: { hi: 'मृदुल', en: 'Mridul', colour: '#6A1B6A' },
  vanya: { hi: 'वन्या', en: 'Vanya', colour: '#33531E' },
  nanha: { hi: 'नन्हा', en: 'Nanha', colour: '#3949AB' },
  annakosh: { hi: 'अन्नकोष', en: 'Annakosh', colour: '#283593' },
  chaupal: { hi: 'चौपाल', en: 'Chaupal', colour: '#4A148C' },
  nikhar: { hi: 'निखार', en: 'Nikhar', colour: '#00606B' },
};
