using Client.Activities.Activities2D;
using Client.Layouts.Activities.BalloonPop.BalloonPopScene;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>The sky, and below it the line from which balloons start.</summary>
public sealed class BalloonPopScene() : ActivityScene2D<BalloonPopSceneLayout>("BalloonPopScene", static scene => new(scene));
