using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.Drawing.UI.DrawingHUD;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Effects = Client.Assets.Activities.Drawing.Effects;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;

namespace Client.Activities.Drawing;

/// <summary>The overlay of the art class, with a gold star for each painting that the child judged correctly.</summary>
public sealed class DrawingHUD(Scope scope) : Physical(scope)
{
    private const float LargestAwardScale = 1.3f;
    private const float GrowSeconds = 0.3f;
    private const float SettleSeconds = 0.15f;
    private const float FlightSeconds = 0.5f;
    private const float FlightDegrees = 3600;
    private const float FadeSeconds = 0.5f;

    /// <summary>The share of the distance to its target that a flying star has left after one second.</summary>
    private const float DistanceLeftAfterSecond = 0.046f;

    /// <summary>The distance from its target at which a star has arrived, in units of the canvas.</summary>
    private const float ArrivalDistance = 15;

    private static readonly Color Unlit = new(0.5f, 0.5f, 0.5f, 0);

    /// <summary>Indexed by the number of stars that stay in the row, so that the last star always has the sixth sound.</summary>
    private static readonly Sounds[] CountingSounds =
    [
        Sounds.CountingWonStars6, Sounds.CountingWonStars5, Sounds.CountingWonStars4,
        Sounds.CountingWonStars3, Sounds.CountingWonStars2, Sounds.CountingWonStars1,
    ];

    private DrawingHUDLayout _layout = null!;
    private Vector3 _goldStarStartPos;

    public int StarCount { get; private set; }

    public override object PrefabKey => Assets.Activities.Drawing.UI.DrawingHUD;

    public override bool CanvasObject => true;

    public void SetGoldStarActive(int index, bool active) => _layout.GoldStarIcons[index].Color = active ? Color.White : Unlit;

    /// <summary>A routine that awards a star: a large one appears and spins to its place in the row, and then counts for the child's result.</summary>
    public IEnumerator RunGoldStarAnim()
    {
        var award = _layout.GoldStarAwardImage.Transform;
        var icon = _layout.GoldStarIcons[StarCount].Transform;
        award.LocalPosition = _goldStarStartPos;
        award.LocalScale = Vector3.Zero;
        award.SceneObject.Active = true;
        _layout.StarTrailParticleSystem.Play();
        Sparkle(Effects.StarSpawn, award);
        FMODEvent.PlayOneShot(Scope, Sounds.CollectStar);
        yield return AnimateFor(GrowSeconds, share => award.LocalScale = new Vector3(share * LargestAwardScale));
        yield return AnimateFor(SettleSeconds, share => award.LocalScale = new Vector3(float.Lerp(LargestAwardScale, 1, share)));
        var start = award.Position;
        yield return AnimateFor(FlightSeconds, share =>
        {
            award.Position = Vector3.Lerp(start, icon.Position, share);
            award.LocalScale = new Vector3(1 - share);
            award.LocalRotation = Rotations.FromEuler(0, 0, share * FlightDegrees);
        });
        _layout.StarTrailParticleSystem.Stop();
        award.SceneObject.Active = false;
        Sparkle(Effects.StarCollect, icon);
        SetGoldStarActive(StarCount, true);
        StarCount++;
    }

    /// <summary>Lets the last star of the row fly to a classmate.</summary>
    /// <param name="wowScope">The celebration, which owns the flight.</param>
    /// <param name="onArrived">Called when the star has arrived, or at once if the row is empty.</param>
    public void FlyStarTo(Scope wowScope, Student student, Action onArrived)
    {
        if (StarCount == 0)
            onArrived();
        else
            wowScope.NewCoroutine(() => FlyLastStar(wowScope, student, onArrived));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new DrawingHUDLayout(SceneObject);
        _goldStarStartPos = _layout.GoldStarAwardImage.Transform.LocalPosition;
        _layout.GoldStarAwardImage.SceneObject.Active = false;
        for (var i = 0; i < _layout.GoldStarIcons.Count; i++)
            SetGoldStarActive(i, false);
    }

    private static Vector3 PlaceOf(Student student) => new(GameCanvas.WorldToCanvas(student.Position), 0);

    private IEnumerator FlyLastStar(Scope wowScope, Student student, Action onArrived)
    {
        StarCount--;
        var icon = _layout.GoldStarIcons[StarCount];
        var star = icon.Transform;
        star.SetParent(Transform);
        FMODEvent.PlayOneShot(wowScope, CountingSounds[StarCount]);
        while (Vector3.Distance(star.LocalPosition, PlaceOf(student)) >= ArrivalDistance)
        {
            star.LocalPosition = Vector3.Lerp(PlaceOf(student), star.LocalPosition, MathF.Pow(DistanceLeftAfterSecond, DeltaTimeSeconds));
            yield return null;
        }

        AnimateFor(FadeSeconds, share =>
        {
            star.LocalScale = new Vector3(1 + share);
            icon.Color = new Color(1, 1, 1, 1 - share);
        });
        onArrived();
    }

    private void Sparkle(Effects effect, Transform star) => Effect.Spawn(Scope, effect, Vector3.Zero, deleteWhenFinished: true).SetParentAndReset(star);
}
