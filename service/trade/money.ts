/*
 * Adds up one amount per row and rounds the finished sum to paise.
 */
import { roundToPaise } from '../../src/api/records/money';

export const sumOf = <Row>(rows: Row[], amountOf: (row: Row) => number) =>
  roundToPaise(rows.reduce((sum, row) => sum + amountOf(row), 0));
