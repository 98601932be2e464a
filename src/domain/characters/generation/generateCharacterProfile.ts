import type {
  AICharacterGenerator,
  CharacterVisionInput,
  GeneratedCharacterProfile,
} from './characterGenerator';

export class GenerateCharacterProfileUseCase {
  constructor(private readonly generator: AICharacterGenerator) {}

  /** Needs words of the user's own: the picked options alone describe nobody. */
  async execute(input: CharacterVisionInput): Promise<GeneratedCharacterProfile> {
    const [appearance, personality, relationship] = [
      input.appearance.trim(),
      input.personality.trim(),
      input.relationship.trim(),
    ];
    if (!appearance && !personality && !relationship) throw new Error('VISION_INPUT_EMPTY');
    return this.generator.generateFromVision({ ...input, appearance, personality, relationship });
  }
}
