using System.Collections.Generic;
using Client.Areas;
using Tech.Flow;

namespace Client.Physicals.ActorActivities;

/// <summary>Holds the behaviours of one kind of actor in an area, and starts and stops them together.</summary>
public abstract class ActorBehaviourOrganizer<T> : Transient
{
    protected ActorBehaviourOrganizer(Area areaScope, string name) : base(name)
    {
        AreaScope = areaScope;
        DependsOn(areaScope);
    }

    protected Area AreaScope { get; }

    public abstract void Populate(IEnumerable<T> actors);

    public abstract void Start();

    public abstract void Stop();
}
