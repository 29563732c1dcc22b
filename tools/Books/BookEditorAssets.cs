using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Client.Activities.Storybook2;
using Client.Activities.Storybook2.Tools;
using GameEngine;
using Tech.General;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;
using Path = System.IO.Path;

namespace WrenfoldTools.Books;

/// <summary>Lets the book editor load books from the pack, and writes its changes to their text files.</summary>
/// <param name="contentFolder">The folder with the sources of the content.</param>
public sealed partial class BookEditorAssets(string contentFolder) : IStorybookEditorAssets
{
    /// <summary>The folder with which all paths of the editor begin.</summary>
    private const string ProjectFolder = "Assets/Resources/";

    private readonly Dictionary<string, SpreadData> _spreads = [];

    /// <summary>The open books by their files, each with the text that was last read or written.</summary>
    private readonly Dictionary<string, (BookOverlayText Source, string SavedText)> _books = [];

    /// <summary>The reason why the last changes could not be saved; null if they were.</summary>
    public string? SaveFault { get; private set; }

    /// <inheritdoc/>
    public T? Load<T>(string path) where T : EngineObject
    {
        var asset = ContentPack.Load<T>(Path.ChangeExtension(path.Replace('\\', '/'), null)[ProjectFolder.Length..]);
        if (asset is not SpreadData data)
            return asset;
        if (_spreads.TryGetValue(path, out var opened))
            return (T)(EngineObject)opened;
        // Throws if the overlays do not fit the text. Such a spread must not be saved, which would add all of them a second time.
        Open(path).Source.Connect(SpreadOf(path), data);
        _spreads.Add(path, data);
        return asset;
    }

    /// <summary>Writes the changes of this spread and of all other spreads that were loaded.</summary>
    public void Save(string path, SpreadData data)
    {
        _spreads[path] = data;
        Save();
    }

    /// <summary>Writes the changes of all spreads that were loaded.</summary>
    public void Save()
    {
        foreach (var (changed, overlays) in _spreads)
            Open(changed).Source.Update(SpreadOf(changed), overlays);
        var faults = _books.Keys.ToList().ConvertAll(WriteChanges).OfType<string>().ToList();
        SaveFault = faults.Count == 0 ? null : string.Join(". ", faults);
        if (SaveFault != null)
            Log.Error(SaveFault);
    }

    /// <summary>Suggests the word of a new region: the name of something in the picture that has a recording and, if possible, no region yet.</summary>
    /// <param name="path">The path of the spread's folder.</param>
    /// <returns>Null if nothing in the picture has a recording.</returns>
    public string? SuggestRegion(string path, SpreadData data)
    {
        var file = FileOf(path);
        var spread = new BookFile(file, File.ReadLines(file)).Spreads[SpreadOf(path) - 1];
        var words = spread.Pages.SelectMany(static page => page.Items).Concat(spread.Items)
            .Select(static item => item.Name)
            .Where(IsRecorded)
            .Select(static name => string.Join(" ", Names.Words(name)))
            .ToList();
        return words.Find(word => !data.Interactables.Exists(region => region.Name == word)) ?? words.FirstOrDefault();
    }

    /// <summary>Writes the text of a book if the editor has changed it.</summary>
    /// <returns>The reason why the file was left as it is, or null.</returns>
    private string? WriteChanges(string file)
    {
        var (source, savedText) = _books[file];
        var text = source.ToString();
        if (text == savedText)
            return null;
        try
        {
            if (File.ReadAllText(file) != savedText)
                return $"Not saved: {Path.GetFileName(file)} has been changed outside the editor. Open the editor again";
            AtomicFile.Write(file, text);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return $"Not saved: {fault.Message}";
        }

        _books[file] = (source, text);
        return null;
    }

    private static bool IsRecorded(string word) =>
        ContentPack.Load<AudioClip>($"{BookFile.NarratorFolder}/Localised/{StorybookEditorScript.TeachingCultureString}/{word}") != null;

    private static int SpreadOf(string path) => int.Parse(PathPattern().Match(path).Groups[3].ValueSpan);

    private (BookOverlayText Source, string SavedText) Open(string path)
    {
        var file = FileOf(path);
        if (_books.TryGetValue(file, out var book))
            return book;
        var text = File.ReadAllText(file);
        return _books[file] = (new BookOverlayText(text), text);
    }

    private string FileOf(string path)
    {
        var numbers = PathPattern().Match(path).Groups;
        var level = StorybookSubLevelHelper.FromSeriesNumberAndBookNumber(int.Parse(numbers[1].ValueSpan), int.Parse(numbers[2].ValueSpan));
        return Path.Combine(contentFolder, BookFile.LevelFolder, level + BookFile.Ending);
    }

    [GeneratedRegex(@"Series(\d+)\\Book(\d+)\\Spread(\d+)")]
    private static partial Regex PathPattern();
}
