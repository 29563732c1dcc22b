namespace Tech.Engine.Motions;

/// <summary>Waits.</summary>
public sealed class DelayTime : Motion
{
    public DelayTime(float duration) => _duration = duration;
}
