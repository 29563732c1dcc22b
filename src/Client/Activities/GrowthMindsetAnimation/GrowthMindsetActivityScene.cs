using Client.Activities.Activities2D;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>The scene of one part of the story, which the activity names.</summary>
public sealed class GrowthMindsetActivityScene : ActivityScene2D
{
    public TimelineDirector Director { get; private set; } = null!;

    public void AssignDirector() => Director = GetAllObjectsOfTypeInScene<TimelineDirector>()[0];
}
