using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.SameOrDifferent.Scene.SameOrDifferentScene;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>The scene of the "same or different" game: a place for two cards, and the buttons "same" and "different".</summary>
public sealed class SameOrDifferentScene() : ActivityScene2D<SameOrDifferentSceneLayout>("SameOrDifferentScene", static scene => new(scene));
