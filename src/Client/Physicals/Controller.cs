using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>A service that steers one physical, and ends with it.</summary>
public abstract class Controller : Service
{
    protected Controller(Physical owner)
    {
        Owner = owner;
        DependsOn(owner);
    }

    public Physical Owner { get; }
}
