using System.Collections;
using Client;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Icons = Client.Screens.LoadingIcons.LoadingIcons;

namespace Gallery;

/// <summary>The loading screen, the three loading icons, and the indicator for each state of a sign-in.</summary>
public sealed class LoadingIcons : LocalisedScene
{
    protected override IEnumerator Show()
    {
        var screen = Client.Screens.LoadingScreen.LoadingScreen.Overlay(showLogo: true);
        yield return screen;
        var container = Tech.Engine.GameCanvas.Canvas.SceneObject.Find("Main Container")!.Transform;
        screen.Value.BottomText = Client.Localisation.Strings.LoadingScreen.LoadingUserData;
        container.Children[0].SetParent(Cell(0, 0, 2), keepWorld: false);

        yield return Icons.Instance.Load();
        var front = Tech.Engine.GameCanvas.Canvas.SceneObject.Find("Common UI Container")!.Transform;
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOn);
        ILoadingIcon[] icons = [Icons.Instance.Game, Icons.Instance.Dashboard, Icons.Instance.SimpleSpinner];
        for (var i = 0; i < icons.Length; i++)
        {
            icons[i].RefreshVisibility();
            icons[i].SetProgress(0.4f, assetBundles: true);
            front.Children[0].SetParent(Cell((i + 1) % 2, (i + 1) / 2, 2), keepWorld: false);
        }

        for (var state = ConnectionIndicatorState.Standby; state <= ConnectionIndicatorState.Failed; state++)
        {
            var indicator = new ConnectionIndicator(GlobalScope.Instance!);
            yield return indicator.Load();
            indicator.Instantiate();
            indicator.SetCanvasAsParent();
            indicator.SceneObject.Get<UiRect>()!.AnchoredPosition = new System.Numerics.Vector2(-420 + 120 * (int)state, 0);
            indicator.Display(state);
        }
    }
}
