using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The base class of services that control one physical and end with it.</summary>
public abstract class Controller : Service
{
    protected Controller(Physical owner)
    {
        Owner = owner;
        DependsOn(owner);
    }

    public Physical Owner { get; }
}
