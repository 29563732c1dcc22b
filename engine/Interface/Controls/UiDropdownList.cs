using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The open list of a drop-down: it covers the canvas, so that a click beside the list closes it.</summary>
internal sealed class UiDropdownList : UiPart, IPointerClick
{
    private const float BarWidth = 12;

    /// <summary>The maximum number of visible rows; the half row shows that there are more.</summary>
    private const float MostRows = 7.5f;

    private static readonly Color MarkColor = Color.FromHex("#5CC8F560");

    private readonly List<UiDropdownRow> _rows = [];
    private UiDropdown _owner = null!;
    private UiScrollView _view = null!;
    private int _marked;

    public void Fill(UiDropdown owner)
    {
        _owner = owner;
        var row = owner.UiRect.SizeOnCanvas;
        var panel = MakePanel(row);
        var content = UiMaking.Fill<UiImage>("Content", panel).UiRect;
        content.Graphic!.Color = Color.Clear;
        content.AnchorMin = Vector2.UnitY;
        content.Pivot = Vector2.UnitY;
        content.SizeDelta = new Vector2(0, row.Y * owner.Options.Count);
        content.AnchoredPosition = Vector2.Zero;
        _view = panel.SceneObject.Add<UiScrollView>();
        _view.Horizontal = false;
        _view.Content = content;
        for (var i = 0; i < owner.Options.Count; i++)
            _rows.Add(MakeRow(content, i, row.Y));
        if (content.Size.Y > panel.UiRect.Size.Y)
            AddBar(panel);
        Mark(owner.Value);
        Reveal(owner.Value);
    }

    public void OnPointerClick(PointerEvent pointer) => _owner.Close();

    public void Strike(Key key)
    {
        switch (key)
        {
            case Key.Up or Key.Down:
                Mark(Math.Clamp(_marked + (key == Key.Up ? -1 : 1), 0, _rows.Count - 1));
                Reveal(_marked);
                break;
            case Key.Return or Key.KeypadEnter:
                _owner.Choose(_marked);
                break;
            case Key.Escape:
                _owner.Close();
                break;
        }
    }

    public void Mark(int option)
    {
        _rows[_marked].Graphic.Color = Color.Clear;
        _marked = option;
        _rows[_marked].Graphic.Color = MarkColor;
    }

    public void Choose(int option) => _owner.Choose(option);

    /// <summary>Creates the list's panel below the drop-down, or above it if there is more room, sized to its rows within the canvas.</summary>
    private UiImage MakePanel(Vector2 row)
    {
        var panel = UiMaking.Fill<UiImage>("Panel", this);
        if (_owner.UiRect.Graphic is UiImage look)
        {
            panel.Sprite = look.Sprite;
            panel.Kind = look.Kind;
            panel.Color = look.Color;
            panel.PixelsPerUnitMultiplier = look.PixelsPerUnitMultiplier;
        }

        panel.SceneObject.Add<UiMask>();
        var corner = Transform.PointToLocal(_owner.UiRect.WorldCorners[0]);
        var below = corner.Y - UiRect.Rect.Y;
        var above = UiRect.Rect.Top - corner.Y - row.Y;
        var wanted = row.Y * MathF.Min(_owner.Options.Count, MostRows);
        var opensUp = wanted > below && above > below;
        var rect = panel.UiRect;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.Zero;
        rect.Size = new Vector2(row.X, MathF.Min(wanted, opensUp ? above : below));
        rect.CornerPosition = new Vector2(corner.X, opensUp ? corner.Y + row.Y : corner.Y - rect.Size.Y) - UiRect.Rect.Position;
        return panel;
    }

    private UiDropdownRow MakeRow(UiRect content, int option, float height)
    {
        var plate = UiMaking.Fill<UiImage>("Row", content);
        plate.Color = Color.Clear;
        plate.UiRect.AnchorMin = Vector2.UnitY;
        plate.UiRect.Pivot = Vector2.UnitY;
        plate.UiRect.SizeDelta = new Vector2(0, height);
        plate.UiRect.AnchoredPosition = new Vector2(0, -option * height);
        var line = UiMaking.Line("Text", plate);
        if (_owner.Label is { } look)
        {
            line.Font = look.Font;
            line.SharedFontMaterial = look.SharedFontMaterial;
            line.FontSize = look.FontSize;
            line.Color = look.Color;
            line.Alignment = look.Alignment;
            line.UiRect.SizeDelta = look.UiRect.Size - _owner.UiRect.Size;
        }

        line.Text = _owner.Options[option].Text;
        var row = plate.SceneObject.Add<UiDropdownRow>();
        row.List = this;
        row.Option = option;
        return row;
    }

    private void AddBar(UiImage panel)
    {
        var bar = UiMaking.Fill<UiImage>("Scrollbar", panel);
        bar.Color = Color.Clear;
        bar.UiRect.AnchorMin = Vector2.UnitX;
        bar.UiRect.Pivot = new Vector2(1, 0.5f);
        bar.UiRect.SizeDelta = new Vector2(BarWidth, 0);
        bar.UiRect.AnchoredPosition = Vector2.Zero;
        bar.SceneObject.Add<UiScrollbar>().View = _view;
    }

    /// <summary>Scrolls just far enough to show an option.</summary>
    private void Reveal(int option)
    {
        var content = _view.Content!;
        var height = content.Size.Y / _rows.Count;
        var hidden = MathF.Max(content.Size.Y - _view.UiRect.Size.Y, 0);
        var top = Math.Clamp(content.AnchoredPosition.Y, (option + 1) * height - _view.UiRect.Size.Y, option * height);
        content.AnchoredPosition = new Vector2(content.AnchoredPosition.X, Math.Clamp(top, 0, hidden));
    }
}
