using System;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using System.Numerics;
using Client.Layouts.Activities.Fishing.Physicals.Rods.Bait;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The bait, which hangs below the rod and moves to the fish that the child taps.</summary>
public sealed class Bait : MotionPhysical
{
    /// <summary>The length of the trail in seconds.</summary>
    private const float TrailTime = 0.5f;

    /// <summary>The time for which the trail is visible.</summary>
    private const int TrailMs = 1000;

    private const int BobbingMs = 1000;
    private const float BobbingMetres = 0.05f;

    /// <summary>The speed of the bait in metres a second, for each metre that it is away from its destination.</summary>
    private const float Speed = 5;

    /// <summary>The distance from the middle of a picture within which a tap means the picture.</summary>
    private const float PictureRadiusMetres = 0.3f;

    private readonly FishingActivity _activity;
    private BaitLayout _layout = null!;
    private Vector3 _defaultPosition;
    private Vector3 _moveToPoint;

    public Bait(FishingActivity activity) : base(activity)
    {
        _activity = activity;
        Effect.Initialize(activity, activity.ActivityVariant.ParticleFishActivateEffect);
    }

    /// <summary>Raised when the tapped fish changes; null when there is none any more.</summary>
    public event Action<FishBase?>? FishOnHitChanged;

    /// <summary>Raised before the bait turns from one fish to another.</summary>
    public event Action? OnWillCatchOtherFish;

    /// <summary>Raised when the tapped fish already touches the bait, so that no new contact will follow.</summary>
    public event Action<FishBase>? OnForceTriggerEnterFish;

    /// <summary>Raised for every accepted tap, also for a second one on the same fish.</summary>
    public event Action<FishBase>? OnFishTapped;

    public override object PrefabKey => _activity.ActivityVariant.Bait;

    /// <summary>The listener that reports the colliders that touch the bait.</summary>
    public ColliderListener Listener { get; private set; } = null!;

    public bool IsHeadingForFish { get; private set; }

    /// <summary>Whether taps move the bait.</summary>
    public bool HaveControl { get; set; }

    /// <summary>Set it to make the bait return to its resting point in the next frame.</summary>
    public bool MouseButtonUp { get; set; }

    /// <summary>The restriction of what can be caught; null outside tutorials.</summary>
    public TutorialData? Tutorial { get; set; }

    /// <summary>The end of the line while no fish is hooked.</summary>
    public Vector3 StringAnchor => Position;

    public bool Visible
    {
        get => _layout.MeshRenderer.Enabled;
        set => _layout.MeshRenderer.Enabled = value;
    }

    /// <summary>The fish that was tapped and is not hooked yet.</summary>
    public FishBase? FishOnHit
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            FishOnHitChanged?.Invoke(value);
        }
    }

    /// <summary>Taps go through the bait, to the fish behind it.</summary>
    public override void SetColliders(bool shouldSetLayer) => base.SetColliders(shouldSetLayer: false);

    /// <summary>Shows or hides the bait. Its trail stays, because it is to be seen while a hooked fish is pulled out.</summary>
    public override void SetActive(bool active)
    {
        if (!SceneObject.Exists())
            return;
        _layout.Mesh.Active = active;
        foreach (var collider in Colliders!)
            collider.Enabled = active;
    }

    public void HandleInput()
    {
        if (MouseButtonUp || !HaveControl)
        {
            MouseButtonUp = false;
            Reset();
            ClearFishOnHit();
        }
        else if (VelmontInput.GetMouseButtonDown(0))
        {
            TapOnPosition(VelmontInput.mousePosition);
        }
    }

    public void TapOnPosition(Vector2 screenPosition)
    {
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPosition);
        if (Scope.Raycast(ray, float.PositiveInfinity, Layers.INTERACT.ToMask()).Physical is FishBase)
            HitFish(FindFish(ray));
    }

    /// <summary>Whether a tap on a fish would send the bait there.</summary>
    public bool Accepts([NotNullWhen(true)] FishBase? fish)
    {
        if (fish == null || !IsAllowedByTutorial(fish))
            return false;

        // A special fish stays tappable in flight, but a change of its speed would end the flight in mid-air.
        return fish is { Tapable: true, IsDeleted: false, ActionState: not FishBase.FishActonState.Flying }
            && !FishBase.FishListOnTheWayToPelican.Contains(fish) && !FishBase.FishListOnTheWayBack.Contains(fish);
    }

    public void HitFish(FishBase? fish)
    {
        if (!Accepts(fish))
            return;
        OnFishTapped?.Invoke(fish);
        if (fish == FishOnHit)
            return;
        if (FishOnHit != null)
        {
            FishOnHit.SpeedUp();
            OnWillCatchOtherFish?.Invoke();
        }

        SetTrailVisible(false);
        ClearFishOnHit();
        IsHeadingForFish = true;
        FishOnHit = fish;
        fish.Deleted += LoseDeletedFish;
        fish.SlowDown();
        _activity.Play(Sounds.moving);
        var place = fish is FishLearningObject { Bubble: { } bubble } ? bubble.Position : fish.Position;
        Effect.Spawn(_activity, _activity.ActivityVariant.ParticleFishActivateEffect, place, deleteWhenFinished: true);
        if (fish.IsOnBait)
            OnForceTriggerEnterFish?.Invoke(fish);
    }

    public void ClearFishOnHit()
    {
        FishOnHit?.Deleted -= LoseDeletedFish;
        FishOnHit = null;
    }

    /// <summary>Sends the bait back to its resting point.</summary>
    public void Reset()
    {
        IsHeadingForFish = false;
        _moveToPoint = _defaultPosition;
    }

    /// <summary>Moves the resting point below the tip of the rod.</summary>
    public void SetRodAnchorPoint(Vector3 point) => _defaultPosition.X = point.X;

    /// <summary>Lets the resting bait bob.</summary>
    public void StartUpdating() => NewSchedule(BobbingMs, ChangeBaitPosition);

    /// <summary>Shows the trail for a second, or hides it.</summary>
    /// <returns>The timer that will hide the trail; null if this call hides it.</returns>
    public Timer? SetTrailVisible(bool visible)
    {
        _layout.TrailRenderer.Time = visible ? TrailTime : 0;
        return visible ? NewScheduleOnce(TrailMs, () => SetTrailVisible(false)) : null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Listener = SceneObject.Get<ColliderListener>()
            ?? throw new ArgumentException("Make sure you have attached ColliderListener Script to the game object!");
        _defaultPosition = Position;
        _moveToPoint = Position;
        IsHeadingForFish = true;
        _layout = new BaitLayout(SceneObject);
        SetTrailVisible(false);
    }

    protected override void Step()
    {
        base.Step();
        if (!SceneObject.Exists())
            return;
        if (FishOnHit != null)
            _moveToPoint = FishOnHit.LineAnchor.Transform.Position;
        if (Position != _moveToPoint)
            Position = Vector3.Lerp(Position, _moveToPoint, Math.Min(1, Speed * Clock.Delta));
    }

    /// <summary>
    /// Finds the fish whose picture a ray meets, or else the first fish on the ray. The pictures of all fish can be seen, even behind another fish.
    /// </summary>
    private static FishBase? FindFish(Ray ray)
    {
        var fish = Scope.RaycastAll(ray, float.PositiveInfinity, Layers.INTERACT.ToMask())
            .Where(static hit => hit.Physical is FishBase)
            .OrderBy(static hit => hit.HitInfo.Distance)
            .Select(static hit => (FishBase)hit.Physical!)
            .ToList();
        var pictured = fish.MinBy(MetresToPicture);
        return pictured != null && MetresToPicture(pictured) < PictureRadiusMetres ? pictured : fish.FirstOrDefault();

        float MetresToPicture(FishBase swimmer) => swimmer is FishLearningObject { Bubble: { } bubble }
            ? Vector3.Cross(ray.Direction, bubble.PointAt.Transform.Position - ray.Origin).Length()
            : float.PositiveInfinity;
    }

    private bool IsAllowedByTutorial(FishBase fish) => Tutorial == null || (!Tutorial.BaitNoFishes && fish == Tutorial.BaitThisFishOnly);

    private void ChangeBaitPosition()
    {
        if (!IsHeadingForFish)
            _moveToPoint = _defaultPosition + new Vector3(Rand.NextFloat(-BobbingMetres, BobbingMetres), Rand.NextFloat(-BobbingMetres, BobbingMetres), 0);
    }

    private void LoseDeletedFish(Transient fish)
    {
        if (fish != FishOnHit)
            return;
        Reset();
        FishOnHit = null;
    }

    /// <summary>The restriction of a tutorial.</summary>
    public sealed class TutorialData
    {
        /// <summary>Whether no fish can be caught at all.</summary>
        public bool BaitNoFishes { get; set; } = true;

        /// <summary>The only fish that can be caught.</summary>
        public FishBase? BaitThisFishOnly { get; set; }
    }
}
