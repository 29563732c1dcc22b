using Client.Activities.Activities2D;
using Client.Layouts.Activities.AlphabetPhonics.AlphabetPhonicsScene;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The scene in which letters and their words are presented.</summary>
public sealed class AlphabetPhonicsScene() : ActivityScene2D<AlphabetPhonicsSceneLayout>(nameof(AlphabetPhonicsScene), static scene => new(scene));
