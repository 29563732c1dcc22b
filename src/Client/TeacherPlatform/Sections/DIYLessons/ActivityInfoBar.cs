using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoBar;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>A strip of activity cards, with arrows that shift it when there are more than fit.</summary>
public sealed class ActivityInfoBar : Physical
{
    public const int NumItemsToShift = 3;

    private const float ItemWidth = 150;
    private const float Spacing = 9;
    private const float PlaceWidth = ItemWidth + Spacing;
    private const float NavigationButtonWidth = 50;
    private const float ItemAnchorPosY = -55;
    private const float ShiftSecondsPerItem = 0.1f;
    private const int ItemsThatNeedArrows = 7;

    private readonly List<ActivityInfoBarItem> _items = [];
    private float _offset;
    private Transient? _shifting;

    /// <param name="sceneObject">The bar's object, which outlives it.</param>
    /// <param name="showInfoBar">Whether the block above the cards is seen.</param>
    public ActivityInfoBar(SceneObject sceneObject, Scope scope, bool showInfoBar) : base(sceneObject, scope, preserveSceneObject: true)
    {
        Layout = new ActivityInfoBarLayout(sceneObject);
        Layout.InfoContainer.Active = showInfoBar;
        LeftArrow = new ActivityBarArrowButton(Layout.LessonEditorLeftArrow, scope);
        RightArrow = new ActivityBarArrowButton(Layout.LessonEditorRightArrow, scope);
        LeftArrow.OnButtonPressed += () => Shift(left: false, NumItemsToShift);
        RightArrow.OnButtonPressed += () => Shift(left: true, NumItemsToShift);
    }

    public override object? PrefabKey => null;

    public ActivityInfoBarLayout Layout { get; }

    public ActivityBarArrowButton LeftArrow { get; }

    public ActivityBarArrowButton RightArrow { get; }

    public float Height => Transform.Children.Where(static child => child.SceneObject.Active).Sum(static child => child.Get<UiRect>()!.Size.Y);

    private float RightOfContainer => Layout.LessonContainerRectTransform.Size.X - NavigationButtonWidth;

    // Positive where all cards fit.
    private float RoomLeft => RightOfContainer - NavigationButtonWidth - (_items.Count * PlaceWidth + Spacing);

    private float MinOffset => MathF.Min(RoomLeft, 0);

    /// <param name="shift">Whether the bar moves on, so that the new card is seen.</param>
    public void AddActivityInfoItem(ActivityInfoBarItem item, bool shift)
    {
        item.SetParent(Layout.LessonContainer, worldPositionStays: false);
        _items.Add(item);
        if (shift && _items.Count >= ItemsThatNeedArrows)
            Shift(left: true, 1);
    }

    /// <summary>Deletes a card; those behind it close the gap.</summary>
    public void RemoveActivityInfoItem(ActivityInfoBarItem item)
    {
        _items.Remove(item);
        item.Delete();
        Shift(left: true, 0);
    }

    public ActivityInfoBarItem? FindActivityInfoItem(ClassroomActivity activity) => _items.Find(item => item.Activity == activity);

    public int GetTotalTimeInMinutes() => _items.Sum(static item => (int)(item.Activity?.Duration.TotalMinutes ?? 0));

    /// <summary>Moves the cards by so many places. During a move it does nothing.</summary>
    /// <returns>The move that runs.</returns>
    public Transient Shift(bool left, int count)
    {
        if (_shifting is { IsDeleted: false })
            return _shifting;
        var from = _offset;
        var to = Math.Clamp(_offset + (left ? -count : count) * PlaceWidth, MinOffset, 0);
        var seconds = Math.Max(1, (int)(MathF.Abs(to - from) / ItemWidth)) * ShiftSecondsPerItem;
        return _shifting = this.Glide(seconds, share => _offset = float.Lerp(from, to, share));
    }

    /// <summary>Shows the first cards; a few stand in the middle.</summary>
    public void AlignToTheLeft() => _offset = MathF.Max(RoomLeft / 2, 0);

    /// <summary>Deletes all cards.</summary>
    public void Reset()
    {
        _items.ForEach(static item => item.Delete());
        _items.Clear();
        _offset = 0;
    }

    protected override void Step()
    {
        base.Step();
        for (var i = 0; i < _items.Count; i++)
        {
            var left = NavigationButtonWidth + _offset + i * PlaceWidth + Spacing;
            _items[i].Layout.RectTransform.AnchoredPosition = new Vector2(left, ItemAnchorPosY);
            _items[i].IsFullyInDisplay = left >= NavigationButtonWidth && left + ItemWidth <= RightOfContainer;
        }

        if (IsNullOrDeleted(_shifting))
        {
            LeftArrow.SetActive(_offset < -2 * Spacing);
            RightArrow.SetActive(RoomLeft < 0 && _offset > MinOffset + Spacing);
        }

        LeftArrow.SetScreenPosition(0, 0);
        RightArrow.SetScreenPosition(RightOfContainer, 0);
    }
}
