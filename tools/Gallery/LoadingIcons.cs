using System.Collections;
using Client.Localisation;
using Tech.Engine;
using Icons = Client.Screens.LoadingIcons.LoadingIcons;

namespace Gallery;

/// <summary>The loading screen and the three loading icons.</summary>
public sealed class LoadingIcons : LocalisedScene
{
    protected override IEnumerator Show()
    {
        var screen = Client.Screens.LoadingScreen.LoadingScreen.Overlay(showLogo: true);
        yield return screen;
        var container = Tech.Engine.GameCanvas.Canvas.SceneObject.Find("Main Container")!.Transform;
        screen.Value.BottomText = Strings.LoadingScreen.LoadingUserData;
        container.Children[0].SetParent(Cell(0, 0, 2), keepWorld: false);

        yield return Icons.Instance.Load();
        var front = Tech.Engine.GameCanvas.Canvas.SceneObject.Find("Common UI Container")!.Transform;
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOn);
        ILoadingIcon[] icons = [Icons.Instance.Game, Icons.Instance.Dashboard, Icons.Instance.SimpleSpinner];
        for (var i = 0; i < icons.Length; i++)
        {
            // Move each icon into its cell before it appears, because an icon that appears becomes the last child of its parent.
            front.Children[0].SetParent(Cell((i + 1) % 2, (i + 1) / 2, 2), keepWorld: false);
            icons[i].RefreshVisibility();
            icons[i].SetProgress(0.4f, assetBundles: true);
        }
    }
}
