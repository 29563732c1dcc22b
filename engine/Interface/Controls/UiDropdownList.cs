/*
 * Builds a panel with one row per option, then reacts to the pointer and keys until the drop-down
 * closes it. Fill must run first, because it sets the owner, the scroll view and the rows that the
 * other methods use. Rows report hovering and clicks to Highlight and Choose, while the drop-down
 * forwards its keys to HandleKey. A choice goes back to the owner, which destroys this object
 * before it changes its value.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The open list of a <see cref="UiDropdown"/>. It covers the whole canvas, so that a click outside the list closes it.</summary>
internal sealed class UiDropdownList : UiPart, IPointerClick
{
    private const float ScrollbarWidth = 12;

    /// <summary>The maximum number of visible rows. The half row at the end shows that there are more.</summary>
    private const float MaxVisibleRows = 7.5f;

    private static readonly Color HighlightColor = Color.FromHex("#5CC8F560");

    /// <summary>
    /// The rows in option order, so that an option's index is also its row's index.
    /// </summary>
    private readonly List<UiDropdownRow> _rows = [];
    private UiDropdown _owner = null!;
    private UiScrollView _view = null!;
    /// <summary>
    /// Must be a valid row index even before the first highlight, so Fill needs at least one
    /// option. The drop-down does not open without options.
    /// </summary>
    private int _highlighted;

    public void Fill(UiDropdown owner)
    {
        _owner = owner;
        var rowSize = owner.UiRect.SizeOnCanvas;
        var panel = AddPanel(rowSize);
        var content = ControlParts.AddElement<UiImage>("Content", panel).UiRect;
        content.Graphic!.Color = Color.Clear;
        // With the upper anchor left at (1, 1), this ties the content to the panel's top edge at
        // full width. The pivot at the top makes the anchored Y position the distance scrolled
        // down.
        content.AnchorMin = Vector2.UnitY;
        content.Pivot = Vector2.UnitY;
        content.SizeDelta = new Vector2(0, rowSize.Y * owner.Options.Count);
        content.AnchoredPosition = Vector2.Zero;
        _view = panel.SceneObject.Add<UiScrollView>();
        _view.Horizontal = false;
        _view.Content = content;
        for (var i = 0; i < owner.Options.Count; i++)
            _rows.Add(AddRow(content, i, rowSize.Y));
        if (content.Size.Y > panel.UiRect.Size.Y)
            AddScrollbar(panel);
        // Needs the finished rows, as does the scrolling, which divides by their number.
        Highlight(owner.Value);
        ScrollTo(owner.Value);
    }

    /// <summary>
    /// Accepts any button, unlike the rows, and leaves the value as it is.
    /// </summary>
    public void OnPointerClick(PointerEvent pointer) => _owner.Close();

    public void HandleKey(Key key)
    {
        switch (key)
        {
            case Key.Up or Key.Down:
                // The highlight stops at the first and last rows instead of wrapping around.
                Highlight(Math.Clamp(_highlighted + (key == Key.Up ? -1 : 1), 0, _rows.Count - 1));
                ScrollTo(_highlighted);
                break;
            case Key.Return or Key.KeypadEnter:
                _owner.Choose(_highlighted);
                break;
            case Key.Escape:
                _owner.Close();
                break;
        }
    }

    public void Highlight(int option)
    {
        // Clearing comes first, so that highlighting the same row again leaves it highlighted.
        _rows[_highlighted].Graphic.Color = Color.Clear;
        _highlighted = option;
        _rows[_highlighted].Graphic.Color = HighlightColor;
    }

    public void Choose(int option) => _owner.Choose(option);

    /// <summary>Adds the list's panel below the drop-down or, if it does not fit there and there is more room above, above it.</summary>
    /// <remarks>It is as high as its rows and the canvas allow.</remarks>
    private UiImage AddPanel(Vector2 rowSize)
    {
        var panel = ControlParts.AddElement<UiImage>("Panel", this);
        if (_owner.UiRect.Graphic is UiImage ownerImage)
        {
            panel.Sprite = ownerImage.Sprite;
            panel.Kind = ownerImage.Kind;
            panel.Color = ownerImage.Color;
            panel.PixelsPerUnitMultiplier = ownerImage.PixelsPerUnitMultiplier;
        }

        panel.SceneObject.Add<UiMask>();
        // The owner's lower left corner, in the local space of this canvas-wide element.
        var corner = Transform.PointToLocal(_owner.UiRect.WorldCorners[0]);
        var below = corner.Y - UiRect.Rect.Y;
        var above = UiRect.Rect.Top - corner.Y - rowSize.Y;
        var wanted = rowSize.Y * MathF.Min(_owner.Options.Count, MaxVisibleRows);
        // On a canvas 600 high, with ten rows of 40 and the corner at 100, 300 is wanted, 100 is
        // free below and 460 above, so the list opens upwards from 140.
        var opensUp = wanted > below && above > below;
        var rect = panel.UiRect;
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.Zero;
        rect.Pivot = Vector2.Zero;
        rect.Size = new Vector2(rowSize.X, MathF.Min(wanted, opensUp ? above : below));
        // Subtracting the rectangle's position makes the result relative to the lower left corner,
        // where the panel is anchored.
        rect.CornerPosition = new Vector2(corner.X, opensUp ? corner.Y + rowSize.Y : corner.Y - rect.Size.Y) - UiRect.Rect.Position;
        return panel;
    }

    private UiDropdownRow AddRow(UiRect content, int option, float height)
    {
        var background = ControlParts.AddElement<UiImage>("Row", content);
        background.Color = Color.Clear;
        background.UiRect.AnchorMin = Vector2.UnitY;
        background.UiRect.Pivot = Vector2.UnitY;
        background.UiRect.SizeDelta = new Vector2(0, height);
        // Rows stack downwards from the top: with a height of 40, option 3 is at -120.
        background.UiRect.AnchoredPosition = new Vector2(0, -option * height);
        var text = ControlParts.AddText(background);
        if (_owner.Label is { } label)
        {
            text.Font = label.Font;
            text.SharedFontMaterial = label.SharedFontMaterial;
            text.FontSize = label.FontSize;
            text.Color = label.Color;
            text.Alignment = label.Alignment;
            // The text stretches with its row, which is as large as the drop-down, so the
            // difference reproduces the label's size. A label 176 wide in a drop-down 200 wide
            // gives -24.
            text.UiRect.SizeDelta = label.UiRect.Size - _owner.UiRect.Size;
        }

        text.Text = _owner.Options[option].Text;
        var row = background.SceneObject.Add<UiDropdownRow>();
        row.List = this;
        row.Option = option;
        return row;
    }

    private void AddScrollbar(UiImage panel)
    {
        var bar = ControlParts.AddElement<UiImage>("Scrollbar", panel);
        bar.Color = Color.Clear;
        // Ties the bar to the panel's right edge at full height; the pivot makes it extend to the
        // left.
        bar.UiRect.AnchorMin = Vector2.UnitX;
        bar.UiRect.Pivot = new Vector2(1, 0.5f);
        bar.UiRect.SizeDelta = new Vector2(ScrollbarWidth, 0);
        bar.UiRect.AnchoredPosition = Vector2.Zero;
        bar.SceneObject.Add<UiScrollbar>().View = _view;
    }

    /// <summary>Scrolls just far enough to show the whole row of an option.</summary>
    private void ScrollTo(int option)
    {
        var content = _view.Content!;
        var viewHeight = _view.UiRect.Size.Y;
        var rowHeight = content.Size.Y / _rows.Count;
        // Scrolling this far puts the row at the top of the view. With rows of 40 and a view of
        // 300, option 9 allows 100 to 360, so a list at 0 moves to 100.
        var scrollToTop = option * rowHeight;
        // Near the edge of a small canvas, the list can be lower than one row. It then shows the top of the row.
        var scrollToBottom = MathF.Min(scrollToTop + rowHeight - viewHeight, scrollToTop);
        var scroll = Math.Clamp(content.AnchoredPosition.Y, scrollToBottom, scrollToTop);
        // Not below 0, since Clamp throws if its maximum is less than its minimum.
        var maxScroll = MathF.Max(content.Size.Y - viewHeight, 0);
        content.AnchoredPosition = new Vector2(content.AnchoredPosition.X, Math.Clamp(scroll, 0, maxScroll));
    }
}
