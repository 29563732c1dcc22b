using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.ShadowMatchUp.ShadowMatchUpScene;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>The scene of the match-up games: a grid of tiles, and beside it the place where the loose tiles are dealt.</summary>
public sealed class ShadowMatchUpScene() : ActivityScene2D<ShadowMatchUpSceneLayout>("ShadowMatchUpScene", static scene => new(scene));
