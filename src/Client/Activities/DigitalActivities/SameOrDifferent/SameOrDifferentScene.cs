using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.SameOrDifferent.Scene.SameOrDifferentScene;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

public sealed class SameOrDifferentScene() : ActivityScene2D<SameOrDifferentSceneLayout>("SameOrDifferentScene", static scene => new(scene));
