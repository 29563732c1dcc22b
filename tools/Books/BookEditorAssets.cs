using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Client.Activities.Storybook2;
using Client.Activities.Storybook2.Tools;
using GameEngine;
using Tech.General;
using WrenfoldTools.Code;
using WrenfoldTools.Content.Recipes;
using Path = System.IO.Path;

namespace WrenfoldTools.Books;

/// <summary>Lets the authoring tool read built books, and writes its changes to their text files.</summary>
/// <param name="contentFolder">The folder with the sources of the content.</param>
public sealed partial class BookEditorAssets(string contentFolder) : IStorybookEditorAssets
{
    private const string ProjectFolder = "Assets/Resources/";

    private readonly Dictionary<string, SpreadData> _spreads = [];
    private readonly Dictionary<string, (BookOverlayText Source, string Written)> _books = [];

    /// <inheritdoc/>
    public T? Load<T>(string path) where T : EngineObject
    {
        var asset = ContentPack.Load<T>(Path.ChangeExtension(path.Replace('\\', '/'), null)[ProjectFolder.Length..]);
        if (asset is not SpreadData data)
            return asset;
        if (_spreads.TryAdd(path, data))
            Open(path).Source.Connect(SpreadOf(path), data);
        return (T)(EngineObject)_spreads[path];
    }

    /// <inheritdoc/>
    public void Save(string path, SpreadData data)
    {
        _spreads[path] = data;
        var file = FileOf(path);
        var (source, written) = Open(path);
        if (File.ReadAllText(file) != written)
        {
            Log.Error($"{file} has been changed outside the editor. Open the editor again");
            return;
        }

        source.Update(SpreadOf(path), data);
        written = source.ToString();
        File.WriteAllText(file, written);
        _books[file] = (source, written);
    }

    /// <summary>Suggests the word of a new region: a recorded word for something in the picture, if possible one without a region.</summary>
    /// <param name="path">The overlay of the spread.</param>
    /// <returns>Null if nothing in the picture has a recorded word.</returns>
    public string? SuggestRegion(string path, SpreadData data)
    {
        var file = FileOf(path);
        var spread = new BookFile(file, File.ReadLines(file)).Spreads[SpreadOf(path) - 1];
        var words = spread.Pages.SelectMany(static page => page.Items).Concat(spread.Items)
            .Select(static item => item.Name).Where(IsRecorded).Select(static name => string.Join(" ", Names.Words(name)).ToLowerInvariant()).ToList();
        return words.Find(word => !data.Interactables.Exists(region => region.Name == word)) ?? words.FirstOrDefault();
    }

    private static bool IsRecorded(string word) =>
        ContentPack.Load<AudioClip>($"{BookFile.NarratorFolder}/Localised/{StorybookEditorScript.TeachingCultureString}/{word}") != null;

    private static int SpreadOf(string path) => int.Parse(Numbers().Match(path).Groups[3].ValueSpan);

    private (BookOverlayText Source, string Written) Open(string path)
    {
        var file = FileOf(path);
        if (_books.TryGetValue(file, out var book))
            return book;
        var text = File.ReadAllText(file);
        return _books[file] = (new BookOverlayText(text), text);
    }

    private string FileOf(string path)
    {
        var numbers = Numbers().Match(path).Groups;
        var level = StorybookSubLevelHelper.FromSeriesNumberAndBookNumber(int.Parse(numbers[1].ValueSpan), int.Parse(numbers[2].ValueSpan));
        return Path.Combine(contentFolder, BookFile.LevelFolder, level + BookFile.Ending);
    }

    [GeneratedRegex(@"Series(\d+)\\Book(\d+)\\Spread(\d+)")]
    private static partial Regex Numbers();
}
