using System.Collections;
using Client.Assets.Activities.Common.Content;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Effects = Client.Assets.Activities.Drawing.Effects;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController.StudentArtClassAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;

namespace Client.Activities.Drawing;

/// <summary>Keeps a classmate busy with brush and palette, and finishes the picture with a whole bucket.</summary>
public sealed class DrawingBotPaintingLogic(DrawingStudentBot bot, Scope scope)
{
    public const Effects BucketThrowEffect = Effects.PaintSplatEffect4;

    /// <summary>The props are made for the chest, where they are twice as large as in a hand.</summary>
    internal const float PropScale = 0.5f;

    private const float MinPaintIdleTime = 1;
    private const float MaxPaintIdleTime = 3;
    private const float Crossfade = 0.2f;
    private const float BeforeCanvas = 0.2f;
    private const int SwingMs = 500;
    private const int SplashMs = 1125;

    private static readonly Animation[] PaintingAnimations =
    [
        Moves.ArtclassPaintingAdmireWork, Moves.ArtclassPaintingMixColours, Moves.ArtclassPaintingTouchUp,
        Moves.ArtclassPaintingTouchUp2, Moves.ArtclassPaintingVigorous,
    ];

    private Coroutine? _paintingCoro;

    public void StartPainting() => _paintingCoro = scope.NewCoroutine(RunPaintLogic);

    public IEnumerator FinishPainting()
    {
        _paintingCoro?.Delete();
        bot.PlayAnimation(Moves.ArtclassPaintingThrowPaint, crossfadeDuration: Crossfade);
        RemoveProps();
        bot.AddProp(Props.BluePaintBucket, scale: PropScale);
        yield return SwingMs;
        FMODEvent.PlayOneShot(scope, Sounds.PaintSplatter);
        yield return SwingMs;
        var canvas = bot.DrawingEasel.Canvas;
        Effect.Spawn(scope, BucketThrowEffect, canvas.Position + canvas.Transform.Forward * BeforeCanvas, canvas.Rotation, deleteWhenFinished: true);
        PaintThrow.Spawn(scope, canvas, splat: true);
        bot.DrawingEasel.RevealPainting();
        yield return SplashMs;
        RemoveProps();
    }

    public void AddPaintBrushAndPaletteProps()
    {
        bot.AddProp(Props.PaintBrush, propBone1: true, PropScale);
        bot.AddProp(Props.ArtPalette, propBone1: false, PropScale);
    }

    public void RemoveProps()
    {
        bot.RemoveProp(propBone1: true);
        bot.RemoveProp(propBone1: false);
    }

    private IEnumerator RunPaintLogic()
    {
        yield return Rand.NextFloat(MinPaintIdleTime, MaxPaintIdleTime);
        bot.DrawingEasel.SetPaintSplatEffectActive(true);
        while (true)
        {
            yield return bot.NewAnimation(PaintingAnimations[Rand.NextInt(PaintingAnimations.Length)], Crossfade);
            yield return Rand.NextFloat(MinPaintIdleTime, MaxPaintIdleTime);
        }
    }
}
