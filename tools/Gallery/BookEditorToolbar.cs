/*
 * Paints the editor's buttons each frame and turns clicks into calls on the StorybookEditorScript,
 * which holds the current spread, its overlays and the editing mode. This class itself keeps only
 * the chosen level and the index of the selected overlay. Open must run before the first frame or
 * paint, since the other methods use the editor and the levels. Actions that leave or rebuild a
 * spread call SaveAll first, while the Save button alone also calls Save on the assets. Handles
 * are attached to the overlays here and report back through Select and Refresh.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Activities.Storybook2;
using Client.Activities.Storybook2.Tools;
using GameEngine;
using Velmont.Curriculum.Data;
using WrenfoldTools.Books;

namespace Gallery;

/// <summary>The buttons of the book editor: a row above the book to choose the spread, and one below it to change its overlays.</summary>
internal sealed class BookEditorToolbar : ScriptComponent
{
    private const int BubbleMode = 0;
    private const int RegionMode = 1;
    private const float Margin = 12;
    private const float RowHeight = 40;
    private const float ButtonWidth = 132;

    private readonly GuiStyle _style = new(GameEngine.Gui.Skin.Button) { FontSize = 18 };
    private readonly GuiStyle _fieldStyle = new(GameEngine.Gui.Skin.TextField) { FontSize = 18 };
    /// <summary>
    /// Assigning Normal replaces the whole state, so the skin's background is carried over and only
    /// the text colour differs.
    /// </summary>
    private readonly GuiStyle _faultStyle = new(GameEngine.Gui.Skin.Button)
    {
        FontSize = 18,
        Normal = new GuiStyleState { Background = GameEngine.Gui.Skin.Button.Normal.Background, TextColor = Color.FromHex("#FF8A80") },
    };

    private StorybookEditorScript _editor = null!;
    private BookEditorAssets _assets = null!;
    private List<WrenfoldStorybookSubLevel> _levels = [];
    private int _level;
    /// <summary>
    /// An index into Overlays, and so tied to the mode: the same number means another object after
    /// a switch. It can equal or exceed the count when the list is empty, so it is checked before
    /// use.
    /// </summary>
    private int _selected;
    /// <summary>
    /// The left edge of the next control. Each row resets it to the margin, and Next moves it on.
    /// </summary>
    private float _x;

    private bool EditsBubbles => _editor.ToolbarMode == BubbleMode;

    /// <summary>What the author must be told, or null.</summary>
    private string? Fault => _assets.SaveFault
        ?? (_editor.SpreadData == null ? "This spread could not be loaded. Save your changes, and open the editor again" : null);

    private List<SceneObject> Overlays => EditsBubbles ? _editor.SpeechBubbles : _editor.Interactables;

    /// <summary>
    /// The levels must not be empty, or the clamp in SelectBook throws. SelectBook sets the counts,
    /// series and book before LoadBooks runs.
    /// </summary>
    public void Open(StorybookEditorScript editor, BookEditorAssets assets, List<WrenfoldStorybookSubLevel> levels)
    {
        _editor = editor;
        _assets = assets;
        _levels = levels;
        _editor.TotalNumOfSeries = levels.Select(static level => StorybookSubLevelHelper.FromSubLevel(level).SeriesNumber).Distinct().Count();
        SelectBook(0);
        _editor.LoadBooks(AssetMappings.TeachingCultureString);
    }

    /// <summary>Selects the overlay that the buttons change.</summary>
    public void Select(SceneObject overlay)
    {
        // The mode comes first because Overlays, read on the next line, depends on it.
        _editor.ToolbarMode = _editor.SpeechBubbles.Contains(overlay) ? BubbleMode : RegionMode;
        _selected = Overlays.IndexOf(overlay);
    }

    /// <summary>Rebuilds the spread, which lays out the texts of resized bubbles.</summary>
    public void Refresh() => _editor.Navigate(0);

    protected override void EachFrame()
    {
        // Every change of the spread replaces the overlays, and with them their handles.
        foreach (var overlay in _editor.SpeechBubbles.Concat(_editor.Interactables))
        {
            var handle = overlay.Get<BookEditorHandle>() ?? overlay.Add<BookEditorHandle>();
            handle.Show(this, isSelected: _selected < Overlays.Count && Overlays[_selected] == overlay);
        }
    }

    protected override void PaintGui()
    {
        // Painted even when the spread failed to load, so that Save and the fault message remain
        // within reach.
        PaintNavigation();
        if (_editor.SpreadData != null)
            PaintEditing();
    }

    private void PaintNavigation()
    {
        _x = Margin;
        var y = Margin;
        if (Button(y, "< Book"))
            ChooseBook(-1);
        Label(y, _levels[_level].ToString());
        if (Button(y, "Book >"))
            ChooseBook(1);
        if (Button(y, "< Spread"))
            Turn(-1);
        Label(y, $"{_editor.CurrentSpread} / {_editor.TotalSpreadsInCurrentBook}");
        if (Button(y, "Spread >"))
            Turn(1);
        if (Button(y, "Save"))
        {
            _editor.SaveAll();
            _assets.Save();
        }

        if (Fault is { } fault)
            GameEngine.Gui.Box(new Rect(Margin, y + RowHeight + Margin, Window.Width - 2 * Margin, RowHeight), fault, _faultStyle);
    }

    private void PaintEditing()
    {
        _x = Margin;
        var y = Window.Height - Margin - RowHeight;
        if (Button(y, EditsBubbles ? "[Bubbles]" : "[Regions]"))
        {
            _editor.ToolbarMode = EditsBubbles ? RegionMode : BubbleMode;
            // The old index belonged to the other list.
            _selected = 0;
        }

        if (Button(y, "Add"))
            Add();
        // With nothing selected there is nothing to delete, turn or name, so the row ends after
        // Add.
        if (_selected >= Overlays.Count)
            return;
        if (Button(y, "Delete"))
        {
            Delete();
            // The list has just become shorter, and the lines below would index into it with a
            // selection that may no longer exist.
            return;
        }

        // The mode is tested first, so in region mode no button is painted and no space is taken.
        // Data and overlays share their order, which lets one index serve both.
        if (EditsBubbles && Button(y, "Turn"))
            TurnBubble(_editor.SpreadData!.SpeechBubbles[_selected]);
        PaintText(y);
    }

    private void PaintText(float y)
    {
        var area = new Rect(_x, y, Window.Width - Margin - _x, RowHeight);
        // A bubble's text is edited in the overlay itself, whereas a region's name is written
        // straight into the spread data.
        if (EditsBubbles)
        {
            var text = Overlays[_selected].Require("Text").Get<UiText>()!;
            text.Text = GameEngine.Gui.TextField(area, text.Text, _fieldStyle);
            return;
        }

        var region = _editor.SpreadData!.Interactables[_selected];
        region.Name = GameEngine.Gui.TextField(area, region.Name, _fieldStyle);
    }

    private void Add()
    {
        if (EditsBubbles)
            _editor.AddNewSpeechBubble();
        else
            AddRegion();
        // New overlays are expected at the end of the list.
        _selected = Overlays.Count - 1;
    }

    /// <summary>Adds a region and names it after a recorded word, which every region needs.</summary>
    private void AddRegion()
    {
        _editor.AddNewInteractable();
        var path = StorybookEditorScript.GetSpreadPath(StorybookEditorScript.GetBookPath(_editor.CurrentSeries, _editor.CurrentBook), _editor.CurrentSpread);
        var data = _editor.SpreadData!;
        var region = data.Interactables[^1];
        // Keeps the name the editor gave the region when the assets have no suggestion.
        region.Name = _assets.SuggestRegion(path, data) ?? region.Name;
    }

    private void Delete()
    {
        if (EditsBubbles)
            _editor.DeleteSpeechBubble(_selected);
        else
            _editor.DeleteInteractable(_selected);
        _selected = 0;
    }

    private void TurnBubble(Storybook2SpeechBubbleData bubble)
    {
        // Rebuilding replaces the overlays, which hold the text typed so far, so it has to be
        // saved before.
        _editor.SaveAll();
        // Steps to the next direction and wraps round: with four values, 3 becomes (3 + 1) % 4 =
        // 0. This needs enum values that run from 0 without gaps.
        bubble.Direction = (SpeechBubbleDirection)(((int)bubble.Direction + 1) % Enum.GetValues<SpeechBubbleDirection>().Length);
        Refresh();
    }

    private void Turn(int direction)
    {
        _editor.SaveAll();
        _selected = 0;
        _editor.Navigate(direction);
    }

    private void ChooseBook(int direction)
    {
        _editor.SaveAll();
        _selected = 0;
        SelectBook(direction);
        // A step of 0 rebuilds the view for the book just set.
        _editor.Navigate(0);
    }

    private void SelectBook(int direction)
    {
        // Stops at either end of the list, so "< Book" on the first book selects that book again.
        _level = Math.Clamp(_level + direction, 0, _levels.Count - 1);
        var (series, book) = StorybookSubLevelHelper.FromSubLevel(_levels[_level]);
        // Takes the highest book number and not the count: a series with books 1, 2 and 4 gives 4.
        _editor.TotalBooksInCurrentSeries = _levels.Where(level => StorybookSubLevelHelper.FromSubLevel(level).SeriesNumber == series)
            .Max(static level => StorybookSubLevelHelper.FromSubLevel(level).BookNumber);
        // The levels passed to Open were filtered to those with book data, hence no null check.
        _editor.TotalSpreadsInCurrentBook = BookEditor.DataOf(_levels[_level])!.SpreadCount;
        _editor.SetSeries(series);
        _editor.SetBook(book);
    }

    private bool Button(float y, string text) => GameEngine.Gui.Button(Next(y), text, _style);

    private void Label(float y, string text) => GameEngine.Gui.Box(Next(y), text, _style);

    /// <summary>
    /// Reserves the next place in the row: the first button starts at 12, the second at 12 + 132 +
    /// 12 = 156. The text field takes what is left, from 444 after three buttons or 588 after four.
    /// </summary>
    private Rect Next(float y)
    {
        var area = new Rect(_x, y, ButtonWidth, RowHeight);
        _x += ButtonWidth + Margin;
        return area;
    }
}
