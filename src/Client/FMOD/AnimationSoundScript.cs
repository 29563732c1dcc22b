using GameEngine;

namespace Client.FMOD;

/// <summary>Receives the sound events of old animations and ignores them, because the activities play these sounds themselves.</summary>
public sealed class AnimationSoundScript : ScriptComponent
{
    public void PlaySound()
    {
    }
}
