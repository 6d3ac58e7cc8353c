/**
 * Gives three task routes one shape, whose two counts are numbers from an opener but texts from a
 * link.
 */
type Task = { subtype: string; completed: number; total: number };

export type TasksParams = {
  CartTask: Task;
  CashbackTask: Task;
  PromotionTask: Task;
};
