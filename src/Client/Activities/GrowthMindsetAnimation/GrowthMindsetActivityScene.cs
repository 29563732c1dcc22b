using Client.Activities.Activities2D;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Each part of the story has a scene of its own, which the activity names.</summary>
public sealed class GrowthMindsetActivityScene : ActivityScene2D
{
    public TimelineDirector Director => field ??= GetAllObjectsOfTypeInScene<TimelineDirector>()[0];
}
