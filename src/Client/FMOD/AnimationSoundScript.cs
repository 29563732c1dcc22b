using GameEngine;

namespace Client.FMOD;

/// <summary>Answers the sound events of old animations, whose sounds now come from the activities themselves.</summary>
public sealed class AnimationSoundScript : ScriptComponent
{
    public void PlaySound()
    {
    }
}
