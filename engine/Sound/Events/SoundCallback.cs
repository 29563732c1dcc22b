namespace GameEngine;

/// <summary>Receives the notifications of an instance. It is called on the main thread, during <see cref="ISoundSystem.Update"/>.</summary>
public delegate SoundResult SoundCallback(SoundCallbackType type, ISoundInstance instance, SoundCallbackData data);
