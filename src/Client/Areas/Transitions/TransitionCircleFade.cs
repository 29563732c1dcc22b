using System.Collections;
using System.Numerics;
using Client.Assets.Common;
using Client.Screens;
using Client.Screens.LoadingIcons;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Transitions;

/// <summary>A circle wipe, centred on the player if the player is in view.</summary>
public sealed class TransitionCircleFade(Scope scope) : Transition(scope), IOverlayPainter
{
    /// <summary>The diameter of the fully open circle, in canvas units.</summary>
    private const float OpenSize = 2300;

    /// <summary>The height above the ground of the player's head, on which the circle is centred, in metres.</summary>
    private const float PlayerHeadHeight = 0.9f;

    private const float DurationSeconds = 1;

    private static readonly Vector3[] Corners = [new(-0.5f, -0.5f, 0), new(0.5f, -0.5f, 0), new(0.5f, 0.5f, 0), new(-0.5f, 0.5f, 0)];
    private static readonly Vector2[] Uvs = [new(0, 1), new(1, 1), new(1, 0), new(0, 0)];

    private static Material? _hole;
    private static Material? _cover;

    /// <summary>The wipe that covers the screen. Another wipe that begins meanwhile, for example for a change of area, is not drawn.</summary>
    private static TransitionCircleFade? _covering;

    // 0 is fully open, 1 fully closed.
    private float _intensity;

    public static IEnumerator LoadContent(Scope scope)
    {
        yield return Asset.LoadAsync<Material>(Materials.ScreenTransitionHighlight, scope, static material => _hole = material);
        yield return Asset.LoadAsync<Material>(Materials.ScreenTransitionOverlay, scope, static material => _cover = material);
    }

    public override void Skip()
    {
        base.Skip();
        StopDrawing();
    }

    /// <summary>Draws the hole through which the world is visible.</summary>
    void IOverlayPainter.DrawOverlay()
    {
        Gpu.ModelMatrix = Matrix4x4.CreateScale(OpenSize * (1 - _intensity)) * Matrix4x4.CreateTranslation(new Vector3(Centre(), 0));
        Gpu.DrawQuad(_hole!, Corners, Uvs);
    }

    protected override Transient Enter()
    {
        if (_covering == null)
        {
            _covering = this;
            FinalCamera.Instance!.PostRender += Render;
        }

        Scope.Deleted += StopDrawing;
        return Scope.NewCoroutine(() => MoveTo(1));
    }

    protected override Transient Exit()
    {
        Uncover();
        var opening = Scope.NewCoroutine(() => MoveTo(0));
        opening.Deleted += StopDrawing;
        return opening;
    }

    /// <summary>
    /// Returns the player's canvas position if the player is in view and only the transition's own screen covers the world; otherwise the canvas centre.
    /// </summary>
    private static Vector2 Centre()
    {
        if (ScreenManager.Count > 2 || !ScreenManager.Owns<GameWorldRuntime>() || GameWorldRuntime.PlayerOrNull is not { IsActive: true } player)
            return Vector2.Zero;
        var place = GameCanvas.WorldToCanvas(player.Position + Vector3.UnitY * PlayerHeadHeight);
        return GameCanvas.CanvasRectTransform.Rect.Contains(place) ? place : Vector2.Zero;
    }

    private void Uncover()
    {
        if (_covering == this)
            _covering = null;
    }

    private IEnumerator MoveTo(float target)
    {
        // The first frame of a new area takes so long that it would skip much of the animation.
        if (target == 0)
            yield return null;
        var start = _intensity;
        var progress = 0f;
        while (progress < 1)
        {
            progress = float.Min(1, progress + Clock.Delta / DurationSeconds);
            _intensity = float.Lerp(start, target, progress);
            yield return null;
        }

        // This frame may be presented only when the next one is drawn, and the caller's next step may take long.
        yield return null;
    }

    private void Render()
    {
        if (_hole == null || _cover == null)
            return;
        var size = new Vector2(GameCanvas.ScreenWidth, GameCanvas.ScreenHeight) / GameCanvas.Canvas.ScaleFactor;
        GameCanvas.PaintOverlay(this, new Rect(-size / 2, size));
        Gpu.Copy(GameCanvas.OverlayRenderTexture, GameCanvas.RenderTexture, _cover);
        // The next area or screen may take long to load.
        LoadingIcons.Instance.Game.DrawOnWipe(_intensity);
    }

    private void StopDrawing(Transient? ended = null)
    {
        Uncover();
        Scope.Deleted -= StopDrawing;
        FinalCamera.Instance?.PostRender -= Render;
        LoadingIcons.Instance.Game.LeaveWipe();
    }
}
