using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>Where the journey's path begins.</summary>
public sealed class LearningJourneyInfoDot(SceneObject sceneObject, Scope scope) : LearningJourneyDot(sceneObject, scope)
{
    protected override float NormalScale => 0.8f;

    protected override float BigFocusedScale => 1.1f;
}
