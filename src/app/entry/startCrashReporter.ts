import { startCrashReports } from '@/analytics/crashReports';

startCrashReports();
