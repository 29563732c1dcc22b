using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>The tutorial in the hub: how to walk, and how to answer an NPC.</summary>
public sealed class WorldTutorial(Scope scope) : AreaTutorial(scope)
{
    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        TappingToWalk.Add(this);
        StartingStorybookWithSquirrel.Add(this);
        NextSequence();
    }
}
