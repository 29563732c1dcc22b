using Tech.Flow;

namespace Client.Areas.Transitions;

/// <summary>Covers the picture while the world behind it changes.</summary>
public abstract class Transition
{
    public abstract Transient Start();

    public abstract Transient Finish(bool back = true);
}
