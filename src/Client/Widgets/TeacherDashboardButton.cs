using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Timer = Tech.Flow.Timer;

namespace EngineWidgets;

/// <summary>The push button of the Teacher Platform and of some other screens. It darkens and shrinks when pressed, and can show a tooltip.</summary>
/// <remarks>
/// A handler of <see cref="OnClickT"/> receives a transient, and the button stays disabled until that
/// ends. A long press or a right click shows the tooltip.
/// </remarks>
public class TeacherDashboardButton : UiPart, IPointerClick, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, ISelect
{
    private const string OverlayName = "DownState(Clone)";
    private const float PressedScale = 0.99f;
    private const float ReleasedScale = 1.0099f;
    private const float ScaleSeconds = 0.05f;
    private const float ReturnSeconds = 0.1f;
    private const float HelpGrowthSeconds = 0.15f;

    private static readonly Color PressedTint = Color.Black.WithAlpha(0.1f);
    private static readonly Color DisabledTint = Color.Black.WithAlpha(0.4f);

    // These fields are set by templates.
    private bool _interactable = true;
    private bool _hasDefaultColor;
    private FontColour _defaultColor = FontColour.White;
    private UiImage? _buttonIcon = null;
    private Sprite? _buttonHoverOverSprite = null;
    private bool _shouldAnimate = false;
    private bool _shouldDoStateTransitions = true;
    private SceneObject? _helpSceneObject = null;
    private long _msToDisplayHelp = 1000;
    private long _msToAutoFade = 6000;

    private UiImage? _buttonImage;
    private UiImage? _downStateImage;
    private Sprite? _buttonHoverSpriteOrig;
    private SelectionState _shownState;
    private Transient? _currentAnimBlocker;
    private Timer? _pressTimer;
    private Coroutine? _help;
    private bool _isPointerInside;
    private bool _isPointerDown;
    private bool _hasSelection;

    /// <summary>Raised on a click, unless <see cref="OnClickT"/> has a handler.</summary>
    public event Action? OnClick;

    /// <summary>
    /// Raised by a click in place of <see cref="OnClick"/>; the button works again when the transient has ended. Not used at present.
    /// </summary>
    public event Action<Transient>? OnClickT;

    /// <summary>The visual states of a button.</summary>
    public enum SelectionState
    {
        Normal = 0,
        Highlighted = 1,
        Pressed = 2,
        Disabled = 3,
    }

    /// <summary>The pointer events to which a button reacts with an animation.</summary>
    public enum ButtonInteractionState
    {
        HoverIn = 0,
        HoverOut = 1,
        Down = 2,
        Up = 3,
    }

    /// <summary>The state that follows from the pointer and the selection, whether or not the button can be clicked.</summary>
    public SelectionState CurrentSelectionState { get; set; }

    /// <summary>Whether the button keeps its colours while it is pressed.</summary>
    public bool DisableDownStateImage { get; set; }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            DoStateTransition(_shownState, true);
        }
    }

    /// <summary>The sound of a click, or null if the button is silent or its action has a sound of its own.</summary>
    public Client.FMOD.Banks.UI.sfx.World? Sound { get; set; }

    private bool HasHoverSprite => _shouldAnimate && _buttonIcon.Exists() && _buttonHoverOverSprite != null;

    /// <summary>Returns an object's path below the canvas, as used in analytics. Not used at present.</summary>
    public static string GetAnalyticsNameFromPath(SceneObject sceneObject)
    {
        var names = new List<string>();
        for (var transform = sceneObject.Transform; transform != null && transform.Name != "Canvas"; transform = transform.Parent)
            names.Insert(0, transform.Name.Replace("(Clone)", ""));
        return string.Join("/", names);
    }

    public void ClearOnClickEvents()
    {
        OnClick = null;
        OnClickT = null;
    }

    public virtual bool IsInteractable() => _interactable;

    /// <summary>Clicks the button, if it can be clicked.</summary>
    public void Press()
    {
        if (!IsLive || !IsInteractable())
            return;
        DoStateTransition(SelectionState.Normal, false);
        if (OnClickT == null)
        {
            OnClick?.Invoke();
            return;
        }

        Interactable = false;
        var handled = new Transient();
        handled.Deleted += _ => Interactable = true;
        try
        {
            OnClickT(handled);
        }
        catch
        {
            handled.Delete();
            throw;
        }
    }

    public void SetButtonColour(FontColour colour)
    {
        if (!FindImage())
        {
            Log.Error("WHY NULL: " + Name);
            return;
        }

        _hasDefaultColor = true;
        _defaultColor = colour;
        _buttonImage!.Color = TeacherPlatformColours.GetColor(colour);
    }

    /// <summary>Not used at present.</summary>
    public void SetButtonSprite(Sprite sprite)
    {
        if (FindImage())
            _buttonImage!.Sprite = sprite;
    }

    /// <summary>Not used at present.</summary>
    public void OverrideColour(Color colour)
    {
        if (_buttonImage.Exists())
            _buttonImage.Color = colour;
    }

    public void HandleInteraction(ButtonInteractionState state)
    {
        if (!_shouldAnimate)
            return;
        switch (state)
        {
            case ButtonInteractionState.HoverIn:
                ShowHoverSprite(true);
                break;
            case ButtonInteractionState.HoverOut:
                ShowHoverSprite(false);
                break;
            case ButtonInteractionState.Down:
                AnimateScale(PressedScale, holdScale: true);
                break;
            case ButtonInteractionState.Up:
                AnimateScale(ReleasedScale, holdScale: false);
                break;
        }
    }

    public virtual void Select()
    {
        if (UiDispatcher.Current is { IsSelecting: false } dispatcher)
            dispatcher.Select(SceneObject);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != 0)
            return;
        // Not at the press, because a drag that scrolls a list of cards also begins with one.
        if (IsInteractable())
            PlaySound();
        Press();
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == 1)
            ShowHelp(true);
        if (pointer.Button != 0)
            return;
        if (IsInteractable())
            Select();

        AwaitLongPress();
        _isPointerDown = true;
        UpdateState(pointer);
        HandleInteraction(ButtonInteractionState.Down);
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Button is 0 or 1)
            EndHelp();
        if (pointer.Button != 0)
            return;
        _isPointerDown = false;
        UpdateState(pointer);
        HandleInteraction(ButtonInteractionState.Up);
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        _isPointerInside = true;
        UpdateState(pointer);
        HandleInteraction(ButtonInteractionState.HoverIn);
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        _isPointerInside = false;
        UpdateState(pointer);
        HandleInteraction(ButtonInteractionState.HoverOut);
    }

    public virtual void OnSelect(UiEvent selection)
    {
        _hasSelection = true;
        UpdateState(selection);
    }

    public virtual void OnDeselect(UiEvent selection)
    {
        _hasSelection = false;
        UpdateState(selection);
    }

    protected override void Wake()
    {
        if (_shouldDoStateTransitions && FindImage())
        {
            if (_hasDefaultColor)
                _buttonImage!.Color = TeacherPlatformColours.GetColor(_defaultColor);
            _downStateImage = CreateOverlay(_buttonImage!);
        }

        if (_helpSceneObject.Exists())
            _helpSceneObject.Active = false;
        if (HasHoverSprite)
            _buttonHoverSpriteOrig = _buttonIcon!.Sprite;
    }

    protected override void SwitchedOn() => DoStateTransition(SelectionState.Normal, true);

    protected override void SwitchedOff()
    {
        // A hidden button never receives the release event.
        _isPointerInside = false;
        _isPointerDown = false;
        EndHelp();
        _currentAnimBlocker?.Delete();
        ShowHoverSprite(false);
    }

    protected override void Removed()
    {
        _downStateImage = null;
        _currentAnimBlocker?.Delete();
        ClearOnClickEvents();
    }

    /// <summary>Shows a state. A disabled button looks the same in all of them.</summary>
    /// <param name="state">The new state.</param>
    /// <param name="instant">For derived classes; this class always changes its look immediately.</param>
    protected virtual void DoStateTransition(SelectionState state, bool instant)
    {
        if (!_shouldDoStateTransitions)
            return;
        _shownState = state;
        if (!_downStateImage.Exists())
            return;
        var tint = TintFor(state);
        _downStateImage.Enabled = tint.A > 0;
        _downStateImage.Sprite = _buttonImage!.Sprite;
        _downStateImage.Material!.Color = tint;
    }

    /// <summary>Creates the dark overlay for an image, or returns null if there is nothing to darken.</summary>
    private static UiImage? CreateOverlay(UiImage parent)
    {
        if (!parent.Enabled || parent.Color.A <= 0)
            return null;
        // A clone of a button that has been used already has an overlay.
        var sceneObject = parent.SceneObject.Find(OverlayName) ?? new SceneObject(OverlayName);
        sceneObject.Transform.SetParent(parent.Transform, keepWorld: false);
        var overlay = sceneObject.Get<UiImage>() ?? sceneObject.Add<UiImage>();
        var layout = sceneObject.Get<UiLayoutElement>() ?? sceneObject.Add<UiLayoutElement>();
        layout.Ignored = true;
        overlay.Sprite = parent.Sprite;
        overlay.Kind = parent.Kind;
        overlay.PixelsPerUnitMultiplier = parent.PixelsPerUnitMultiplier;
        overlay.FillCentre = parent.FillCentre;
        overlay.PreserveAspect = parent.PreserveAspect;
        overlay.TakesPointer = false;
        overlay.Material = new Material(Shader.Find("Velmont/Unlit/ButtonDown")!);
        overlay.UiRect.AnchorMin = Vector2.Zero;
        overlay.UiRect.AnchorMax = Vector2.One;
        overlay.UiRect.SizeDelta = Vector2.Zero;
        overlay.UiRect.AnchoredPosition = Vector2.Zero;
        return overlay;
    }

    private Color TintFor(SelectionState state)
    {
        if (!_interactable)
            return DisabledTint;
        return state == SelectionState.Pressed && !DisableDownStateImage ? PressedTint : Color.Clear;
    }

    /// <summary>Looks up the image that shows the button, and returns whether there is one.</summary>
    private bool FindImage()
    {
        _buttonImage = _buttonIcon.Exists() ? _buttonIcon : Get<UiImage>();
        return _buttonImage != null;
    }

    private void PlaySound()
    {
        if (Sound is { } sound)
            FMODEvent.PlayOneShot(FMODIndependentScope.Instance, sound);
    }

    private void UpdateState(UiEvent trigger)
    {
        if (!IsLive)
            return;
        if (_isPointerInside && _isPointerDown)
            CurrentSelectionState = SelectionState.Pressed;
        else
            CurrentSelectionState = IsHighlightedBy(trigger) ? SelectionState.Highlighted : SelectionState.Normal;
        DoStateTransition(IsInteractable() ? CurrentSelectionState : SelectionState.Disabled, false);
    }

    private bool IsHighlightedBy(UiEvent trigger)
    {
        if (_hasSelection)
            return true;
        if (trigger is not PointerEvent pointer)
            return _isPointerInside;
        return _isPointerDown
            ? pointer.Pressed == SceneObject
            : _isPointerInside && (pointer.Pressed == null || pointer.Pressed == SceneObject);
    }

    private void ShowHoverSprite(bool show)
    {
        if (HasHoverSprite)
            _buttonIcon!.Sprite = show ? _buttonHoverOverSprite : _buttonHoverSpriteOrig;
    }

    /// <summary>Scales the button briefly, or until the next call.</summary>
    private void AnimateScale(float scale, bool holdScale)
    {
        _currentAnimBlocker?.Delete();
        var blocker = new Transient();
        _currentAnimBlocker = blocker;
        var tween = Glidex.ScaleTo(SceneObject, new Vector3(scale), ScaleSeconds, Glidex.EaseType.linear);
        if (!holdScale)
        {
            tween.Deleted += _ =>
            {
                if (!blocker.IsDeleted)
                    tween = Glidex.ScaleTo(SceneObject, Vector3.One, ReturnSeconds, Glidex.EaseType.linear);
            };
        }

        blocker.Deleted += _ =>
        {
            _currentAnimBlocker = null;
            if (!SceneObject.Exists())
                return;
            tween.Delete();
            Transform.LocalScale = Vector3.One;
        };
    }

    private void AwaitLongPress()
    {
        _pressTimer?.Delete();
        _pressTimer = null;
        if (!_helpSceneObject.Exists() || !Enabled)
            return;
        _pressTimer = new Timer(_msToDisplayHelp, name: "Click Timer");
        _pressTimer.Elapsed += () => ShowHelp(true);
    }

    private void EndHelp()
    {
        _pressTimer?.Delete();
        _pressTimer = null;
        ShowHelp(false);
    }

    private void ShowHelp(bool show)
    {
        if (!_helpSceneObject.Exists() || _helpSceneObject.Active == show)
            return;
        if (show && !Enabled)
            return;
        _help?.Delete();
        Glidex.Stop(_helpSceneObject);
        _helpSceneObject.Active = show;
        if (show)
            _help = new Coroutine(PresentHelp);
    }

    private IEnumerator PresentHelp()
    {
        _helpSceneObject!.Transform.LocalScale = Vector3.Zero;
        yield return Glidex.ScaleTo(_helpSceneObject, Vector3.One, HelpGrowthSeconds, Glidex.EaseType.linear);
        yield return _msToAutoFade;
        ShowHelp(false);
    }
}
