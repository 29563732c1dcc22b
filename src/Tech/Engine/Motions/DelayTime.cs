namespace Tech.Engine.Motions;

/// <summary>A motion that only waits. Not used at present.</summary>
public sealed class DelayTime : Motion
{
    public DelayTime(float duration) => _duration = duration;
}
