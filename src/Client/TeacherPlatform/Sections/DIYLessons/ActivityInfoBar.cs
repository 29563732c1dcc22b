using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoBar;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>A strip of activity cards, with arrows that scroll it when there are more than fit.</summary>
public sealed class ActivityInfoBar : Physical
{
    public const int NumItemsToShift = 3;

    private const float ItemWidth = 150;
    private const float Spacing = 9;
    private const float SlotWidth = ItemWidth + Spacing;
    private const float NavigationButtonWidth = 50;
    private const float ItemAnchorPosY = -55;
    private const float ShiftContainerSecondsPerItem = 0.1f;
    private const float MaxOffset = 0;
    private const int ItemsThatFit = 6;

    private readonly List<ActivityInfoBarElement> _activityItems = [];

    /// <summary>The scroll position: the more the bar is scrolled towards later cards, the lower it is.</summary>
    private float _offset;

    private float _rightOfContainer;
    private Transient? _shiftCoro;

    /// <summary>The card that is being dragged. Always null at present, because nothing starts a drag.</summary>
    private ActivityInfoBarItem? _itemBeingRearranged;

    /// <param name="sceneObject">The bar's object, which outlives it.</param>
    /// <param name="showInfoBar">Whether to show the information above the cards.</param>
    public ActivityInfoBar(SceneObject sceneObject, Scope scope, bool showInfoBar) : base(sceneObject, scope, preserveSceneObject: true)
    {
        Layout = new ActivityInfoBarLayout(sceneObject);
        Layout.InfoContainer.Active = showInfoBar;
        LeftArrow = new ActivityBarArrowButton(Layout.LessonEditorLeftArrow, scope);
        RightArrow = new ActivityBarArrowButton(Layout.LessonEditorRightArrow, scope);
        LeftArrow.OnButtonPressed += () => ShiftLeft();
        RightArrow.OnButtonPressed += () => ShiftRight();
        LeftArrow.SetActive(false);
        RightArrow.SetActive(false);
    }

    /// <summary>Raised with a card that was dragged and dropped. Not used at present.</summary>
    public event Action<ActivityInfoBarItem>? OnItemReordered;

    /// <summary>Raised with the new state of <see cref="IsInEditMode"/>. Not used at present.</summary>
    public event Action<bool>? EditModeChanging;

    public override object? PrefabKey => null;

    public ActivityInfoBarLayout Layout { get; }

    public ActivityBarArrowButton LeftArrow { get; }

    public ActivityBarArrowButton RightArrow { get; }

    /// <summary>Not used at present.</summary>
    public bool IsInEditMode { get; private set; }

    public float Height => Transform.Children.Where(static child => child.SceneObject.Active).Sum(static child => child.Get<UiRect>()!.Size.Y);

    private float ContainerWidth => Layout.LessonContainerRectTransform.Size.X - 2 * NavigationButtonWidth;

    private float MinOffset => MathF.Min(ContainerWidth - (Spacing + _activityItems.Count * SlotWidth), MaxOffset);

    /// <param name="shift">Whether to scroll the bar by one card, so that the new card is visible.</param>
    public void AddActivityInfoItem(ActivityInfoBarItem item, bool shift)
    {
        item.OnItemEndDrag += OnItemEndDrag;
        AddItem(item, shift);
    }

    /// <summary>Not used at present.</summary>
    public void RemoveActivityInfoItem(ActivityInfoBarItem item) => RemoveActivityInfoItem(_activityItems.IndexOf(item), deleteImmediately: false);

    /// <summary>Deletes a card. The cards after it slide into the gap.</summary>
    /// <param name="deleteImmediately">Whether to keep the scroll position, instead of scrolling by one card.</param>
    public void RemoveActivityInfoItem(int index, bool deleteImmediately)
    {
        foreach (var item in _activityItems.Skip(index + 1))
        {
            item.Order--;
            SlideToTheLeft(item);
        }

        _activityItems[index].Delete();
        _activityItems.RemoveAt(index);
        if (_activityItems.Count >= ItemsThatFit && !deleteImmediately)
            Shift(left: true, 1);
    }

    /// <summary>Not used at present.</summary>
    public ActivityInfoBarItem? FindActivityInfoItem(ClassroomActivity activity) =>
        _activityItems.Find(item => item.Activity == activity) as ActivityInfoBarItem;

    /// <summary>Not used at present.</summary>
    public int GetTotalTimeInMinutes() => _activityItems.Sum(static item => (int)(item.Activity?.Duration.TotalMinutes ?? 0));

    /// <summary>Scrolls to earlier cards.</summary>
    public Transient ShiftLeft() => Shift(left: false, NumItemsToShift);

    /// <summary>Scrolls to later cards.</summary>
    public Transient ShiftRight() => Shift(left: true, NumItemsToShift);

    /// <summary>Scrolls by a number of cards, or to the end of the bar if there are fewer. It does nothing while the bar is scrolling.</summary>
    /// <param name="left">Whether the cards move to the left, so that later cards appear.</param>
    /// <returns>A transient that ends when the bar stops scrolling.</returns>
    public Transient Shift(bool left, int count)
    {
        if (_shiftCoro is { IsDeleted: false })
            return _shiftCoro;
        var from = _offset;
        var to = Math.Clamp(_offset + (left ? -count : count) * SlotWidth, MinOffset, MaxOffset);
        var movedItems = (int)(MathF.Abs(to - from) / ItemWidth);
        _shiftCoro = AnimateFor(Math.Max(1, movedItems) * ShiftContainerSecondsPerItem, progress =>
        {
            _offset = float.Lerp(from, to, progress);
            UpdateDisplay();
        });
        return _shiftCoro;
    }

    /// <summary>Scrolls back by a number of cards, if that many do not fit on the bar. Not used at present.</summary>
    public void SetToDefaultPosition(int count)
    {
        if (count > ItemsThatFit)
            Shift(left: false, count);
    }

    /// <summary>Shows the first cards, one arrow's width further to the right than scrolling back leaves them.</summary>
    public void AlignToTheLeft()
    {
        _offset = NavigationButtonWidth;
        UpdateArrowButtons();
        UpdateDisplay();
    }

    /// <summary>Updates the position of the bar's right end to the width of its container.</summary>
    public void UpdateContainerPosition() => _rightOfContainer = NavigationButtonWidth + ContainerWidth;

    /// <summary>Not used at present.</summary>
    public void OnLessonEditorEditModeChanging(bool isInEditMode)
    {
        IsInEditMode = isInEditMode;
        EditModeChanging?.Invoke(isInEditMode);
    }

    /// <summary>Deletes all cards.</summary>
    public void Reset()
    {
        for (var i = _activityItems.Count - 1; i >= 0; i--)
            RemoveActivityInfoItem(i, deleteImmediately: true);
        _offset = 0;
        _itemBeingRearranged = null;
    }

    protected override void Step()
    {
        base.Step();
        UpdateDisplay();
        UpdateArrowButtons();
        LeftArrow.SetScreenPosition(0, 0);
        RightArrow.SetScreenPosition(_rightOfContainer, 0);
    }

    private static void SlideToTheLeft(ActivityInfoBarElement item)
    {
        if (!item.IsRearranging)
            item.RearrangeItem(item.AnchoredPosition.X - item.Size.X - Spacing, item.AnchoredPosition.Y);
    }

    private void AddItem(ActivityInfoBarElement item, bool shift)
    {
        item.Order = _activityItems.Count;
        item.SetParent(Layout.LessonContainer, worldPositionStays: false);
        _activityItems.Add(item);
        if (shift && _activityItems.Count > ItemsThatFit)
            Shift(left: true, 1);
    }

    private void OnItemEndDrag(ActivityInfoBarItem item)
    {
        if (item != _itemBeingRearranged)
            return;
        item.SetParent(Layout.LessonContainer);
        OnItemReordered?.Invoke(item);
        _itemBeingRearranged = null;
    }

    private void UpdateDisplay()
    {
        _activityItems.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        UpdateContainerPosition();
        var right = NavigationButtonWidth + _offset;
        foreach (var item in _activityItems)
        {
            var left = right + Spacing;
            right = left + ItemWidth;
            if (item.IsRearranging)
                continue;
            item.AnchoredPosition = new Vector2(left, ItemAnchorPosY);
            item.IsVisible = true;
            item.IsFullyInDisplay = left >= NavigationButtonWidth && right <= _rightOfContainer;
            item.SetActive(true);
        }
    }

    private void UpdateArrowButtons()
    {
        // The arrows do not change while the bar is scrolling.
        if (_shiftCoro is { IsDeleted: false })
            return;
        var needsArrows = _activityItems.Count > ItemsThatFit;
        LeftArrow.SetActive(needsArrows && _offset < -2 * Spacing);
        RightArrow.SetActive(needsArrows && _offset > MinOffset + Spacing);
    }
}
