using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.Patterns.Patterns;

namespace Client.Activities.DigitalActivities.Patterns;

public sealed class PatternsScene() : ActivityScene2D<PatternsLayout>("Patterns", static scene => new(scene));
