using System.Numerics;
using Client.InteractiveWorld;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>What a press means. It is noted when the press begins, because a coin, a toy or the tutorial's hand may be gone before it ends.</summary>
/// <param name="start">The screen point at which the press began.</param>
/// <param name="shown">What the tutorial's hand showed there, if anything. It may be off screen.</param>
internal sealed class PressMeaning(Vector2 start, RaycastResult? shown)
{
    /// <summary>
    /// The time after the start of a tap in which further taps there mean the same, in seconds. Young children press a button for up to half a second.
    /// </summary>
    private const float DoubleTapSeconds = 1;

    /// <summary>When the press began. For a repeated tap this is the start of the first one, so that quick taps do not mean the same for ever.</summary>
    private double _firstTapTime = Clock.Game;

    /// <summary>The object that the first tap has reached, if this press repeats it.</summary>
    private RaycastResult? _repeated;

    /// <summary>
    /// The place to which the press leads, whatever lies under the pointer: a coin, a crumb that the first of two taps collected, a crumb that was seen there
    /// a moment ago and is hidden or gone now, the ground that the hand showed, or the side of a toy. Null if the press leads to what is under the pointer.
    /// </summary>
    public Vector3? Place { get; set; }

    /// <summary>The pressed point, if the press began on bare ground.</summary>
    public Vector3? Ground { get; set; }

    /// <summary>The place of the crumb on which the press began, if any. The player may collect it before the press ends.</summary>
    public Vector3? Crumb { get; set; }

    /// <summary>The place to which the press leads, as it was seen when the press began; null if the press began on an object.</summary>
    public Vector3? Goal => Place ?? Ground;

    /// <summary>The toy that reacts to the press, if any.</summary>
    public SceneryToy? Toy { get; set; }

    /// <summary>The object or the ground to which the press led when it began.</summary>
    public RaycastResult Target { get; set; }

    public bool IsAtHand => shown != null;

    /// <summary>Whether the press repeats a tap on a classmate. He does not answer taps, but the player walks up to him.</summary>
    public bool RepeatsClassmate => _repeated?.Physical is StudentBot;

    /// <summary>The place on the ground that the hand showed, if it did not show an object.</summary>
    public Vector3? ShownPlace => shown is { Physical: null } ground ? ground.HitInfo.Point : null;

    /// <summary>Whether a coin or a toy answers the press, even if the player can't get any nearer.</summary>
    public bool IsAnswered => Toy != null || (Place != null && ShownPlace == null);

    /// <summary>Whether the press began on a crumb and has not moved away from there. A game or friend behind the crumb must not get such a press.</summary>
    public bool IsAtCrumb(Vector2 pointer) => Crumb != null && IsAtStart(pointer);

    /// <summary>Whether the pointer has not moved away from where the press began.</summary>
    public bool IsAtStart(Vector2 pointer) => Vector2.Distance(pointer, start) < PlayerController.HoldPixels;

    /// <summary>Finds what the press still means. Returns null if that is whatever lies under the pointer.</summary>
    /// <remarks>
    /// A press on a coin or a toy means its place, because the game behind a coin must not get the tap, and the ground behind a toy would hide the player. A
    /// press at the hand means what the hand shows, but a place only until the player has arrived, so that a held finger then leads on.
    /// </remarks>
    public RaycastResult? FindTarget(Vector2 pointer, Vector3 player)
    {
        if (!IsAtStart(pointer))
            return null;
        if (Place is { } place && (ShownPlace == null || player.Distance2D(place) > PlayerController.LeastStepMetres))
            return RaycastResult.OnGround(place);
        var meant = shown ?? _repeated;
        return meant is { Physical: Interactable { IsInstatiated: true, IsDeleted: false } } ? meant : null;
    }

    /// <summary>
    /// Returns what the next press means if it repeats a tap on an object, a classmate or a toy, or else null. The camera of the world has followed the
    /// player since the first tap, so something else may lie under the pointer now.
    /// </summary>
    public PressMeaning? Repeat(Vector2 pointer)
    {
        // Half the usual distance, so that quick taps on two small objects side by side reach both.
        var isDoubleTap = Clock.Game - _firstTapTime < DoubleTapSeconds && Vector2.Distance(pointer, start) < PlayerController.HoldPixels / 2;
        if (!isDoubleTap || GameManager.PlayerIsInActivity())
            return null;
        if (Toy is { IsLive: true } && Place != null)
            return new PressMeaning(pointer, shown: null) { _firstTapTime = _firstTapTime, Toy = Toy, Place = Place };
        var isObject = Target.Physical is Interactable { IsInstatiated: true, IsDeleted: false } touched && (touched is StudentBot || touched.CanInteract());
        return isObject ? new PressMeaning(pointer, shown: null) { _firstTapTime = _firstTapTime, _repeated = Target } : null;
    }
}
