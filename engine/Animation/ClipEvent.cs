namespace GameEngine;

/// <summary>An animation event, which calls a method when the playback passes it.</summary>
/// <param name="Time">The time in seconds from the start of the clip.</param>
/// <param name="Text">The method's argument.</param>
/// <param name="Method">The name of the method, on a component of the animator's object or of the nearest parent that has it.</param>
public readonly record struct ClipEvent(float Time, string Text, string Method = ClipEvent.DefaultMethod)
{
    public const string DefaultMethod = "AnimationTriggerEvent";
}
