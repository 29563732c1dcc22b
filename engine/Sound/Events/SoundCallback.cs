namespace GameEngine;

/// <summary>Receives an instance's notifications, on the main thread inside <see cref="ISoundSystem.Update"/>.</summary>
public delegate SoundResult SoundCallback(SoundCallbackType type, ISoundInstance instance, SoundCallbackData data);
