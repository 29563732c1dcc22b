namespace GameEngine;

/// <summary>Hears what happens to an instance; runs on the main thread, inside <see cref="ISoundSystem.Update"/>.</summary>
public delegate SoundResult SoundCallback(SoundCallbackType type, ISoundInstance instance, SoundCallbackData data);
