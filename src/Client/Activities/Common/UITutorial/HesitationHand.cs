using System;
using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Common.UITutorial;

/// <summary>A hand that points at what the child can tap next, whenever the child has touched nothing for a while.</summary>
/// <remarks>
/// Every touch counts as a tap, even a drag. Otherwise a child who drags things in vain would never get the hand. Where a drag is a useful step that does not
/// end the wait, such as placing a sticker, call <see cref="Withdraw"/>.
/// </remarks>
public sealed class HesitationHand : Service
{
    /// <summary>The time of waiting after which taps no longer delay or remove the hand. Otherwise a child who taps at random would never get it.</summary>
    public const float VainTapsSeconds = 8;

    /// <summary>
    /// The time after a tap that did not remove the hand until the hand points anew, because the next step may be another one by then. It is long enough to
    /// show a whole drag.
    /// </summary>
    private const float TapEffectSeconds = 2;

    private readonly Func<bool> _isWaitingForChild;
    private readonly Func<TutorialHand, Transient?> _point;
    private readonly TutorialHand _hand;
    private Transient? _gesture;

    private float _quietSeconds;
    private float _waitSeconds;

    /// <summary>The time since the first tap that the present gesture does not take into account; null if there was none.</summary>
    private float? _secondsSinceTap;

    private bool _isTouched;
    private bool _hasBeenTouched;

    /// <summary>Whether the hand is to appear without the usual delay. A touch that goes on meanwhile must not undo that.</summary>
    private bool _isCalled;

    /// <param name="scope">The scope in which the hand is loaded.</param>
    /// <param name="isWaitingForChild">Whether nothing goes on until the child taps something. Called at most once in each frame.</param>
    /// <param name="point">Shows a gesture and returns it, or returns null if there is nothing to point at.</param>
    public HesitationHand(Scope scope, Func<bool> isWaitingForChild, Func<TutorialHand, Transient?> point) : base(nameof(HesitationHand))
    {
        _isWaitingForChild = isWaitingForChild;
        _point = point;
        _hand = SetDependant(new TutorialHand(scope));
        NewCoroutine(Load);
    }

    /// <summary>Returns the time in seconds without a touch after which the hand appears. It may change with each question.</summary>
    public Func<float> Delay { get; init; } = UsualDelay;

    /// <summary>Whether taps neither delay nor remove the hand, not even for a short time.</summary>
    /// <remarks>Set it where taps are of no use, because the child has to drag something, or where every useful tap ends the wait.</remarks>
    public bool IgnoresTaps { get; init; }

    /// <summary>Whether the hand belongs to a screen in front of everything at which a tutorial can point.</summary>
    public bool IsInFront { get; init; }

    public bool IsPointing => _gesture is { IsDeleted: false };

    /// <summary>Adds a hand to a classroom game, but only in the learning journey, where the child plays it without a teacher.</summary>
    /// <param name="owner">The hand ends with its owner.</param>
    /// <param name="ignoresTaps">See <see cref="IgnoresTaps"/>.</param>
    /// <param name="delay">See <see cref="Delay"/>; null for the usual time.</param>
    /// <returns>The hand, or null outside the journey. The game must call <see cref="Withdraw"/> after each useful step that does not end the wait.</returns>
    /// <inheritdoc cref="HesitationHand(Scope, Func{bool}, Func{TutorialHand, Transient?})"/>
    public static HesitationHand? ReplaceTeacher(
        Transient owner, Scope scope, Func<bool> isWaitingForChild, Func<TutorialHand, Transient?> point, bool ignoresTaps = false,
        Func<float>? delay = null) =>
        GameManager.Mode == GameMode.LearningJourney
            ? owner.SetDependant(new HesitationHand(scope, isWaitingForChild, point) { IgnoresTaps = ignoresTaps, Delay = delay ?? UsualDelay })
            : null;

    /// <summary>Leads a child who cannot read to the button with which a screen is left. In the classroom, the teacher does that.</summary>
    /// <param name="button">The button, which can belong to a screen in front of the canvas's main container.</param>
    /// <param name="view">The content of the screen. The hand ends with it.</param>
    /// <param name="isWaitingForChild">Whether the hand may appear while the screen is on top; null if it always may.</param>
    public static void LeadTo(UiButton button, Physical view, Func<bool>? isWaitingForChild = null)
    {
        if (!WrenfoldApp.IsWorld)
            return;
        view.SetDependant(new HesitationHand(
            view.Scope,
            isWaitingForChild: () => ScreenManager.Current == view.Scope && isWaitingForChild?.Invoke() != false,
            PointAtButton)
        {
            IgnoresTaps = true,
            IsInFront = true,
        });

        Transient PointAtButton(TutorialHand hand)
        {
            GameCanvas.ParentToCanvas(hand.Transform, parentToMainContainer: false, worldPositionStays: true);
            return hand.Gesture2D(TutorialHand.GestureType.Tapping, button.SceneObject, follow: true);
        }
    }

    /// <summary>Removes the hand until the child hesitates again. Call it after a useful tap or drag that does not end the wait.</summary>
    public void Withdraw()
    {
        RestartQuiet();
        _waitSeconds = 0;
        _isCalled = false;
    }

    /// <summary>Shows the hand without the usual delay, if nothing goes on until the child taps something. During a touch, it waits for its end.</summary>
    /// <remarks>Does nothing while the hand is shown. Otherwise it would come back immediately after the next tap.</remarks>
    public void PointNow() => _isCalled |= !IsPointing;

    protected override void Step()
    {
        base.Step();
        // A tap takes effect in the frame in which it ends. Until then the hand stays, because it may lead the tap to its target.
        var wasTouched = _isTouched;
        _isTouched = VelmontInput.GetMouseButton(0) || VelmontInput.GetMouseButtonDown(0);
        if (_isTouched || wasTouched)
            NoteTouch();
        else if (!_hand.IsInstatiated || !_isWaitingForChild())
            Withdraw();
        else if (_hasBeenTouched)
            RestartQuiet();
        else
            Wait();
    }

    private static float UsualDelay() => GlobalActivitySettings.HesitationSeconds;

    private IEnumerator Load()
    {
        yield return _hand.Load();
        _hand.Instantiate();
    }

    private void NoteTouch()
    {
        _waitSeconds += Clock.Delta;
        if (IgnoresTaps)
            return;
        _hasBeenTouched |= _waitSeconds < VainTapsSeconds;
        if (IsPointing)
            _secondsSinceTap ??= 0;
    }

    private void RestartQuiet()
    {
        RemoveGesture();
        _quietSeconds = 0;
        _hasBeenTouched = false;
    }

    private void RemoveGesture()
    {
        _gesture?.Delete();
        _gesture = null;
        _secondsSinceTap = null;
    }

    private void Wait()
    {
        _secondsSinceTap += Clock.Delta;
        if (_secondsSinceTap >= TapEffectSeconds)
            RemoveGesture();
        _quietSeconds = _isCalled ? float.PositiveInfinity : _quietSeconds + Clock.Delta;
        _waitSeconds += Clock.Delta;
        if ((_quietSeconds < Delay() && _waitSeconds < VainTapsSeconds) || IsPointing)
            return;
        _gesture = _point(_hand);
        if (_gesture == null)
            return;
        _hand.Transform.MoveToLast();
        _secondsSinceTap = null;
        _isCalled = false;
    }
}
