/*
 * Shows progress by resizing a fill rectangle along one axis and writing a count such as "4/10".
 * Initialise must run first: it finds the child objects and records the fill's starting size as
 * the full length. The constructor for an existing scene object calls it directly, the prefab
 * route through PostInstantiate. Updates with a whole number are turned into a share of _maxFill,
 * and the overload for shares sets both length and text. Animations call that overload repeatedly.
 */
using System;
using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Physicals;

/// <summary>A progress bar with an optional text such as "4/10". Its object must have the children "FillMask/Fill" and "Text". Not used at present.</summary>
public sealed class ProgressBar : Physical
{
    private readonly bool _displayText;
    private readonly bool _isVertical;
    private UiRect _fill = null!;
    private UiText _text = null!;
    private Vector2 _barFillSize;
    private int _maxFill;

    public ProgressBar(Scope scope, object prefabKey, bool displayText, bool isVertical) : base(scope)
    {
        PrefabKey = prefabKey;
        _displayText = displayText;
        _isVertical = isVertical;
    }

    public ProgressBar(SceneObject sceneObject, Scope scope, bool displayText, bool isVertical) : base(sceneObject, scope, preserveSceneObject: true)
    {
        _displayText = displayText;
        _isVertical = isVertical;
        // Initialise reads _displayText and _isVertical, so both must be assigned before this
        // call.
        Initialise();
    }

    public override object? PrefabKey { get; }

    public bool IsDisplayed => IsActive;

    /// <summary>The displayed progress, from 0 to 1.</summary>
    public float FillPercentage => Math.Clamp(LengthOf(_fill.SizeDelta) / LengthOf(_barFillSize), 0, 1);

    public void Display(bool shows) => SetActive(shows);

    public void SetMaxFill(int maxFill) => _maxFill = maxFill;

    public void OverwriteText(string text) => _text.Text = text;

    public void UpdateFillImmediate(int fill, int? maxFill = null)
    {
        _maxFill = maxFill ?? _maxFill;
        // With a maximum of 0 there is no share to compute, so the bar keeps its length and only
        // the text changes.
        if (_maxFill != 0)
        {
            fill = Math.Clamp(fill, 0, _maxFill);
            UpdateFillImmediate(ShareOf(fill));
        }

        // The text from the share can be one too low because of rounding.
        OverwriteText($"{fill}/{_maxFill}");
    }

    /// <summary>
    /// The share is not clamped here. A whole-number argument selects the other overload, so 1
    /// means one unit and 1f a full bar.
    /// </summary>
    public void UpdateFillImmediate(float percentage)
    {
        OverwriteText($"{(int)(_maxFill * percentage)}/{_maxFill}");
        _fill.SizeDelta = _barFillSize * (_isVertical ? new Vector2(1, percentage) : new Vector2(percentage, 1));
    }

    /// <param name="duration">The duration of the animation, in milliseconds.</param>
    public IEnumerator UpdateFillAnimatedAsync(int fill, int duration)
    {
        yield return UpdateFillAnimatedAsync(ShareOf(fill), duration);
        // The animation writes truncated counts, so this sets the exact count at the end.
        UpdateFillImmediate(fill);
    }

    public IEnumerator UpdateFillAnimatedAsync(float percentage, int duration)
    {
        // Read once before the animation, because each step changes the length that FillPercentage
        // measures.
        var from = FillPercentage;
        yield return AnimateFor(duration / 1000f, share => UpdateFillImmediate(float.Lerp(from, percentage, share)));
    }

    public Transient UpdateFillAnimated(int fill, int duration) => NewCoroutine(() => UpdateFillAnimatedAsync(fill, duration));

    public Transient UpdateFillAnimated(float percentage, int duration) => NewCoroutine(() => UpdateFillAnimatedAsync(percentage, duration));

    public Transient UpdateFillAnimated(int fill, int maxFill, int duration)
    {
        // Must come first, because ShareOf divides by the maximum.
        SetMaxFill(maxFill);
        return UpdateFillAnimated(fill, duration);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Initialise();
    }

    /// <summary>
    /// The cast prevents integer division: 3 of 4 gives 0.75, not 0.
    /// </summary>
    private float ShareOf(int fill) => _maxFill == 0 ? 0 : Math.Clamp((float)fill / _maxFill, 0, 1);

    private float LengthOf(Vector2 size) => _isVertical ? size.Y : size.X;

    private void Initialise()
    {
        if (SceneObject.Find("FillMask/Fill")?.Get<UiRect>() is not { } fill || SceneObject.Find("Text")?.Get<UiText>() is not { } text)
        {
            Log.Error("Progress Bar was not set up correctly - please use layout specified in ProgressBar Prefab");
            return;
        }

        _fill = fill;
        _text = text;
        // Must be read before any update, since updates overwrite SizeDelta and scale from this
        // size.
        _barFillSize = fill.SizeDelta;
        text.SceneObject.Active = _displayText;
        if (LengthOf(_barFillSize) == 0)
            Log.Error("Progress Bar was not set up correctly");
    }
}
