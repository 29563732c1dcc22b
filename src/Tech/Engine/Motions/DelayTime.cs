namespace Tech.Engine.Motions;

/// <summary>A motion that only waits.</summary>
public sealed class DelayTime : Motion
{
    public DelayTime(float duration) => _duration = duration;
}
