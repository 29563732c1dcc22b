using Tech.Engine;

namespace Client.Areas;

/// <summary>A place of the world in which the child can be.</summary>
public abstract class Area() : Scope(keepScreenActive: false)
{
    public abstract void Hide();
}
