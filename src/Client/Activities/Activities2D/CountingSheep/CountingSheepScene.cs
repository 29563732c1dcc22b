using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Layouts.Activities.CountingSheep.CountingSheepScene;
using Tech.Engine;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>A sky, into which each game puts its own landscape.</summary>
public sealed class CountingSheepScene() : ActivityScene2D<CountingSheepSceneLayout>("CountingSheepScene", static scene => new(scene))
{
    /// <summary>Puts a landscape behind the clouds of the sky.</summary>
    public void SetTheme(CountingTheme theme)
    {
        var background = theme.Background.Instantiate();
        background.Transform.SetParent(SceneLayout.Canvas.SceneObject.Find("SceneBG")!.Transform, keepWorld: false);
        background.Transform.MoveToFirst();
        background.SetLayerRecursively(Physical2D.InteractLayer);
    }
}
