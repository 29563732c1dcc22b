using System;
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using ChildMoves = Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController.StudentFishingAnimControllerAnimations;

namespace Client.Activities.Fishing;

/// <summary>Puts the rod into the child's hands, sends the bait to the fish that is tapped, and hooks it.</summary>
public sealed class FishingControl : ActivityBeat<FishingActivity>
{
    private readonly Rod _rod;
    private readonly FishRodString _string;

    public FishingControl(FishingActivity activity) : base(activity)
    {
        _rod = SetDependant(new Rod(activity));
        _string = SetDependant(new FishRodString(activity));
        Bait = SetDependant(new Bait(activity));
        var variant = activity.ActivityVariant;
        Effect.Initialize(activity, variant.ParticleHitSweet, variant.ParticleHitPerfect, variant.ParticleFishFailEffect);
    }

    public event Action<FishBase>? FishHooked;

    public Bait Bait { get; }

    /// <summary>Whether rod, line and bait are in place.</summary>
    public bool DidIntialiseRodAndBaitController { get; private set; }

    /// <summary>The fish that is being hooked, and null again when <see cref="FishHooks"/> has returned.</summary>
    public FishBase? FishOnBait { get; private set; }

    /// <summary>The last hooked fish, until the trail of the bait fades. Not used at present.</summary>
    public FishBase? FishCaught { get; private set; }

    public Vector3 RodStringAnchorPoint => _rod.StringAnchor;

    public override void HandleInput()
    {
        if (Bait.IsInstatiated)
            Bait.HandleInput();
    }

    /// <summary>A routine in which the child sits down and casts the line.</summary>
    public IEnumerator InitialiseRodAndBaitController()
    {
        var child = FishingActivity.Child;
        _rod.Instantiate(child.Position, child.Rotation);
        _rod.SetHandler(child);
        yield return child.NewAnimation(ChildMoves.FishingSitAndCast);
        _string.Instantiate();
        Bait.Instantiate(Activity.AreaDetail.Bait.Position);
        Bait.SetRodAnchorPoint(RodStringAnchorPoint);
        Splash.Spawn<Splash>(Activity, Bait.Position with { Y = 0 });
        WireBait();
        Bait.StartUpdating();
        NewService().Tick += RenderLine;
        DidIntialiseRodAndBaitController = true;
    }

    /// <summary>A routine in which the child gets up.</summary>
    public IEnumerator Finish()
    {
        SetStringAndBaitVisible(false);
        if (_rod.IsInstatiated)
            _rod.GetUp();
        yield return FishingActivity.Child.NewAnimation(ChildMoves.FishingGetup, Rod.CrossfadeDuration);
    }

    public void OnFishEntersBait(Collider collider) => OnFishEntersBait(Scope.GetPhysical(collider) as FishBase);

    public void OnFishEntersBait(FishBase? fish)
    {
        // A fish that is tapped while it touches the bait makes no new contact, and could otherwise never be hooked.
        fish?.IsOnBait = true;
        FishHooks(fish);
    }

    public void OnFishExitsBait(Collider collider) => OnFishExitsBait(Scope.GetPhysical(collider) as FishBase);

    public void OnFishExitsBait(FishBase? fish) => FishLoses(fish);

    public bool FishAndBaitAreValid([NotNullWhen(true)] FishBase? fish) =>
        fish != null && Bait.IsHeadingForFish && FishOnBait == null && fish == Bait.FishOnHit;

    public void FishHooks(FishBase? fish)
    {
        if (!FishAndBaitAreValid(fish))
            return;
        FishOnBait = fish;
        FishOnBait.IsOnBait = true;
        FishOnBait.Bite();
        Bait.Visible = false;
        Bait.MouseButtonUp = true;
        _rod.Pull();
        Bait.SetTrailVisible(true)!.Deleted += _ => FishCaught = null;
        FishOnBait.Perfect = Rand.NextBool(0.5f);
        var variant = Activity.ActivityVariant;
        var particles = FishOnBait.Perfect ? variant.ParticleHitPerfect : variant.ParticleHitSweet;
        Effect.Spawn(Activity, particles, FishOnBait.Position, deleteWhenFinished: true);
        FishCaught = FishOnBait;
        FishHooked?.Invoke(FishOnBait);
        SetStringAndBaitVisible(false);
        _rod.Hook().Deleted += _ => SetStringAndBaitVisible(true);
        ReleaseLine();
    }

    public void FishLoses(FishBase? fish)
    {
        if (fish == null)
            return;
        fish.IsOnBait = false;
        if (fish != FishOnBait)
            return;
        fish.Leaves(stopAll: true);
        _rod.Idle();
        ReleaseLine();
    }

    public void SetStringAndBaitVisible(bool visible)
    {
        if (!_string.IsDeleted)
            _string.SetActive(visible);
        if (!Bait.IsDeleted)
            Bait.SetActive(visible);
    }

    /// <summary>Takes the bait out of the child's control. Not used at present.</summary>
    public void Abort() => Bait.HaveControl = false;

    private void WireBait()
    {
        Bait.Listener.OnTriggerEnters.Add(OnFishEntersBait);
        Bait.Listener.OnTriggerExits.Add(OnFishExitsBait);
        Bait.OnWillCatchOtherFish += () => FishLoses(FishOnBait);
        Bait.OnForceTriggerEnterFish += FishHooks;
        Bait.FishOnHitChanged += fish =>
        {
            if (fish != null)
                _string.BecomeStraight();
            else
                _string.BecomeCurve();
        };
    }

    private void RenderLine()
    {
        var end = FishOnBait is { IsDeleted: false } ? FishOnBait.LineAnchor.Transform.Position : Bait.StringAnchor;
        _string.Render(RodStringAnchorPoint, end, FishRodString.Grey);
    }

    private void ReleaseLine()
    {
        _string.BecomeCurve();
        FishOnBait = null;
        Bait.Visible = true;
    }
}
