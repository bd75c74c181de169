export const ProtocolWeekStatus = {
  ACTIVE: 'ACTIVE',
  COMPLETED: 'COMPLETED',
} as const;
export type ProtocolWeekStatus = (typeof ProtocolWeekStatus)[keyof typeof ProtocolWeekStatus];
