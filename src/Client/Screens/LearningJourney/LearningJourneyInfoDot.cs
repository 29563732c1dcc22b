using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>The dot at the start of the journey's path, which belongs to the first page.</summary>
public sealed class LearningJourneyInfoDot(SceneObject sceneObject, Scope scope) : LearningJourneyDot(sceneObject, scope)
{
    protected override Vector3 NormalScale => new(0.8f, 0.8f, 1);

    protected override Vector3 BigFocusedScale => new(1.1f, 1.1f, 1);
}
