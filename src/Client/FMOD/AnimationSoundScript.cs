using GameEngine;

namespace Client.FMOD;

/// <summary>Receives the sound events of old animations and ignores them, because the activities play these sounds themselves. Not used at present.</summary>
public sealed class AnimationSoundScript : ScriptComponent
{
    public void PlaySound()
    {
    }
}
