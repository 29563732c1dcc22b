/*
 * Builds a masked window with a vertical scroll view and fills it with one clickable row per name.
 * The constructor makes the frame once, and each call of Fill destroys the old rows, resizes the
 * content and builds new ones. Selecting a row, by a tap or by Fill itself, colours it and runs
 * its action, so a caller must be ready for that action before it calls Fill.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A scrolling list of names, one of which is selected.</summary>
internal sealed class SoundList
{
    private const float Height = 744;
    private const float RowHeight = 34;

    /// <summary>The space around the rows, and on either side of the text in a row.</summary>
    private const float Padding = 10;

    private static readonly Color NormalColour = Color.Clear;
    private static readonly Color SelectedColour = Color.FromHex("#FFD97A");

    private readonly InterfaceStage _stage;
    private readonly float _width;
    private readonly UiRect _content;
    private readonly UiScrollView _view;

    public SoundList(InterfaceStage stage, string name, float x, float width)
    {
        _stage = stage;
        _width = width;
        var window = stage.AddImage(name, x, 0, width, Height, InterfaceStage.Plate("#FFFFFF", 24));
        window.Kind = UiImageKind.Sliced;
        window.SceneObject.Add<UiMask>();
        var content = stage.Add<UiImage>("Content", 0, 0, width, 0, window.Transform);
        content.Color = Color.Clear;
        _content = content.UiRect;
        // Pivot and anchors share the top centre, so the content grows downwards when Fill changes
        // its height.
        var topCentre = new Vector2(0.5f, 1);
        _content.Pivot = topCentre;
        _content.AnchorMin = topCentre;
        _content.AnchorMax = topCentre;
        _view = window.SceneObject.Add<UiScrollView>();
        _view.Horizontal = false;
        _view.Content = _content;
    }

    /// <summary>Replaces the rows, and selects one of them.</summary>
    /// <param name="chosen">The name of the selected row. If there is none of that name, the first one is selected.</param>
    public void Fill(IEnumerable<(string Name, Action Selected)> rows, string chosen)
    {
        // Copied first because the rows are counted, indexed and searched below; a lazy sequence
        // thus runs only once.
        var shown = rows.ToArray();
        _content.SceneObject.DestroyChildren();
        _content.Size = new Vector2(_width, shown.Length * RowHeight + 2 * Padding);
        var plateWidth = _width - 2 * Padding;
        var plates = new List<UiImage>();
        for (var i = 0; i < shown.Length; i++)
        {
            var (name, selected) = shown[i];
            // Rows are placed from the centre of the content. Three rows give a height of 3 * 34 +
            // 20 = 122, so the first lies at 61 - 10 - 17 = 34 and the last at -34.
            var y = _content.Size.Y / 2 - Padding - RowHeight * (i + 0.5f);
            var plate = _stage.AddImage(name, 0, y, plateWidth, RowHeight - 2, null, _content.Transform);
            plate.Color = NormalColour;
            plates.Add(plate);
            var label = _stage.AddText(name, 0, 0, plateWidth - 2 * Padding, RowHeight, 17, plate.Transform);
            label.Alignment = UiAlignment.MiddleLeft;
            plate.SceneObject.Add<UiButton>().Clicked += () => Select(plate, selected);
        }

        var index = Math.Max(0, Array.FindIndex(shown, row => row.Name == chosen));
        // 1 is the top and 0 the bottom: index 5 of 11 rows gives 0.5. Fewer than two rows stay at
        // the top, which also avoids a division by zero.
        _view.NormalizedPosition = new Vector2(0, shown.Length < 2 ? 1 : 1 - (float)index / (shown.Length - 1));
        if (shown.Length > 0)
            Select(plates[index], shown[index].Selected);

        void Select(UiImage plate, Action selected)
        {
            foreach (var other in plates)
                other.Color = other == plate ? SelectedColour : NormalColour;
            selected();
        }
    }
}
