using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.Storybook.Misc.StorybookHud;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Misc = Client.Assets.Activities.Storybook.Misc;

namespace Client.Activities.Storybook.Physicals;

/// <summary>The picture of a table, on which the book lies when it is read outside the world.</summary>
/// <remarks>It has a canvas of its own, which hangs behind the book in the view of the world's camera. The game canvas would cover the book.</remarks>
public sealed class StorybookHud(Scope scope, bool showBackground) : Physical(scope)
{
    /// <summary>The distance from the camera, which is farther than the camera ever is from the book.</summary>
    private const float DistanceMetres = 30;

    private Texture? _storybookBackgroundTexture;
    private StorybookHudLayout _layout = null!;
    private UiCanvas? _canvas;

    public override object PrefabKey => Misc.StorybookHud;

    public override bool CanvasObject => true;

    /// <summary>Shows or hides the background; without effect if the book is read in the world.</summary>
    public void SetBackgroundActive(bool active) => _layout.TeacherPlatformBackground.SceneObject.Active = active && showBackground;

    protected override IEnumerator LoadInternal()
    {
        if (showBackground)
            yield return Asset.LoadAsync<Texture>(Misc.StorybookBackgroud, Scope, picture => _storybookBackgroundTexture = picture);
        yield return base.LoadInternal();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StorybookHudLayout(SceneObject);
        _layout.TeacherPlatformBackground.Texture = _storybookBackgroundTexture;
        SetBackgroundActive(false);
        if (showBackground)
            PlaceBehindBook();
    }

    protected override void Step()
    {
        base.Step();
        if (_canvas.Exists())
            FillView(_canvas);
    }

    private static void FillView(UiCanvas canvas)
    {
        var height = 2 * DistanceMetres * GameCamera.VirtualCameraRender.HalfHeightAtOneMetre;
        canvas.UiRect.SizeDelta = new Vector2(GameCanvas.CanvasWidth, GameCanvas.CanvasHeight);
        canvas.Transform.LocalScale = new Vector3(height / GameCanvas.CanvasHeight);
    }

    private void PlaceBehindBook()
    {
        _canvas = Scope.NewSceneObject("Storybook Background").Add<UiCanvas>();
        _canvas.Mode = UiCanvasMode.World;
        _canvas.Transform.ResetLocalTransform(GameCamera.VirtualCameraRender.Transform);
        _canvas.Transform.LocalPosition = new Vector3(0, 0, DistanceMetres);
        SetParent(_canvas.SceneObject, worldPositionStays: false);
        _canvas.SceneObject.SetLayerRecursively((int)Layers.Storybook);
        FillView(_canvas);
    }
}
