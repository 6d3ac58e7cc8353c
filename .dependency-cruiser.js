const layers = [
  'app',
  'navigation',
  'screens',
  'components',
  'effects',
  'routes',
  'analytics',
  'i18n',
  'store',
  'api',
  'theme',
  'platform',
];
const tests = '\\.test\\.tsx?$';

const importsPointDown = layers.slice(1).map((layer, index) => ({
  name: `${layer}-imports-point-down`,
  severity: 'error',
  from: { path: `^src/${layer}/`, pathNot: tests },
  to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
}));

module.exports = {
  forbidden: [
    ...importsPointDown,
    { name: 'no-circles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'the-app-stands-alone',
      severity: 'error',
      from: { path: '^src/', pathNot: tests },
      to: { path: '^(service|journeys|scripts|testing)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
};
