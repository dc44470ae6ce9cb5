import '../setup';
import { RUN_OVER, type Share } from './inParallel';

// Plays a part of a bot's runs in a process of its own.
const { bot, ...options }: Share = JSON.parse(process.argv[2]);
const { playShare } = await import(bot);
process.send!(await playShare({ ...options, onRun: () => process.send!(RUN_OVER) }), () => process.exit());
