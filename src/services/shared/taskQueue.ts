export { TaskQueue } from '@/rules/shared/taskQueue';
