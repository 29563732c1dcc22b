using Client.Layouts.Activities.MemoryMatch.MemoryMatchScene;
using GameEngine;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The framed picture that the cards hide.</summary>
public sealed class MemoryMatchScene() : ActivityScene2D<MemoryMatchSceneLayout>("MemoryMatchScene", static scene => new(scene))
{
    /// <summary>The hand that shows that the game waits for a tap.</summary>
    public SceneObject TapHint => SceneLayout.BGCanvasRoot.Find("TapHint")!;
}
