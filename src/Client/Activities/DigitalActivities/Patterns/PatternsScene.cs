using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.Patterns.Patterns;

namespace Client.Activities.DigitalActivities.Patterns;

/// <summary>The scene of the patterns game: a track with a train, and four places for the answers.</summary>
public sealed class PatternsScene() : ActivityScene2D<PatternsLayout>("Patterns", static scene => new(scene))
{
    public PatternsLayout Layout => SceneLayout;
}
