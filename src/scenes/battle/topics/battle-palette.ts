/** From top to bottom, in every colour scheme. */
export const BATTLE_SCENE_GRADIENT_COLORS = ['#0A3D37', '#17756B', '#0C4942'] as const;
