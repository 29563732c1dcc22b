/*
 * Runs the painting part of a classmate's performance as coroutines that a DrawingStudentBot
 * starts in order. The bot first puts brush and palette in the hands, then calls StartPainting,
 * which loops random painting animations until FinishPainting deletes the loop. FinishPainting
 * times the bucket throw so that splash, sound and the reveal of the easel's picture fit the
 * animation. Routines yield whole numbers as milliseconds and floats as seconds.
 */
using System;
using System.Collections;
using System.Numerics;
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

/// <summary>Animates a classmate that paints with brush and palette, and finishes the picture with a bucket of paint.</summary>
public sealed class DrawingBotPaintingLogic
{
    /// <summary>The scale of a prop in a child's hand. The templates have the size that the props have in the chest.</summary>
    internal const float PropScale = 0.5f;

    private const float MinPaintIdleSeconds = 1;
    private const float MaxPaintIdleSeconds = 3;
    private const float SplashDistanceMetres = 0.2f;
    private const int SwingMs = 500;
    private const int SplashMs = 1125;

    private static readonly Animation[] PaintingAnimations =
    [
        Moves.ArtclassPaintingAdmireWork, Moves.ArtclassPaintingMixColours, Moves.ArtclassPaintingTouchUp,
        Moves.ArtclassPaintingTouchUp2, Moves.ArtclassPaintingVigorous,
    ];

    /// <summary>Indexed by <see cref="PaintEffect"/>.</summary>
    private static readonly Effects[] PaintEffectKeys =
        [Effects.PaintSplatEffect1, Effects.PaintSplatEffect2, Effects.PaintSplatEffect3, Effects.PaintSplatEffect4, Effects.PaintSplatEffect5];

    private readonly DrawingStudentBot _bot;
    /// <summary>
    /// Owns the painting loop, the sounds and the effects. The bot passes the activity here, not
    /// itself.
    /// </summary>
    private readonly Scope _scope;
    private Coroutine? _paintingCoro;

    public DrawingBotPaintingLogic(DrawingStudentBot bot, Scope scope)
    {
        _bot = bot;
        _scope = scope;
        // The keys are boxed one by one, since an array of enum values cannot be cast to an object
        // array.
        Effect.Initialize(scope, Array.ConvertAll(PaintEffectKeys, static key => (object)key));
    }

    /// <summary>The effects of splashing paint. Only BucketThrow is used at present.</summary>
    public enum PaintEffect
    {
        /// <summary>
        /// The numbers are positions in PaintEffectKeys: BucketThrow is 3 and so picks
        /// PaintSplatEffect4. Reorder both together.
        /// </summary>
        Splash1 = 0,
        Splash2 = 1,
        Splash3 = 2,
        BucketThrow = 3,
        FloorSplash = 4,
    }

    public void StartPainting() => _paintingCoro = _scope.NewCoroutine(RunPaintLogic);

    public IEnumerator FinishPainting()
    {
        // Without this the loop would soon play another painting animation over the throw. It is
        // null if painting has not begun.
        _paintingCoro?.Delete();
        _bot.PlayAnimation(Moves.ArtclassPaintingThrowPaint, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        // Brush and palette leave both hands before the bucket is added.
        RemoveProps();
        _bot.AddProp(Props.BluePaintBucket, scale: PropScale);
        yield return SwingMs;
        FMODEvent.PlayOneShot(_scope, Sounds.PaintSplatter);
        yield return SwingMs;
        var canvas = _bot.DrawingEasel.Canvas;
        // The splash starts 0.2 in front of the canvas, along its forward direction, 1000 ms after
        // the throw began.
        PlayEffect(PaintEffect.BucketThrow, canvas.Position + canvas.Transform.Forward * SplashDistanceMetres, canvas.Rotation);
        PaintThrow.Spawn(_scope, canvas, splat: true);
        _bot.DrawingEasel.RevealPainting();
        yield return SplashMs;
        RemoveProps();
    }

    /// <summary>Plays an effect of splashing paint, which is deleted when it has finished.</summary>
    public Effect PlayEffect(PaintEffect effect, Vector3 position, Quaternion rotation) =>
        Effect.Spawn(_scope, PaintEffectKeys[(int)effect], position, rotation, deleteWhenFinished: true);

    public void AddPaintBrushAndPaletteProps()
    {
        _bot.AddProp(Props.PaintBrush, propBone1: true, PropScale);
        _bot.AddProp(Props.ArtPalette, propBone1: false, PropScale);
    }

    /// <summary>
    /// Clears both hands, so it serves for brush and palette as well as for the bucket. The bot
    /// also calls it when packing, because writing the title puts brush and palette back.
    /// </summary>
    public void RemoveProps()
    {
        _bot.RemoveProp(propBone1: true);
        _bot.RemoveProp(propBone1: false);
    }

    private IEnumerator RunPaintLogic()
    {
        yield return Rand.NextFloat(MinPaintIdleSeconds, MaxPaintIdleSeconds);
        // The splatter begins only after the first pause, and goes on until the easel reveals the
        // painting.
        _bot.DrawingEasel.SetPaintSplatEffectActive(true);
        while (true)
        {
            yield return _bot.NewAnimation(Rand.RandomItem(PaintingAnimations), Actor.UsualCrossfadeSeconds);
            yield return Rand.NextFloat(MinPaintIdleSeconds, MaxPaintIdleSeconds);
        }
    }
}
