using Client.Activities.Activities2D;
using Client.Layouts.Activities.BalloonPop.BalloonPopScene;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>The scene of the balloon game: the sky, and the line below it from which balloons rise.</summary>
public sealed class BalloonPopScene() : ActivityScene2D<BalloonPopSceneLayout>("BalloonPopScene", static scene => new(scene));
