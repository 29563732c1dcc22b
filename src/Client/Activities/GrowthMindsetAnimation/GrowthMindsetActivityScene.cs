using Client.Activities.Activities2D;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>The 2D scene of one part of the growth mindset story. The activity chooses it by name.</summary>
public sealed class GrowthMindsetActivityScene : ActivityScene2D
{
    public TimelineDirector Director { get; private set; } = null!;

    public void AssignDirector() => Director = GetAllObjectsOfTypeInScene<TimelineDirector>()[0];
}
