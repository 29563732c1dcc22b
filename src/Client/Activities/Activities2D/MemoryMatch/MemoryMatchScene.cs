using Client.Layouts.Activities.MemoryMatch.MemoryMatchScene;
using GameEngine;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The scene of the memory game, with the framed picture that the cards hide.</summary>
public sealed class MemoryMatchScene() : ActivityScene2D<MemoryMatchSceneLayout>("MemoryMatchScene", static scene => new(scene))
{
    /// <summary>The picture of a hand, which shows that the game waits for a tap.</summary>
    public SceneObject TapHint => SceneLayout.BGCanvasRoot.Require("TapHint");
}
