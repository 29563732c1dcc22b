using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.Assets.Activities.Fishing;
using Client.Physicals;
using Tech.Engine;
using Tech.General;
using ChildMoves = Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController.StudentFishingAnimControllerAnimations;

namespace Client.Activities.Fishing;

/// <summary>Puts the rod into the child's hands, sends the bait to the fish that is tapped, and hooks it.</summary>
public sealed class FishingControl(FishingActivity activity) : ActivityBeat<FishingActivity>(activity)
{
    private readonly Rod _rod = new(activity);
    private readonly FishRodString _string = new(activity);

    public event Action<FishBase>? FishHooked;

    public Bait Bait { get; } = new(activity);

    public bool DidIntialiseRodAndBaitController { get; private set; }

    public Vector3 RodStringAnchorPoint => _rod.StringAnchor;

    public override void HandleInput()
    {
        if (Bait is { IsInstatiated: true, HaveControl: true } && !Activity.ActivitySequence.IsSuspended && Tapped<FishBase>(Bait.Accepts) is { } fish)
            Bait.HitFish(fish);
    }

    public IEnumerator InitialiseRodAndBaitController()
    {
        var child = FishingActivity.Child;
        _rod.Instantiate(child.Position, child.Rotation);
        _rod.SetHandler(child);
        yield return child.NewAnimation(ChildMoves.FishingSitAndCast, FishingActivity.Crossfade);
        _rod.Idle();
        _string.Instantiate();
        Bait.Instantiate(Activity.AreaDetail.Bait.Position with { X = RodStringAnchorPoint.X });
        Activity.Show(Particles.Splash, Bait.Position with { Y = 0 });
        Bait.FishReached += FishHooks;
        NewService().Tick += () => _string.Render(RodStringAnchorPoint, Bait.Position, taut: Bait.FishOnHit != null);
        DidIntialiseRodAndBaitController = true;
    }

    /// <summary>A routine in which the child gets up.</summary>
    public IEnumerator Finish()
    {
        SetStringAndBaitVisible(false);
        yield return _rod.GetUp();
    }

    /// <summary>The nearest of its kind under a pointer that has just gone down, whatever else lies before it.</summary>
    internal static T? Tapped<T>(Predicate<T>? counts = null) where T : Physical =>
        VelmontInput.GetMouseButtonDown(0) ? UnderPointer(counts) : null;

    private static T? UnderPointer<T>(Predicate<T>? counts) where T : Physical => Scope
        .RaycastAll(GameCamera.VirtualCameraRender.RayThrough(VelmontInput.mousePosition), float.PositiveInfinity, Layers.INTERACT.ToMask())
        .OrderBy(static hit => hit.HitInfo.Distance)
        .Select(static hit => hit.Physical)
        .OfType<T>()
        .FirstOrDefault(thing => counts?.Invoke(thing) ?? true);

    private void FishHooks(FishBase fish)
    {
        fish.Perfect = Rand.NextBool(0.5f);
        Activity.Show(fish.Perfect ? Particles.HitPerfect : Particles.HitSweet, fish.Position);
        FishHooked?.Invoke(fish);
        NewCoroutine(Strike);
    }

    private IEnumerator Strike()
    {
        SetStringAndBaitVisible(false);
        yield return _rod.Hook();
        _rod.Idle();
        SetStringAndBaitVisible(true);
    }

    private void SetStringAndBaitVisible(bool visible)
    {
        _string.SetActive(visible);
        Bait.SetActive(visible);
    }
}
