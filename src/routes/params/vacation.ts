/**
 * Types the calendar's parameters; `isEdit` may arrive as the text "true".
 */
export type VacationParams = {
  VacationCalendar: { isEdit: boolean; vacation_date: string; type: string };
};
