using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Layouts.Activities.CountingSheep.CountingSheepScene;
using Tech.Engine;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>The scene of the counting game: clouds, behind which each game puts the landscape of its theme.</summary>
public sealed class CountingSheepScene() : ActivityScene2D<CountingSheepSceneLayout>("CountingSheepScene", static scene => new(scene))
{
    /// <summary>Adds the landscape of a theme behind the clouds.</summary>
    public void SetTheme(CountingTheme theme)
    {
        var background = theme.Background.Instantiate();
        background.Transform.SetParent(SceneLayout.Canvas.SceneObject.Require("SceneBG").Transform, keepWorld: false);
        background.Transform.MoveToFirst();
        background.SetLayerRecursively(Physical2D.InteractLayer);
    }
}
