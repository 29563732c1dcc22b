using System.Collections;
using System.Numerics;
using Client.Layouts.World.UI.TapCircleQuad;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.UIs;

/// <summary>The ring that spreads on the ground where the player has tapped, or where the tutorial asks for a tap.</summary>
public sealed class TappingCircle(Scope scope) : Physical(scope)
{
    public const string MaterialColourPropertyName = "_Color";

    private const float FadeSeconds = 0.35f;
    private const float AboveGroundMetres = 0.01f;
    private const float StartScale = 0.5f;

    private TapCircleQuadLayout _layout = null!;

    // Stored, because the material is transparent after the first animation, and a looping ring starts again from this colour.
    private Color _startColour;

    /// <summary>Set this to end a looping ring after its current animation.</summary>
    public bool End { get; set; }

    public override object PrefabKey => Assets.World.UI.TapCircleQuad;

    /// <summary>Creates the master ring in the runtime scope. Call it before that scope loads its physicals.</summary>
    public static void Prepare() => _ = new TappingCircle(RuntimeInstance.Runtime!);

    public static TappingCircle Spawn(Vector3 point, bool loop)
    {
        var circle = RuntimeInstance.Runtime!.CloneMaster<TappingCircle>();
        circle.Position = point + Vector3.UnitY * AboveGroundMetres;
        circle.StartAnimation(loop);
        return circle;
    }

    /// <summary>Plays the animation, and deletes the ring at its end.</summary>
    /// <param name="loop">Whether to repeat it until <see cref="End"/> is set.</param>
    public void StartAnimation(bool loop) => NewCoroutine(() => loop ? AnimateLoop() : FadeOutTapCircle()).Deleted += _ => Delete();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new TapCircleQuadLayout(SceneObject);
        _startColour = _layout.TapCircleQuadMeshRenderer.Material!.GetColor(MaterialColourPropertyName);
    }

    private IEnumerator AnimateLoop()
    {
        while (!End)
            yield return FadeOutTapCircle();
    }

    private IEnumerator FadeOutTapCircle()
    {
        var material = _layout.TapCircleQuadMeshRenderer.Material!;
        var timer = NewTimerf(FadeSeconds);
        timer.Tick += () => Spread(timer.PercentageComplete);
        Spread(0);
        yield return timer;
        Spread(1);

        void Spread(float progress)
        {
            material.SetColor(MaterialColourPropertyName, _startColour.WithAlpha(_startColour.A * (1 - progress)));
            LocalScale = OriginalScale * float.Lerp(StartScale, 1, progress);
        }
    }
}
