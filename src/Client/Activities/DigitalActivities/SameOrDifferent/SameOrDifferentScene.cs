using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.SameOrDifferent.Scene.SameOrDifferentScene;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>Room for two cards, and the two buttons that judge them.</summary>
public sealed class SameOrDifferentScene() : ActivityScene2D<SameOrDifferentSceneLayout>("SameOrDifferentScene", static scene => new(scene));
