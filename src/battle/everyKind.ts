/** Weapons and the skills of enemies and bosses make themselves known when they are loaded; this loads them all. */
import.meta.glob(["./weapons/**/*.ts", "./enemies/**/*.ts", "./bosses/**/*.ts"], { eager: true });
