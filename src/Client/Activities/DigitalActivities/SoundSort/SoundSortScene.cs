using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.SoundSort.SoundSortScene;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>The scene of the sound sort game, a table with a grid for rows of cards.</summary>
public sealed class SoundSortScene() : ActivityScene2D<SoundSortSceneLayout>("SoundSortScene", static scene => new(scene));
