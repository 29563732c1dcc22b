using Client.Layouts.Activities.MemoryMatch.MemoryMatchScene;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The scene of the memory game, with the framed picture that the cards hide.</summary>
public sealed class MemoryMatchScene() : ActivityScene2D<MemoryMatchSceneLayout>("MemoryMatchScene", static scene => new(scene));
