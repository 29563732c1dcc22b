using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.LetsCount.LetsCountScene;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The scene of the counting game: a grid for the shapes, and the tally below it.</summary>
public sealed class LetsCountScene() : ActivityScene2D<LetsCountSceneLayout>("LetsCountScene", static scene => new(scene));
